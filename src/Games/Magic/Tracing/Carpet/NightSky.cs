using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Magic.Tracing;

/// <summary>What is drawn for the flight over the city, and where things are. Drawings count pixels from the upper left.</summary>
static class NightSky
{
    const float FieldWidth = 1080;
    const float FieldHeight = 390;
    const float Wave = 30;
    const string Wine = "#8E2F45";
    const string Light = "#FFE7AE";

    public static readonly Sheet Sheet = new("night-sky");

    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    public static readonly Sprite Hills = Sheet.Add("hills", DrawHills, area: new(-120, 640, 2040, 1420));
    public static readonly Sprite City = Sheet.Add("city", DrawCity, area: new(-120, 560, 2040, 1500));
    public static readonly Sprite Moon = Sheet.Add("moon", DrawMoon, lift: 10);
    public static readonly Sprite Star = Sheet.Add("star", DrawStar, lift: 6);
    public static readonly Sprite Carpet = Sheet.Add("carpet", DrawCarpet, lift: 22);
    public static readonly Sprite Fringe = Sheet.Add("fringe", DrawFringe, lift: 6);
    public static readonly Sprite Spool = Sheet.Add("spool", DrawSpool, lift: 5);
    public static readonly Sprite Needle = Sheet.Add("needle", DrawNeedle, lift: 9);
    public static readonly Sprite Card = Sheet.Add("card", DrawCard, lift: 12);
    public static readonly Sprite Lantern = Sheet.Add("lantern", DrawLantern, lift: 8);

    /// <summary>What becomes of a lantern that the carpet meets.</summary>
    public static readonly Sprite Spark = Sheet.Add("spark", c => c.Cut(Craft.Star(0, 0, 42), Light, 5), lift: 5);

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 MoonHook = Screen.Spot(1440, -40);
    public static readonly (Vector2 Hook, float Size)[] Stars =
    [
        (Screen.Spot(300, -260), 1),
        (Screen.Spot(590, -330), 0.8f),
        (Screen.Spot(860, -280), 1),
        (Screen.Spot(1130, -340), 0.8f),
        (Screen.Spot(1690, -200), 1.1f),
    ];
    public static readonly Vector2 CarpetMiddle = Screen.Spot(1040, 590);
    public static readonly Vector2 Seat = new(-5.45f, -1.1f);
    public static readonly Vector2 CardHook = Screen.Spot(960, -20);
    public static readonly Vector2 CardPicture = new(0, -4.1f);
    public static readonly Vector2 CardWord = new(0, -6.55f);

    /// <summary>The room for a word on the carpet.</summary>
    public static readonly Vector2 Field = new(7.6f, 3.1f);

    /// <summary>The pilot's spool must not hide where the first letter begins.</summary>
    public static readonly Vector2 FieldMiddle = new(0.35f, 0);

    /// <summary>The eye of the needle, seen from its point.</summary>
    public static readonly Vector2 Eye = new(0.6f, 1.47f);

    static void DrawSky(SKCanvas c) => Backdrop.Sky(c, "#15485A", "#8CC9AE", 900, Flecks(Colour.Sand, 70, 6, 6));

    static void DrawHills(SKCanvas c)
    {
        foreach (
            var (green, tops) in new[]
            {
                ("#6DB09F", "M-160 780 Q200 690 480 760 T1000 700 T1500 750 T2080 720 V1460 H-160Z"),
                ("#4F9790", "M-160 880 Q260 800 640 850 T1240 810 T1720 860 T2080 820 V1460 H-160Z"),
            }
        )
            c.Torn(D(tops), green, 8);
    }

    static void DrawCity(SKCanvas c)
    {
        foreach (
            var (x, width, height, roof, shape) in new[]
            {
                (120f, 200f, 210f, Colour.Marigold, "dome"),
                (290f, 76f, 330f, Colour.Plum, "minaret"),
                (450f, 210f, 150f, "#C4573F", "onion"),
                (660f, 150f, 90f, Colour.Marigold, "dome"),
                (860f, 170f, 120f, Colour.Plum, "onion"),
                (1060f, 150f, 70f, Colour.Coral, "dome"),
                (1250f, 150f, 100f, "#C4573F", "dome"),
                (1440f, 220f, 170f, Colour.Marigold, "onion"),
                (1610f, 76f, 360f, Colour.Coral, "minaret"),
                (1790f, 230f, 230f, "#C4573F", "dome"),
            }
        )
            using (c.At(x, 1120))
                DrawTower(c, width, height, roof, shape);
        c.Torn(D("M-160 1130 Q300 1100 700 1140 T1400 1130 T2080 1120 V1540 H-160Z"), "#1B4F5C", 12);
    }

    // Onion domes swell above their towers, a minaret is slim.
    static void DrawTower(SKCanvas c, float width, float height, string roof, string shape)
    {
        var wall = shape == "minaret" ? "#F0D2A2" : "#E6BE8C";
        var print =
            shape == "minaret"
                ? Stripes(Tone(wall, 0.2f), 8, 46, 90, 0.4f)
                : Prints.Bricks(Tone(wall, -0.12f), 50, 26, 0.3f);
        c.Cut(Box(-width / 2, -height, width, height + 60, 4), wall, 8, print);
        c.Cut(Box(-width / 2 - 8, -height - 8, width + 16, 18, 4), Tone(wall, 0.25f), 4);
        var (foot, belly, tip) = shape == "dome" ? (0.5f, 0.52f, 0.7f) : (0.36f, 0.78f, 1.12f);
        var cap = D(
            $"M{-width * foot} {-height - 4} C{-width * belly} {-height - width * tip * 0.5f} {-width * 0.26f} {-height - width * tip * 0.75f} 0 {-height - width * tip} "
                + $"C{width * 0.26f} {-height - width * tip * 0.75f} {width * belly} {-height - width * tip * 0.5f} {width * foot} {-height - 4}Z"
        );
        c.Cut(cap, roof, 8, Stripes(Tone(roof, 0.3f), 5, width * 0.19f, 0, 0.4f));
        c.Cut(Strip(D($"M0 {-height - width * tip} v-26"), 6), Colour.Marigold, 2);
        c.Cut(Oval(0, -height - width * tip - 30, 8), Colour.Marigold, 2);
        var windows = Math.Max(1, (int)(width / 70));
        for (var i = 0; i < windows; i++)
        {
            var x = (i - (windows - 1) / 2f) * 58;
            c.Cut(Arch(x, -height + 96, 40, 66), Tone(wall, 0.3f), 3);
            c.Hole(Arch(x, -height + 92, 28, 52), "#FFDD92", 4);
        }
    }

    static void DrawMoon(SKCanvas c)
    {
        c.Thread(0, 0, 170);
        c.Cut(Minus(Oval(-10, 290, 140), Oval(-64, 254, 122)), Light, 10);
    }

    static void DrawStar(SKCanvas c)
    {
        c.Thread(0, 0, 400);
        c.Cut(Craft.Star(0, 416, 18), Light, 5);
    }

    static void DrawCarpet(SKCanvas c)
    {
        c.Cut(Cloth(82), Wine, 22, Stripes(Tone(Wine, -0.18f), 6, 40, 0, 0.35f));
        c.Cut(Cloth(62), Colour.Marigold, 2, null, 0.5f);
        c.Cut(Cloth(52), Colour.Teal, 2);
        using var seam = new SKPathMeasure(Cloth(28));
        var count = (int)(seam.Length / 48);
        for (var i = 0; i < count; i++)
        {
            seam.GetPositionAndTangent(seam.Length * (i + 0.5f) / count, out var at, out var along);
            using var _ = c.At(at.X, at.Y, rot: float.RadiansToDegrees(MathF.Atan2(along.Y, along.X)));
            DrawDiamond(c);
        }
        c.Cut(Cloth(5), Colour.Coral, 2);
        c.Cut(Cloth(-6), Colour.Cream, 2);
    }

    static void DrawDiamond(SKCanvas c)
    {
        c.Fill(Poly(2, 0, -16, 15, 0, 0, 16, -15, 0), Colour.Cream, 0.95f);
        c.Fill(Poly(2, 0, -8, 7, 0, 0, 8, -7, 0), Colour.Coral);
    }

    // So much larger than the field of cream, with the wind in its upper and lower edge.
    static SKPath Cloth(float border)
    {
        var (x, y, w) = (FieldWidth / 2 + border * 1.5f, FieldHeight / 2 + border, Wave);
        return D(
            $"M{-x} {-y + w} C{-x * 0.6f} {-y - w * 1.6f} {-x * 0.3f} {-y - w * 1.2f} 0 {-y} "
                + $"C{x * 0.3f} {-y + w * 1.2f} {x * 0.62f} {-y + w * 1.2f} {x} {-y - w} L{x - 12} {y - w} "
                + $"C{x * 0.62f} {y + w * 1.2f} {x * 0.3f} {y + w * 1.2f} 0 {y} "
                + $"C{-x * 0.3f} {y - w * 1.2f} {-x * 0.6f} {y - w * 1.6f} {-x + 12} {y + w}Z"
        );
    }

    static void DrawFringe(SKCanvas c) => c.Cut(Strip(D("M-10 0 Q22 2 44 16"), 11), Colour.Marigold, 5);

    static void DrawSpool(SKCanvas c)
    {
        c.Cut(Box(-30, -38, 60, 14, 5), Colour.Kraft, 4);
        c.Cut(Box(-22, -28, 44, 52, 5), Colour.Coral, 5, Stripes(Tone(Colour.Coral, 0.25f), 4, 9, 84, 0.7f));
        c.Cut(Box(-30, 20, 60, 14, 5), Colour.Kraft, 4);
    }

    static void DrawNeedle(SKCanvas c)
    {
        c.RotateDegrees(22);
        var steel = Minus(D("M0 6 L-13 -150 Q-16 -214 0 -218 Q16 -214 13 -150Z"), Oval(0, -190, 5, 15));
        c.Cut(steel, "#D8CFDB", 9, Stripes(Colour.Cream, 4, 14, 0, 0.6f));
    }

    static void DrawCard(SKCanvas c)
    {
        c.Thread(-150, -60, 300);
        c.Thread(150, -60, 300);
        c.Cut(Box(-300, 260, 600, 640, 30), Colour.Marigold, 12, Dots(Tone(Colour.Marigold, -0.16f), 5, 40, 0.5f));
        c.Cut(Box(-264, 296, 528, 568, 18), Colour.Cream, 4);
    }

    static void DrawLantern(SKCanvas c)
    {
        Backdrop.SoftGlow(c, 0, -40, 120);
        c.Cut(
            Blob(0, -90, 40, -70, 44, -20, 26, 10, -26, 10, -44, -20, -40, -70),
            Light,
            6,
            Stripes(Colour.Marigold, 4, 20, 0, 0.5f)
        );
        c.Cut(Box(-20, 4, 40, 12, 4), Colour.Coral, 3);
    }
}
