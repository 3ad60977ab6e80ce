using Corvanta.Look.Areas;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.LoadingScreens;

/// <summary>On the moon, with a view of the earth.</summary>
static class CometScenery
{
    public static readonly Sheet Sheet = new("journey-comets");

    public static readonly Sprite Space = Sheet.Add("space", DrawSpace, area: Sheet.WholeScreen);
    public static readonly Sprite Moon = Sheet.Add("moon", DrawMoon, area: new(0, 900, Screen.Width, Screen.Height));
    public static readonly Sprite Helmet = Sheet.Add("helmet", DrawHelmet);

    /// <summary>Its foot stands on the moon, and popcorn lies in it.</summary>
    public static readonly Sprite Bag = Sheet.Add("bag", DrawBag, lift: 10);

    public static readonly Sprite[] Comets =
    [
        .. new[] { Colour.Marigold, "#F0A24A", "#FFD36B" }.Select(paper =>
            Sheet.Add($"Comet {paper}", c => DrawComet(c, paper), lift: 7)
        ),
    ];

    public static readonly Sprite[] Popcorn =
    [
        .. new[] { "open", "happy", "wide" }.Select(
            (mood, i) => Sheet.Add($"popcorn {mood}", c => DrawPopcorn(c, mood, i), lift: 8)
        ),
    ];

    static void DrawSpace(SKCanvas c)
    {
        AreaParts.SkyPaper(c, Screen.Width, "#1E1B3E", "#463A78", end: 1100);
        for (var i = 0; i < 60; i++)
            c.Cut(
                Craft.Star(i * 211 % 1900 + 10, i * 367 % 960 + 20, 4 + i % 4 * 2.5f),
                i % 4 == 0 ? Colour.Rose : "#EDE3F4",
                1
            );
        c.Thread(400, -40, 160);
        c.Cut(Oval(400, 330, 170), "#5E9FB8", 11);
        var land = Join(
            Blob(290, 260, 350, 210, 420, 230, 400, 300, 340, 330),
            Blob(430, 340, 520, 300, 540, 380, 470, 460, 420, 410)
        );
        c.Cut(And(land, Oval(400, 330, 164)), Colour.Leaf, 4, Leaves(Colour.Moss, 40, .4f));
        AreaParts.Face(c, 410, 330, 14, "happy", "smile");
        c.LampGlow(Screen.Width, Screen.Height, .3f, .3f, .4f);
    }

    static void DrawMoon(SKCanvas c)
    {
        c.TornWide(
            Blob(-100, 1060, 500, 1010, 960, 1000, 1400, 1010, 2020, 1060, 2020, 1400, -100, 1400),
            "#D8CDE0",
            13,
            8,
            Flecks("#BFB2CC", 90, 8)
        );
        foreach (
            var (x, y, size) in new[]
            {
                (240f, 1110f, 70f),
                (560f, 1150f, 44f),
                (1420f, 1100f, 60f),
                (1720f, 1150f, 80f),
            }
        )
            c.Hole(Oval(x, y, size, size * .4f), "#A798BA", 8);
    }

    /// <summary>Its pivot is the neck.</summary>
    static void DrawHelmet(SKCanvas c)
    {
        c.Cut(Minus(Oval(2, -112, 166, 158), Oval(2, -112, 146, 138)), Colour.Cream, 5);
        c.Fill(D("M-104 -178 Q-70 -236 -8 -242 Q-70 -214 -92 -160Z"), Colour.Cream, .6f);
        c.Cut(Box(-108, 20, 220, 34, 16), Colour.Coral, 5);
        c.Cut(Box(130, -250, 10, 70, 4), Colour.Kraft, 3);
        c.Cut(Oval(135, -256, 17), Colour.Coral, 4);
    }

    static void DrawBag(SKCanvas c)
    {
        c.Ground(0, 0, 360);
        c.Cut(
            D(
                "M-140 0 L-196 -250 L-150 -232 L-100 -254 L-50 -232 L0 -254 L50 -232 L100 -254 L150 -232 L196 -250 L140 0Z"
            ),
            Colour.Coral,
            10,
            Stripes(Colour.Cream, 26, 62, 90, .95f)
        );
        c.Cut(Oval(0, -120, 70), Colour.Cream, 4);
        AreaParts.Face(c, 0, -120, 13, "happy", "open");
    }

    static void DrawComet(SKCanvas c, string paper)
    {
        foreach (
            var (x, length, tail) in new[]
            {
                (-34f, 150f, Colour.Coral),
                (34f, 170f, Colour.Rose),
                (0f, 220f, "#FFE9B0"),
            }
        )
            c.Cut(
                D($"M{x - 24} 10 Q{x - 8} {length * .6f} {x * .5f} {length} Q{x + 10} {length * .6f} {x + 24} 10Z"),
                tail,
                4
            );
        c.Cut(Blob(0, -86, 52, -50, 66, 6, 36, 54, -36, 54, -66, 6, -52, -50), paper, 8);
        c.Cut(Blob(-30, 50, 0, 34, 30, 50, 16, 60, -16, 60), Colour.Cream, 2);
        AreaParts.Face(c, 0, -10, 10, "wide", "o");
    }

    static void DrawPopcorn(SKCanvas c, string mood, int seed)
    {
        c.Cut(Leafy(-70, 30, 76, 62, 6, seed + 2, .12f), "#FFF4DF", 6);
        c.Cut(Leafy(74, 24, 72, 66, 6, seed + 5, .12f), "#FFEBC4", 6);
        c.Cut(Leafy(0, -50, 92, 74, 7, seed + 8, .12f), "#FFF4DF", 7);
        c.Cut(Leafy(6, 46, 70, 50, 6, seed + 3, .1f), "#FFE2A6", 5);
        AreaParts.Face(c, 2, -30, 12, mood, "open");
    }
}
