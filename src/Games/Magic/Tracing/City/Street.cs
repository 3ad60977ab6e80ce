using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Magic.Tracing;

/// <summary>What is drawn for the city, and where things stand. Drawings count pixels from the upper left.</summary>
static partial class Street
{
    public static readonly Sheet Sheet = new("tracing-street");

    public static readonly Sprite Day = Sheet.Add("day", DrawDay, area: Sheet.WholeScreen);
    public static readonly Sprite Night = Sheet.Add("night", DrawNight, area: Sheet.WholeScreen);
    public static readonly Sprite Towers = Sheet.Add("towers", DrawTowers, area: Sheet.WholeScreen);
    public static readonly Sprite Houses = Sheet.Add("houses", DrawHouses, area: Sheet.WholeScreen);
    public static readonly Sprite LitWindows = Sheet.Add("lit windows", DrawLitWindows, area: Sheet.WholeScreen);
    public static readonly Sprite Road = Sheet.Add("road", DrawRoad, area: new(0, 1060, 1920, 1200));
    public static readonly Sprite Cloud = Sheet.Add("cloud", c => Props.Cloud(c, 0, 240, 0.9f, top: 0), lift: 8);
    public static readonly Sprite Billboard = Sheet.Add(
        "billboard",
        c => DrawSign(c, 900, 470, 80, Colour.Marigold),
        lift: 12
    );
    public static readonly Sprite Lamps = Sheet.Add("lamps", DrawLamps, lift: 4);
    public static readonly Sprite[] Signs =
    [
        Sheet.Add("teal sign", c => DrawSign(c, 290, 180, 34, Colour.Teal), lift: 8),
        Sheet.Add("plum sign", c => DrawSign(c, 290, 180, 34, Colour.Plum), lift: 8),
        Sheet.Add("coral sign", c => DrawSign(c, 290, 180, 34, Colour.Coral), lift: 8),
    ];
    public static readonly Sprite Shine = Sheet.Add("shine", c => Backdrop.SoftGlow(c, 0, -120, 360, a: 0.95f));
    public static readonly Sprite Star = Sheet.Add(
        "star",
        c => c.Cut(Craft.Star(0, 0, 40), Colour.Marigold, 7),
        lift: 7
    );
    public static readonly Sprite Cradle = Sheet.Add("cradle", DrawCradle, lift: 8);
    public static readonly Sprite Rope = Sheet.Add("rope", DrawRope, area: new(-6, 0, 6, 120));
    public static readonly Sprite Rail = Sheet.Add("rail", DrawRail, lift: 8);
    public static readonly Sprite Roller = Sheet.Add("roller", DrawRoller, lift: 9);
    public static readonly Sprite Wheel = Sheet.Add("wheel", DrawWheel, lift: 3);
    public static readonly Sprite[] Cars =
    [
        Sheet.Add("taxi", DrawTaxi, lift: 7),
        Sheet.Add("bus", c => DrawBus(c, 230, Colour.Coral), lift: 7),
        Sheet.Add("van", c => DrawBus(c, 170, Colour.Teal), lift: 7),
    ];

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2[] CloudHooks = [Screen.Spot(440, -20), Screen.Spot(1480, 20)];

    /// <summary>On the roofs, and the third on the pavement.</summary>
    public static readonly Vector2[] SignFeet =
    [
        Screen.Spot(300, 800),
        Screen.Spot(1680, 740),
        Screen.Spot(1500, 1076),
    ];
    public static readonly Vector2 SignMiddle = new(0, 1.03f);
    public static readonly Vector2 SignTop = new(0.1f, 2.65f);

    public static readonly Vector2 BillboardFoot = Screen.Spot(1000, 842);
    public static readonly Vector2 BillboardMiddle = new(0, 2.63f);

    /// <summary>Who looks over its upper edge.</summary>
    public static readonly Vector2 OnBillboard = Screen.Spot(1000, 250);

    /// <summary>The room for a word on the billboard.</summary>
    public static readonly Vector2 Sheetful = new(6.9f, 3.45f);

    public static readonly Vector2 CradlePlace = Screen.Spot(684, 1044);
    public static readonly Vector2[] Pulleys = [Screen.Spot(544, 800), Screen.Spot(824, 800)];
    public static readonly float Lane = Screen.Spot(0, 1140).Y;

    static void DrawRoad(SKCanvas c)
    {
        c.Cut(Box(-20, 1090, 1960, 140, 0), "#6B5A78", 12);
        for (var x = 30; x < 1920; x += 170)
            c.Fill(Box(x, 1148, 90, 12, 4), Colour.Cream, 0.7f);
        c.Cut(Box(-20, 1076, 1960, 22, 4), Colour.Sand, 6);
    }

    // On legs; (0, 0) is the middle of its foot.
    static void DrawSign(SKCanvas c, float width, float height, float legs, string frame)
    {
        foreach (var share in new[] { -0.36f, -0.06f, 0.24f })
        {
            c.Cut(Strip(D($"M{width * share} 0 L{width * (share + 0.12f)} {-legs - 12}"), 11), Colour.Plum, 4);
            c.Cut(Strip(D($"M{width * (share + 0.12f)} 0 V{-legs - 12}"), 13), Tone(Colour.Plum, -0.2f), 4);
        }
        var top = -legs - height;
        var stripes = Stripes(Tone(frame, -0.22f), 6, 26, 45, 0.4f);
        c.Cut(Box(-width / 2 - 22, top - 22, width + 44, height + 44, 12), frame, 13, stripes);
        c.Cut(Box(-width / 2, top, width, height, 6), Colour.Cream, 4);
        foreach (var side in (int[])[-1, 1])
        foreach (var y in new[] { top - 9, top + height + 9 })
            c.Brad(side * (width / 2 + 9), y, 6);
    }

    // Above the upper edge of the billboard.
    static void DrawLamps(SKCanvas c)
    {
        foreach (var x in new[] { -288, 0, 288 })
            using (c.At(x, -550))
            {
                c.Cut(Strip(D("M26 -18 Q26 -62 0 -56"), 7), Colour.Plum, 3);
                c.Cut(D("M-27 -30 Q-24 -64 0 -64 Q24 -64 27 -30Z"), Colour.Marigold, 5);
            }
    }

    // One unit of it; its upper end is fixed to a pulley.
    static void DrawRope(SKCanvas c) => c.Ink(D("M0 0 V120"), Colour.Cream, 6);

    static void DrawCradle(SKCanvas c) =>
        c.Cut(Box(-170, -6, 340, 30, 8), Colour.Kraft, 10, Wood(Colour.Bark, 8, 0.45f));

    static void DrawRail(SKCanvas c)
    {
        c.Cut(Box(-170, -84, 340, 12, 5), Colour.Marigold, 6);
        foreach (var x in new[] { -164, 154 })
            c.Cut(Box(x, -84, 12, 84, 4), Colour.Marigold, 5);
    }

    static void DrawRoller(SKCanvas c)
    {
        c.RotateDegrees(24);
        c.Cut(Strip(D("M-54 10 H-76 V58 H0 V96"), 11), "#BFB3C4", 5);
        var handle = D("M-15 92 H15 L20 210 Q0 226 -20 210Z");
        c.Cut(handle, Colour.Marigold, 8, Stripes(Tone(Colour.Marigold, -0.25f), 5, 26, 90, 0.5f));
        var fleece = Both(Stripes(Tone(Colour.Coral, 0.3f), 4, 15, 0, 0.5f), Flecks(Tone(Colour.Coral, -0.2f), 30, 5));
        c.Cut(Box(-58, -28, 122, 60, 18), Colour.Coral, 8, fleece);
        c.Cut(Box(-62, -22, 12, 48, 6), Colour.Cream, 3);
    }

    // Their wheels are apart, and turn.
    static void DrawTaxi(SKCanvas c)
    {
        c.Cut(D("M-54 -48 Q-46 -96 -16 -96 H24 Q52 -94 62 -48Z"), Tone(Colour.Marigold, 0.3f), 4);
        c.Cut(Box(-85, -54, 170, 50, 18), Colour.Marigold, 7);
        c.Cut(Box(-81, -34, 162, 10, 3), Colour.Cream, 2);
    }

    static void DrawBus(SKCanvas c, float width, string colour)
    {
        c.Cut(Box(-width / 2, -108, width, 104, 18), colour, 7, Stripes(Tone(colour, -0.2f), 4, 40, 90, 0.3f));
        for (var x = -width / 2 + 16; x < width / 2 - 30; x += 50)
            c.Cut(Box(x, -94, 38, 40, 6), "#DDF0EA", 2);
        c.Cut(Box(-width / 2 + 4, -34, width - 8, 10, 3), Colour.Cream, 2);
    }

    static void DrawWheel(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 23), Colour.Ink, 4);
        c.Cut(Oval(0, 0, 11), Colour.Cream, 2);
        c.Fill(Box(-10, -2.5f, 20, 5, 2), Colour.Plum, 0.8f);
    }
}
