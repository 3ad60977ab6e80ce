/*
 * Holds the fixed data of the pond scene: drawing orders, sprites, places and evening colours.
 * Each sprite is registered on one Sheet together with the method that draws it, and those methods
 * cut paper shapes from back to front, so a later call covers an earlier one. Drawings with an
 * area use stage coordinates; the small ones are drawn around their own origin. The lists are read
 * by position and belong together: six places in Swarm, six in Lamps, and seven lights, one more
 * than there are questions.
 */
using Corvanta.Look.Classic.BunnyGarden;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Animals.Frogs;

/// <summary>The pond of the rain forest: what is drawn, where it stands, and how evening falls over it.</summary>
static class Pond
{
    /// <summary>Orders, back to front.</summary>
    public const int Frogs = 20;
    public const int Front = 30;
    /// <summary>
    /// Tongue takes the two orders right below this one, 38 and 39, so the gap above Front has to
    /// stay.
    /// </summary>
    public const int Flies = 40;
    public const int Plates = 60;

    /// <summary>
    /// Has to stand above the sprites: static fields are set in the order of the text, and each of
    /// them calls Add on it.
    /// </summary>
    public static readonly Sheet Sheet = new("frog pond");

    // The rest of it lies under water.
    public static readonly Sprite Shore = Sheet.Add("shore", DrawShore, area: new(0, 0, 1920, 730));
    /// <summary>
    /// The edge of the water is set at 640 while the shore reaches down to 730, so the two overlap
    /// and no gap shows between the waves.
    /// </summary>
    public static readonly Sprite Water = Sheet.Add("water", DrawWater, area: Sheet.WholeScreen);

    /// <summary>Who dives goes under behind it.</summary>
    public static readonly Sprite Wave = Sheet.Add("wave", DrawWave, area: new(0, 890, 1920, 1200));
    public static readonly IReadOnlyList<Sprite> Leaves =
    [
        Sheet.Add("left leaves", c => Backdrop.DarkLeaves(c, 1), area: new(0, 900, 480, 1200)),
        Sheet.Add("right leaves", c => Backdrop.DarkLeaves(c, 2), area: new(1440, 900, 1920, 1200)),
    ];
    public static readonly Sprite Pad = Sheet.Add("pad", c => DrawPad(c, 306, "#5C9A5B"));
    public static readonly Sprite Lily = Sheet.Add("lily", DrawLily);
    /// <summary>
    /// GameFroggieTests looks for the word of an answer in the name of the sprite on its plate, so
    /// this name and the next must keep their words.
    /// </summary>
    public static readonly Sprite Same = Sheet.Add("same", c => DrawPlate(c, isSame: true, 480), lift: 12);
    public static readonly Sprite Different = Sheet.Add("different", c => DrawPlate(c, isSame: false, 560), lift: 12);
    public static readonly Sprite Glow = Sheet.Add("glow", c => GardenParts.Halo(c, 0, 0, 118, "#F7CF7E", 5));

    /// <summary>One for each <see cref="Flavour"/>, which their lights show.</summary>
    public static readonly IReadOnlyList<Sprite> Fireflies =
    [
        .. new[] { "#FFE79A", "#F08A66", "#A9DCD6", "#CDB4E8", "#BBDB86", "#FBC4D2" }.Select(light =>
            Sheet.Add($"fly {light}", c => DrawFly(c, light), lift: 6)
        ),
    ];
    public static readonly Sprite Wing = Sheet.Add("wing", DrawWing, lift: 4);
    /// <summary>
    /// Its lower end is the origin. At 1250 it is longer than the stage is high, so the upper end
    /// stays out of sight.
    /// </summary>
    public static readonly Sprite Thread = Sheet.Add("thread", c => c.Thread(0, -1250, 0));
    public static readonly Sprite Bubble = Sheet.Add("bubble", DrawBubble, lift: 8);

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    /// <summary>
    /// Left and Right lie 440 to either side of the middle at 960; move both or the scene leans.
    /// </summary>
    public static readonly Vector2 Left = Screen.Spot(520, 850);
    public static readonly Vector2 Right = Screen.Spot(1400, 850);
    public static readonly Vector2 Middle = Screen.Spot(960, 800);
    /// <summary>
    /// Both plates lie 350 from the middle. At full size this one, 480 wide, ends at 850 and the
    /// other, 560 wide, begins at 1030, which leaves 180 between them.
    /// </summary>
    public static readonly Vector2 SamePlace = Screen.Spot(610, 1064);
    public static readonly Vector2 DifferentPlace = Screen.Spot(1310, 1064);

    /// <summary>Between the two frogs, so that either can reach it.</summary>
    public static readonly Vector2 Bait = Screen.Spot(960, 400);

    /// <summary>So deep nothing of a frog can be seen.</summary>
    public static readonly float Depth = Screen.Spot(0, 1440).Y;
    /// <summary>
    /// A little below the 930 at which DrawWave sets its edge, so this height is already within the
    /// wave.
    /// </summary>
    public static readonly float Waterline = Screen.Spot(0, 950).Y;

    /// <summary>One for each question of a level.</summary>
    public static readonly IReadOnlyList<Vector2> Swarm =
    [
        Screen.Spot(330, 190),
        Screen.Spot(585, 120),
        Screen.Spot(830, 185),
        Screen.Spot(1085, 115),
        Screen.Spot(1335, 190),
        Screen.Spot(1590, 125),
    ];

    /// <summary>Like a string of lamps, when all of them are out again.</summary>
    public static readonly IReadOnlyList<Vector2> Lamps =
    [
        Screen.Spot(330, 225),
        Screen.Spot(1590, 225),
        Screen.Spot(580, 175),
        Screen.Spot(1340, 175),
        Screen.Spot(835, 150),
        Screen.Spot(1085, 150),
    ];

    /// <summary>The light of the day, which goes with each question.</summary>
    public static readonly IReadOnlyList<Rgba> Light =
    [
        "#FFFFFF",
        "#FFF0D4",
        "#FFDCB4",
        "#F6C0A6",
        "#D9A3B4",
        "#AE8CBC",
        "#7F74B4",
    ];

    static void DrawShore(SKCanvas c)
    {
        Backdrop.Sky(c, "#F6E79B", "#FBF0C8", 700, Prints.Sunburst(960, 470, "#FFF6D6", 18, .5f));
        Backdrop.Hills(c, "#DDDD94", 8, 8, Craft.Leaves("#C6CB7A", 50, .4f), 560, 470, 540, 600, 540, 460, 560);
        // All four stand at 600, just above the edge of the water. The smaller pair is nearer the
        // middle, which makes it look further off.
        foreach (var (x, size, kind) in new[] { (250f, .9f, 0), (420f, .6f, 2), (1500f, .66f, 2), (1680f, .92f, 0) })
            Props.Tree(c, x, 600, size, "#BFC774", kind, "#B79A6E");
    }

    static void DrawWater(SKCanvas c)
    {
        Backdrop.WaveEdge(c, 640, "#8CC7AE", 230, 9, 30, 10, Prints.Ripples("#BDE3CC", 70, .6f));
        // Drawn after the water, so that the reeds stand in front of it. The second is mirrored,
        // and both lean towards the middle.
        DrawReed(c, 90, 1.05f, isMirrored: false);
        DrawReed(c, 1836, 1.1f, isMirrored: true);
    }

    static void DrawWave(SKCanvas c) =>
        Backdrop.WaveEdge(c, 930, "#5FAE9A", 260, 11, 140, 12, Prints.Ripples("#8CC7AE", 70, .6f));

    static void DrawReed(SKCanvas c, float x, float size, bool isMirrored)
    {
        // Everything below is drawn from the foot of the reed, and the negative size mirrors it.
        // The canvas is put back when the method ends.
        using var _ = c.At(x, 900, isMirrored ? -size : size);
        const string leaf = "#7FA557";
        // Each leaf is 22 wide at the foot and runs to a point. With foot 26, tip 58 and height
        // 300 it goes from 15 up to the tip at (58, -300) and back down to 37.
        foreach (var (foot, tip, height) in new[] { (-34f, -70f, 260f), (26f, 58f, 300f), (52f, 120f, 190f) })
            c.Cut(
                D(
                    $"M{foot - 11} 10 Q{foot} {-height * .6f} {tip} {-height} Q{foot + 22} {-height * .5f} {foot + 11} 10Z"
                ),
                leaf,
                6
            );
        // The stem comes after the leaves and lies over them. The thick head starts at -330, just
        // where the stem ends.
        c.Cut(Strip(D("M0 8 Q6 -180 0 -330"), 9), Tone(leaf, -.2f), 3);
        c.Cut(Strip(D("M1 -330 V-420"), 34), Colour.Bark, 6, Dots(Tone(Colour.Bark, .2f), 3, 12, .5f));
    }

    /// <summary>
    /// The width is measured from the middle to the rim, so 306 gives a pad 612 wide and about 122
    /// high. The notch is a triangle whose outer corners lie at -.4 of the width, well beyond the
    /// rim at -.2, so it cuts right through the edge.
    /// </summary>
    static void DrawPad(SKCanvas c, float width, string colour) =>
        c.Cut(
            Minus(
                Oval(0, 0, width, width * .2f),
                D($"M{width * .1f} 0 L{width * .5f} {-width * .4f} L{width * .8f} {-width * .4f}Z")
            ),
            colour,
            11,
            (canvas, _) =>
            {
                for (var vein = 0; vein < 14; vein++)
                {
                    // Fourteen veins, about 26 degrees apart. Their height is flattened by the
                    // same .2 as the pad, so that each ends on the rim; change both together.
                    var way = vein * MathF.Tau / 14;
                    canvas.Ink(
                        Line(0, 0, width * MathF.Cos(way), .2f * width * MathF.Sin(way)),
                        Tone(colour, .3f),
                        3,
                        .5f
                    );
                }
            }
        );

    static void DrawLily(SKCanvas c)
    {
        // Only the pad is moved down by 20. Without the restore the petals would move with it and
        // no longer rise from its middle.
        c.Save();
        c.Translate(0, 20);
        DrawPad(c, 104, "#6FAE62");
        c.Restore();
        // Five petals, turned by -62, -31, 0, 31 and 62 degrees. The outer two and the middle one
        // are rose, the others lighter; the remainder of -1 is -1 in C#, so the test compares with
        // 0 and not with 1.
        for (var petal = -2; petal <= 2; petal++)
            c.Cut(
                Move(D("M0 6 C-24 -20 -22 -70 0 -88 C22 -70 24 -20 0 6Z"), 0, 8, 1.15f, petal * 31),
                petal % 2 == 0 ? Colour.Rose : Tone(Colour.Rose, .3f),
                4
            );
        // Comes last to cover the place where the petals meet.
        c.Cut(Oval(0, -4, 19, 15), Colour.Marigold, 3);
    }

    // Two equal or two different signs say it without reading.
    static void DrawPlate(SKCanvas c, bool isSame, float width)
    {
        const float signs = 118;
        const float gap = 34;
        var (colour, text) = isSame ? (Colour.Teal, "Same") : (Colour.Plum, "Different");
        c.Cut(SoundCardParts.ScallopedPlate(0, 0, width, 190), Colour.Cream, 0);
        // Sixteen smaller on each side than the cream plate, 158 high against 190, so an even rim
        // of 16 shows all round.
        c.Cut(Box(-width / 2 + 16, -79, width - 32, 158, 40), colour, 3, Dots(Tone(colour, .2f), 4, 28, .5f));
        using var font = Font(62);
        // Signs, gap and word are centred as one group, whatever the word measures. A word 300
        // wide makes 452 in all: the signs start at -226, the word at -74, and it ends at 226.
        var left = -(font.MeasureText(text) + gap + signs) / 2;
        var middle = left + signs / 2;
        c.Cut(Scallop(middle - 32, 0, 33, 6, .2f), Colour.Marigold, 4);
        if (isSame)
            c.Cut(Scallop(middle + 36, 0, 33, 6, .2f), Colour.Marigold, 4);
        else
            c.Cut(Poly(6, middle + 4, 30, middle + 37, -34, middle + 70, 30), Colour.Rose, 4);
        // Not centred, because the place given is where the word starts.
        c.Word(text, left + signs + gap, 21, 62, Colour.Cream, center: false, lift: 2);
    }

    static void DrawFly(SKCanvas c, string light)
    {
        foreach (var side in (int[])[-1, 1])
        {
            // The feelers start inside the oval of the head, which is cut later and hides their
            // lower ends.
            c.Cut(Strip(D($"M{side * 12} -56 Q{side * 20} -84 {side * 34} -88"), 5), Colour.Plum, 2);
            c.Cut(Oval(side * 36, -88, 6), Colour.Marigold, 2);
        }
        // Belly, head and face follow in this order, each lying over the one before. Only the
        // belly takes the colour of the light.
        c.Cut(Oval(0, 34, 46, 50), light, 7, Stripes(Tone(light, -.18f), 6, 24, 90, .4f));
        c.Cut(Oval(0, -32, 38, 34), Colour.Plum, 6);
        Faces.Face(c, 0, -34, 10, new Pose(), 1.5f, 1.5f);
    }

    // It is fixed at its lower end.
    static void DrawWing(SKCanvas c)
    {
        c.Cut(D("M0 0 C-20 -30 -26 -80 0 -96 C26 -80 20 -30 0 0Z"), Tone(Colour.Egg, .45f), 0);
        c.Ink(D("M0 -12 V-74"), Colour.Egg, 3, .7f);
    }

    // Its tip points down to the left: who speaks there.
    static void DrawBubble(SKCanvas c)
    {
        // Joined before cutting, so that oval and tip are one piece of paper without a seam. Two
        // corners of the triangle lie inside the oval, and only the one at (-150, 112) sticks out.
        c.Cut(Join(Oval(0, 0, 126, 112), Poly(10, -92, 40, -150, 112, -30, 96)), Colour.Cream, 0);
    }
}
