/*
 * Draws the scene of the castles and fixes where things in it stand. Drawing methods are
 * registered on Sheet as sprites while the class is initialised, and callers then pick sprites by
 * castle number, number of arches or mood. Places for bells are worked out from the same constants
 * and arch table as the drawings, so that bells meet the painted ropes and beams; a change to one
 * side has to reach the other. The fields build on each other, and C# runs static initialisers
 * from top to bottom, so their order matters.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle.BellsGame;

/// <summary>Two castles with a green valley between them, and ropes on which bells wait.</summary>
static class Castles
{
    /// <summary>
    /// Scales the painted castle in DrawKeep and also Banner and Beam, which keeps picture and
    /// places in step.
    /// </summary>
    const float CastleSize = 0.98f;
    const float HalfRope = 420;
    const float Sag = 56;
    const string Hollow = "#5B3C66";
    const string Dark = "#3F2A50";

    /// <summary>By the colours of their roofs: the first stands on the left at first, the third later on.</summary>
    public static readonly string[] Roofs = ["coral", "plum", "teal", "moss"];

    /// <summary>
    /// One wall for each entry of Roofs, by the same index: Keep reads walls[i] for roof i.
    /// </summary>
    static readonly string[] walls = ["#F3DFC2", "#BFD8D2", "#E9CFD6", "#EBDDB0"];
    static readonly float[] ropes = [330, 610];

    /// <summary>
    /// Must stand above the sprites, since they call Sheet.Add while the class is being
    /// initialised.
    /// </summary>
    public static readonly Sheet Sheet = new("castle-bells");

    public static readonly Sprite Valley = Sheet.Add("valley", DrawValley, area: Sheet.WholeScreen);
    public static readonly Sprite Ropes = Sheet.Add("ropes", DrawRopes, area: new SKRect(510, 280, 1410, 740));
    public static readonly Sprite Bushes = Sheet.Add("bushes", DrawBushes, area: new SKRect(0, 1060, 1920, 1200));
    public static readonly Sprite Cloud = Sheet.Add("cloud", c => Props.Cloud(c, 0, 190, 1), lift: 9);
    public static readonly Sprite Cart = Sheet.Add("cart", DrawCart, lift: 9);
    public static readonly Sprite Wheel = Sheet.Add("wheel", DrawWheel, lift: 4);
    public static readonly Sprite Hook = Sheet.Add("hook", c => DrawEmpty(c, glow: 0));
    public static readonly Sprite ShiningHook = Sheet.Add("shining hook", c => DrawEmpty(c, glow: 8));

    public static readonly Sprite Foot = Sheet.Add("foot", DrawFoot, lift: 5);

    static readonly Sprite openEye = Sheet.Add("open eye", c => DrawEye(c, "open"), lift: 6);
    static readonly Sprite shutEye = Sheet.Add("shut eye", c => DrawEye(c, "shut"), lift: 6);
    static readonly Sprite label = Sheet.Add("label", DrawLabel, lift: 4);
    /// <summary>
    /// Each roof adds two sprites, first with two arches, then with three, and KeepOf counts on
    /// that order: castle 1 with 3 arches is at 1 * 2 + 3 - 2 = 3. Any other number of arches would
    /// land on a neighbour's sprite or outside the array.
    /// </summary>
    static readonly Sprite[] keeps = [.. Roofs.SelectMany((roof, i) => new[] { Keep(roof, i, 2), Keep(roof, i, 3) })];
    static readonly Sprite[] banners =
    [
        .. Roofs.Select(roof =>
            Sheet.Add($"banner {roof}", c => CastleBellParts.KeepBanner(c, 320, Ribbon(roof)), lift: 8)
        ),
    ];

    public static readonly BellCut Bell = new(
        Size: 0.82f,
        Stands: false,
        label,
        LabelAt: new Vector2(0, -1.4f),
        Letters: 0.66f,
        Room: new Vector2(1.3f, 0.62f)
    );

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 RopesUp = Corner + new Vector2(0, 7);
    public static readonly Vector2 CloudHook = Screen.Spot(960, -20);
    public static readonly Vector2[] Feet = [Screen.Spot(330, 1120), Screen.Spot(1590, 1120)];
    public static readonly Vector2 Hugo = Screen.Spot(664, 1150);
    public static readonly Vector2 Wanda = Screen.Spot(1258, 1150);
    public static readonly Vector2 CartStart = Screen.Spot(-260, 1140);
    public static readonly Vector2 CartEnd = Screen.Spot(2180, 1140);
    public static readonly Vector2 Banner = new Vector2(0, 772 * CastleSize) / Screen.PixelsPerUnit;

    /// <summary>From its middle to its upper edge, on which an owl can stand.</summary>
    public static readonly Vector2 OnBanner = new(0, 0.55f);

    /// <summary>Where a castle walks off to.</summary>
    public static Vector2 Beyond(Vector2 from) => Screen.Spot(from.X < 0 ? -420 : 2340, 1120);

    public static string Ribbon(string roof) =>
        roof switch
        {
            "coral" => Colour.Coral,
            "plum" => Colour.Plum,
            "teal" => Colour.Teal,
            _ => Colour.Moss,
        };

    /// <summary>With two or three arches.</summary>
    public static Sprite KeepOf(int castle, int arches) => keeps[castle * 2 + arches - 2];

    public static string WallOf(int castle) => walls[castle];

    /// <summary>
    /// Only "shut" closes the eye; any other mood gives the open one.
    /// </summary>
    public static Sprite Eye(string mood) => mood == "shut" ? shutEye : openEye;

    public static Sprite BannerOf(int castle) => banners[castle];

    /// <summary>On the beam of an arch, from the foot of its castle. Of two, both are below.</summary>
    public static Vector2 Beam(int arch, int of)
    {
        // With two arches the first table entry is skipped, as in DrawKeep: arch 0 of 2 reads
        // entry 1, arch 0 of 3 reads entry 0.
        var (x, y) = CastleBellParts.KeepArches[arch + 3 - of];
        return new Vector2(x, -y - CastleBellParts.BeamBelowArch) * CastleSize / Screen.PixelsPerUnit;
    }

    /// <summary>Half of the bells hang on the upper rope.</summary>
    public static Vector2 OnRope(int number, int of)
    {
        // Rounded up, so of 5 bells 3 hang above and 2 below. There must be at least one bell: 0
        // would make inRow 0, and the remainder in the next step would throw.
        var inRow = (of + 1) / 2;
        // Centres a full row on 960: three bells hang at 744, 960 and 1176, two at 815 and 1105. A
        // lower row that is one short keeps these spots and leaves the last one free.
        var x = 960 + (number % inRow - (inRow - 1) / 2f) * (inRow > 2 ? 216 : 290);
        return Screen.Spot(x, RopeAt(number / inRow, x) - 12);
    }

    /// <summary>
    /// A parabola, Sag deep in the middle and 0 at the ends: the upper rope is at 386 for x = 960
    /// and at 330 for x = 540 or 1380. It follows the curve that DrawRopes paints.
    /// </summary>
    static float RopeAt(int row, float x) => ropes[row] + Sag * (1 - MathF.Pow((x - 960) / HalfRope, 2));

    static Sprite Keep(string roof, int i, int arches) =>
        Sheet.Add(
            $"{roof} castle with {arches}",
            c => DrawKeep(c, walls[i], Ribbon(roof), arches, isRight: i % 2 == 1),
            area: new SKRect(-340, -1120, 340, 20)
        );

    static void DrawKeep(SKCanvas c, string wall, string roof, int arches, bool isRight)
    {
        // The scale holds until the method returns, so the rose window shrinks too.
        using var _ = c.At(0, 0, CastleSize);
        CastleBellParts.KeepWalls(c, wall, roof, flip: isRight);
        foreach (var (x, y) in CastleBellParts.KeepArches[(3 - arches)..])
            CastleBellParts.KeepArch(c, x, y, wall, Hollow);
        if (arches == 2)
            DrawRoseWindow(c, wall, roof);
    }

    // Tinted with the colour of the walls.
    static void DrawEye(SKCanvas c, string mood)
    {
        c.Cut(Oval(0, 0, 54, 56), Colour.Cream, 6);
        Faces.Eye(c, 0, -4, 30, mood);
    }

    static void DrawFoot(SKCanvas c)
    {
        c.Cut(Box(-26, -60, 52, 84, 8), Colour.Cream, 4, Stripes(Colour.Coral, 9, 22, 90, .6f));
        c.Cut(D("M-34 52 V22 Q-30 4 0 6 Q62 6 74 52Z"), Colour.Marigold, 6);
    }

    static void DrawRoseWindow(SKCanvas c, string wall, string roof)
    {
        c.Cut(Oval(0, -500, 96), Tone(wall, .35f), 5);
        c.Hole(Oval(0, -500, 78), "#FFDD92", 9);
        c.Cut(Minus(Oval(0, -500, 80), Scallop(0, -500, 60, 8, .2f)), Tone(roof, .1f), 3);
        c.Cut(Star(0, -500, 26), roof, 3);
    }

    static void DrawEmpty(SKCanvas c, float glow) =>
        GameParts.Ghost(
            c,
            0,
            194,
            240,
            340,
            Dark,
            k =>
            {
                k.Translate(0, -194);
                CastleBellParts.Bell(k, 0, 0, .82f, "", new Pose());
            },
            glow,
            "#FFE9B0"
        );

    static void DrawLabel(SKCanvas c) => c.Cut(Poly(13, -86, -40, 86, -41, 84, 40, -84, 38), Colour.Cream, 4);

    static void DrawRopes(SKCanvas c)
    {
        // The middle of a quadratic curve lies halfway to its control point, so a control point 2
        // * Sag below the ends gives a rope that hangs Sag deep, as RopeAt expects.
        foreach (var y in ropes)
            c.Cut(
                Strip(D($"M{960 - HalfRope} {y} Q960 {y + 2 * Sag} {960 + HalfRope} {y}"), 11),
                Colour.Kraft,
                5,
                Stripes(Colour.Bark, 4, 12, 30, .6f)
            );
    }

    static void DrawCart(SKCanvas c)
    {
        c.Cut(Strip(D("M150 -90 L280 -64"), 14), Colour.Bark, 5);
        c.Cut(Poly(10, -170, -190, 170, -190, 140, -70, -140, -70), Colour.Kraft, 10, Wood(Colour.Bark, 16, .4f));
        c.Cut(Box(-180, -204, 360, 26, 8), Colour.Coral, 5);
    }

    static void DrawWheel(SKCanvas c)
    {
        c.Cut(Minus(Oval(0, 0, 58), Oval(0, 0, 42)), Colour.Bark, 5);
        // Four bars through the hub, turned by 0, 45, 90 and 135 degrees, make eight spokes.
        for (var i = 0; i < 4; i++)
            c.Cut(Move(Box(-50, -6, 100, 12, 5), 0, 0, 1, i * 45), Colour.Bark, 2);
        c.Brad(0, 0, 12);
    }

    static void DrawValley(SKCanvas c)
    {
        // Painted from back to front: the nearest hills come last and cover the lower end of the
        // path.
        Backdrop.Sky(c, "#F4BDBD", "#FCEFD6", 800, Dots(Colour.Cream, 4, 70, .35f));
        Props.Cloud(c, 1210, 200, .6f);
        Backdrop.Hills(c, "#D9DFA8", 8, 8, null, 700, 660, 620, 560, 620, 660, 700);
        Backdrop.Hills(c, "#A9D596", 10, 8, Leaves("#8CC07E", 60, .4f), 880, 860, 830, 800, 830, 860, 880);
        c.Cut(
            D(
                "M934 806 C900 850 1090 868 1060 930 C1030 990 780 1000 760 1090 C750 1160 860 1200 900 1260 H1180 C1080 1200 960 1160 990 1090 C1030 1020 1180 1000 1180 920 C1170 850 1000 850 986 806Z"
            ),
            "#FBE6BE",
            5,
            Dots(Colour.Kraft, 4, 44, .4f)
        );
        Backdrop.Hills(c, "#6FB07C", 12, 8, Leaves("#5A9A6A", 60, .4f), 1100, 1090, 1110, 1150, 1110, 1090, 1100);
    }

    static void DrawBushes(SKCanvas c)
    {
        // The outer two are centred beyond the edges of the screen, at -20 and 1940. Whether kind
        // is odd or even picks the colour, so only the second bush gets the first colour.
        foreach (var (x, size, kind) in new[] { (-20f, 130f, 1), (150f, 80f, 2), (1940f, 140f, 3), (1780f, 80f, 5) })
            c.Cut(
                Leafy(x, 1225, size * 1.2f, size * .7f, 9, kind),
                kind % 2 == 0 ? "#2A2A4C" : "#1F3F4A",
                14,
                Leaves(Colour.Teal, 44, .35f)
            );
    }
}
