/*
 * Holds the scenery of the dam game and the fixed places and orders by which its parts are set up.
 * The static fields register each sprite with the method that paints it, and those methods paint
 * from back to front, since a later cut lies over an earlier one. Places are written as spots on
 * the screen, with y growing downwards, and Screen.Spot turns them into world positions. River
 * keeps its logs to Berths and Stream, and Visitor takes its ripple and its order from here.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Animals.Beavers;

/// <summary>The autumn valley of the beavers: what is drawn, where it stands, and who is in front.</summary>
static class Valley
{
    /// <summary>Orders, back to front. Who is behind the wall stands in the pond.</summary>
    public const int Pond = 5;
    /// <summary>
    /// Visitor puts its ripple 2 above this, at 10, which must stay under Wall.
    /// </summary>
    public const int InPond = 8;
    public const int Wall = 12;
    public const int Falls = 20;
    public const int OnWall = 22;
    public const int River = 24;
    public const int Foam = 26;
    public const int Afloat = 30;
    /// <summary>
    /// Above Afloat, so that the banks cover what floats where River sets a log back from one side
    /// to the other. InHand is higher still, so what is held passes over them.
    /// </summary>
    public const int Bank = 50;
    public const int OnBank = 52;
    public const int InHand = 70;
    public const int List = 200;

    /// <summary>
    /// Has to be filled before the sprites below, which are added to it as the class is set up.
    /// </summary>
    public static readonly Sheet Sheet = new("beaver valley");

    public static readonly Sprite Shore = Sheet.Add("shore", DrawShore, area: Sheet.WholeScreen);
    public static readonly Sprite Water = Sheet.Add("pond", DrawPond, area: new(-80, -30, 2000, 320));
    /// <summary>
    /// Both rivers are painted 480 deep and shown as far as their areas go: 758 + 470 and 975 + 250
    /// end at nearly the same height, 1228 and 1225.
    /// </summary>
    public static readonly Sprite FarRiver = Sheet.Add(
        "far river",
        c => DrawRiver(c, 0, "#2F6F66", "#5F9A8A"),
        area: new(-80, -30, 2000, 470)
    );
    public static readonly Sprite NearRiver = Sheet.Add(
        "near river",
        c => DrawRiver(c, 60, "#245B57", "#4A8478"),
        area: new(-80, -30, 2000, 250)
    );
    public static readonly Sprite Banks = Sheet.Add("banks", DrawBanks, area: Sheet.WholeScreen);
    public static readonly Sprite Boat = Sheet.Add("boat", DrawBoat, lift: 6);
    public static readonly Sprite Duck = Sheet.Add("duck", DrawDuck, lift: 5);
    public static readonly Sprite Fish = Sheet.Add(
        "fish",
        c => Zoo.Fish(c, 0, 0, .9f, Colour.Marigold, Colour.Coral),
        lift: 5
    );
    public static readonly Sprite Ripple = Sheet.Add("ripple", DrawRipple);

    /// <summary>What Frank throws by mistake.</summary>
    public static readonly Sprite Boot = Sheet.Add("boot", DrawBoot, lift: 6);
    public static readonly Sprite BathDuck = Sheet.Add("bath duck", DrawBathDuck, lift: 6);
    public static readonly Sprite Bottle = Sheet.Add("bottle", DrawBottle, lift: 6);

    /// <summary>
    /// With the origin of the whole-screen sprites here, numbers in DrawShore and DrawBanks mean
    /// the same as in Screen.Spot.
    /// </summary>
    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    /// <summary>
    /// This is 17 above RiverTop, so what falls ends behind the edge of the river, whose order is
    /// above that of the falls.
    /// </summary>
    public static readonly Vector2 FarRiverPlace = Screen.Spot(0, 758);
    public static readonly Vector2 NearRiverPlace = Screen.Spot(0, 975);

    /// <summary>What falls over the wall falls down to here.</summary>
    public static readonly float RiverTop = Screen.Spot(0, 775).Y;

    /// <summary>The heights of the pond: nearly gone, up to the first course, and full.</summary>
    public static readonly float[] Levels = [Screen.Spot(0, 535).Y, Screen.Spot(0, 415).Y, Screen.Spot(0, 302).Y];

    public static readonly Vector2 BoatPlace = Screen.Spot(1420, 470);
    public static readonly Vector2 Franks = Screen.Spot(1752, 1092);

    /// <summary>From there his logs fly.</summary>
    public static readonly Vector2 FranksHands = Screen.Spot(1650, 850);

    /// <summary>Where logs come to rest between the banks.</summary>
    public static readonly IReadOnlyList<Vector2> Berths =
    [
        Screen.Spot(870, 905),
        Screen.Spot(490, 890),
        Screen.Spot(1255, 880),
        Screen.Spot(690, 1085),
        Screen.Spot(1085, 1090),
    ];

    /// <summary>Beside all of them.</summary>
    public static readonly Vector2 OddPlace = Screen.Spot(425, 1050);

    /// <summary>No log drifts out of it.</summary>
    public static readonly Box Stream = new(Screen.Spot(360, 1110), Screen.Spot(1500, 850));

    /// <summary>A dam is a morning, a noon or an evening.</summary>
    public static readonly IReadOnlyList<Rgba> Light = ["#FFF3E2", "#FFFFFF", "#F4C8AE"];

    // The pond has run away: what was its ground lies dry.
    static void DrawShore(SKCanvas c)
    {
        // The nearer hills follow the trees, which stand at 300, and hide their feet. The puddles,
        // at 430 to 470, show while the pond stands at 535, its lowest level, and are under water
        // when it is full at 302.
        Backdrop.Sky(c, "#E9D9D2", "#F6E3C4", 420);
        Backdrop.Hills(c, "#D9B7A0", 8, 7, null, 250, 170, 230, 150, 220, 170, 250);
        foreach (
            var (x, size, kind, leaves) in new[]
            {
                (90f, .7f, 0, "#BF5A3C"),
                (250f, .84f, 1, "#C9683F"),
                (640f, .6f, 2, "#D98E3F"),
                (800f, .5f, 0, "#D0763F"),
                (1130f, .56f, 2, "#D98E3F"),
                (1300f, .74f, 0, "#BF5A3C"),
                (1570f, .8f, 1, "#C9683F"),
                (1790f, .62f, 2, "#D98E3F"),
            }
        )
            Props.Tree(c, x, 300, size, leaves, kind, "#7A4B3C");
        Backdrop.Hills(c, "#C98A4E", 8, 7, Leaves("#B0703C", 54, .5f), 300, 285, 296, 280, 292, 284, 300);
        Backdrop.Hills(c, "#A87B5D", 6, 6, Flecks("#8A604B", 130, 5), 330, 322, 334, 318, 330, 322, 332);
        foreach (var (x, y, width) in new[] { (520f, 430f, 120f), (1010f, 470f, 170f), (1660f, 455f, 110f) })
            c.Cut(Oval(x, y, width, 16), "#7FA89C", 0, Prints.Ripples("#B5CFC0", 40, .6f));
        Props.Rocks(c, 760, 400, .4f);
        Props.Rocks(c, 1760, 520, .5f);
    }

    /// <summary>
    /// The water begins at 0 and goes down from there, so that the sprite can be put at a height
    /// from Levels. It runs from -100 to 2020, past its area on both sides, which keeps its ends
    /// out of sight.
    /// </summary>
    static void DrawPond(SKCanvas c) =>
        Backdrop.WaveEdge(c, 0, "#6F9F98", 230, 7, 40, 8, Prints.Ripples("#B5CFC0", 70, .6f), -100, 2020, 320);

    /// <summary>
    /// The phase shifts the waves, by 0 for the far river and 60 for the near one, so that their
    /// crests do not line up.
    /// </summary>
    static void DrawRiver(SKCanvas c, float phase, string water, string ripples) =>
        Backdrop.WaveEdge(c, 0, water, 260, 11, phase, 11, Prints.Ripples(ripples, 80, .6f), -100, 2020, 480);

    static void DrawBanks(SKCanvas c)
    {
        const string leaves = "#C98A4E";
        // Both outlines run past the screen on their outer sides. Towards the middle they end near
        // 290 and 1600, which leaves Stream, from 360 to 1500, open, while the ends of River's
        // longer way, 40 and 1820, lie beneath them.
        c.TornWide(
            Blob(-140, 800, 60, 792, 190, 850, 260, 980, 240, 1120, 290, 1320, -140, 1320),
            leaves,
            14,
            8,
            Leaves("#B0703C", 54, .5f)
        );
        c.TornWide(
            Blob(1660, 1320, 1640, 1100, 1600, 960, 1690, 850, 1850, 790, 2060, 800, 2060, 1320),
            leaves,
            14,
            8,
            Leaves("#B0703C", 54, .5f)
        );
        // What Frank has gnawed off.
        foreach (var (x, y) in new[] { (1868f, 900f), (1800f, 905f), (1836f, 846f) })
        {
            // The two lower ones come first, so the third, at 846, rests upon them.
            c.Cut(Oval(x, y, 37), "#A8734C", 6);
            c.Cut(Oval(x, y, 27), Colour.Sand, 2);
            c.Ink(Oval(x, y, 14), Colour.Kraft, 3);
        }
        // The turn ends with this statement, or the mushrooms and leaves would be moved and turned
        // as well.
        using (c.At(150, 1040, rot: -3))
            DrawGnawedTree(c);
        Props.Mushroom(c, 60, 880, .5f);
        Props.Mushroom(c, 20, 916, .32f, Colour.Marigold);
        Props.BigLeaf(c, -30, 1260, .9f, 34, "#4A2D3E");
        Props.BigLeaf(c, 130, 1300, .6f, 52, "#2A2A4C");
    }

    // A few more bites, and it falls.
    static void DrawGnawedTree(SKCanvas c)
    {
        c.Ground(0, 0, 110);
        c.Cut(
            D("M-46 6 Q-34 -40 -12 -66 Q-34 -92 -38 -150 L-14 -136 L6 -156 L38 -140 Q34 -92 12 -66 Q34 -40 46 6Z"),
            Colour.Bark,
            8,
            Wood("#4A3034", 11, .5f, true)
        );
        // The bare wood meets the bark at the same waist, from -12 to 12 at a height of -66; if
        // one is moved, the other has to follow.
        c.Cut(
            D("M-31 -34 Q-22 -54 -12 -66 Q-22 -78 -31 -98 Q0 -84 31 -98 Q22 -78 12 -66 Q22 -54 31 -34 Q0 -48 -31 -34Z"),
            Colour.Sand,
            2
        );
        foreach (var (x, y, turn) in new[] { (-66f, 4f, 20f), (-44f, 16f, -30f), (58f, 14f, 50f) })
            c.Cut(Move(Poly(3, -13, 0, 4, -9, 13, 5), x, y, 1, turn), Colour.Sand, 2);
    }

    static void DrawBoat(SKCanvas c)
    {
        c.Cut(Box(-5, -150, 10, 140, 4), Colour.Bark, 3);
        c.Cut(Poly(6, 10, -146, 84, -46, 10, -40), Colour.Cream, 5, Stripes(Colour.Coral, 9, 30, 0, .7f));
        c.Cut(Poly(3, -4, -150, -40, -136, -4, -122), Colour.Coral, 3);
        // The hull comes last and covers the foot of the mast, which reaches down to -10.
        c.Cut(
            D("M-96 -34 Q0 -14 96 -34 Q82 18 48 22 H-48 Q-82 18 -96 -34Z"),
            Colour.Teal,
            6,
            Wood(Colour.Pine, 11, .4f)
        );
    }

    static void DrawDuck(SKCanvas c)
    {
        c.Cut(
            D("M-62 -34 Q-84 -46 -86 -62 Q-54 -50 -14 -52 Q32 -50 46 -28 Q42 8 0 10 Q-54 6 -62 -34Z"),
            Colour.Bark,
            6
        );
        c.Cut(D("M-42 -34 Q-14 -48 12 -30 Q2 -8 -20 -10 Q-40 -12 -42 -34Z"), Tone(Colour.Bark, .3f), 3);
        c.Cut(Strip(Line(24, -40, 27, -58), 30), Colour.Cream, 3);
        // The head hides the upper end of the neck, so that only a collar is left of the cream
        // strip.
        c.Cut(Oval(28, -80, 30), Colour.Moss, 5);
        c.Cut(D("M50 -88 Q76 -88 80 -78 Q72 -66 50 -70Z"), Colour.Marigold, 3);
        Faces.Eye(c, 34, -86, 7, "open");
        Faces.Blush(c, 30, -68, 6);
    }

    static void DrawBoot(SKCanvas c)
    {
        using var _ = c.At(0, 0, rot: -14);
        c.Cut(D("M-36 -100 L22 -100 L24 -34 Q70 -30 80 2 Q80 20 60 20 L-36 20 Q-46 -40 -36 -100Z"), Colour.Coral, 0);
        c.Cut(Box(-42, 8, 124, 18, 8), Colour.Plum, 3);
        c.Cut(Box(-42, -108, 70, 22, 7), Colour.Cream, 3, Dots(Colour.Coral, 4, 18, .7f));
    }

    static void DrawBathDuck(SKCanvas c)
    {
        c.Cut(
            D("M-74 -26 Q-92 -66 -58 -54 Q-20 -38 6 -52 Q62 -50 60 -12 Q50 26 -6 26 Q-64 24 -74 -26Z"),
            Colour.Marigold,
            0
        );
        c.Cut(D("M-44 -24 Q-14 -38 14 -20 Q2 4 -20 2 Q-40 0 -44 -24Z"), Tone(Colour.Marigold, .3f), 3);
        c.Cut(Oval(34, -78, 36), Colour.Marigold, 5);
        c.Cut(D("M62 -86 Q92 -84 96 -72 Q84 -60 60 -66Z"), Colour.Coral, 3);
        Faces.Eye(c, 42, -86, 8, "open");
        Faces.Blush(c, 32, -64, 7);
    }

    // With a letter in it.
    static void DrawBottle(SKCanvas c)
    {
        using var _ = c.At(0, -6, 1.1f, -18);
        c.Cut(Box(66, -13, 26, 26, 6), Colour.Bark, 3);
        // Body and neck are joined into one shape, so no edge shows where they meet. They come
        // after the cork and cover 8 of its inner end.
        c.Cut(Join(Box(-78, -34, 112, 68, 28), Box(20, -16, 54, 32, 8)), "#8CC6BC", 0);
        c.Cut(Box(-58, -20, 74, 40, 6), Colour.Cream, 2, Stripes(Colour.Teal, 3, 12, 0, .5f));
        c.Cut(Oval(-20, 0, 9), Colour.Coral, 2);
    }

    // It hides where something goes under.
    static void DrawRipple(SKCanvas c)
    {
        // Four arcs of 35, each starting where the last one ended, so the line runs from -70 to
        // 70.
        c.Ink(D("M-70 0 q18 10 35 0 q17 -10 35 0 q18 10 35 0 q17 -10 35 0"), Colour.Cream, 6, .8f);
        c.Ink(D("M-48 12 q14 8 28 0 q14 -8 28 0 q14 8 28 0"), Colour.Cream, 4, .5f);
    }
}
