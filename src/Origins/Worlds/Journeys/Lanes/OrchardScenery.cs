using Corvanta.Look.Areas;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.LoadingScreens;

/// <summary>Fruit trees in the evening sun, and what is made of their fruit.</summary>
static class OrchardScenery
{
    public const float Length = 16;

    const float Half = Length / 2 * Screen.PixelsPerUnit;

    public static readonly Sheet Sheet = new("journey-orchard") { Zoom = 1.4f };

    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    public static readonly Sprite FarTrees = Sheet.Add(
        "far trees",
        DrawFarTrees,
        area: new(-Half - 2, 60, Half + 2, 530)
    );
    public static readonly Sprite Trees = Sheet.Add("trees", DrawTrees, area: new(-Half - 2, -160, Half + 2, 620));
    public static readonly Sprite Grass = Sheet.Add("grass", DrawGrass, area: new(-Half - 2, 440, Half + 2, 620));

    /// <summary>Their names are those that the juice knows.</summary>
    public static readonly Sprite[] Fruits =
    [
        Sheet.Add("Apple", DrawApple, lift: 7),
        Sheet.Add("Bananas", DrawBananas, lift: 7),
        Sheet.Add("Bleuberries", DrawBlueberries, lift: 7),
    ];

    public static readonly Sprite GlassBack = Sheet.Add("glass", c => c.Cut(Glass(0), Tone(Colour.Egg, .45f), 8));
    public static readonly Sprite GlassFront = Sheet.Add("rim and straw", DrawGlassFront);

    /// <summary>It is dyed, so it is of pale paper. Its pivot is its foot; the glass gives it its shape.</summary>
    public static readonly Sprite Juice = Sheet.Add(
        "juice",
        c => c.Cut(Craft.Box(-100, -230, 200, 230, 0), "#FFEBD2", 0, Dots(Colour.Sand, 5, 34, .5f))
    );
    public static readonly Sprite Foam = Sheet.Add("foam", c => c.Cut(Oval(0, 0, 100, 12), "#FFF4DF", 1));

    public static Vector2 BottomOfGlass { get; } = new(0, -1);

    public static float HeightOfGlass => 230 / Screen.PixelsPerUnit;

    static void DrawSky(SKCanvas c)
    {
        AreaParts.SkyPaper(c, Screen.Width, "#F6B48A", "#FDE3A8", end: 900);
        c.Fill(Oval(860, 560, 640, 360), "#FFF3CC", .6f, 110);
        c.LampGlow(Screen.Width, Screen.Height, .45f, .35f, .8f);
    }

    static void DrawFarTrees(SKCanvas c)
    {
        for (var i = 0; i < 9; i++)
        {
            var x = -Half + 110 + i * 213;
            c.Cut(Craft.Box(x - 11, 250, 22, 260, 4), "#C9976B", 3);
            c.Cut(Leafy(x, 210 + i % 2 * 34, 110, 92, 9, i + 2), i % 2 == 0 ? "#C5BC74" : "#B7B674", 5);
        }
        c.TornWide(Craft.Box(-Half - 80, 430, 2 * Half + 160, 400, 0), "#BDBB6E", 8, 7, Leaves("#CBC883", 70, .4f));
    }

    static void DrawTrees(SKCanvas c)
    {
        string[] fruits = [Colour.Coral, Colour.Marigold, "#5B6FC0"];
        for (var i = 0; i < 4; i++)
        {
            var x = -Half + 240 + i * 480;
            c.Cut(
                D($"M{x - 30} 600 Q{x - 14} 330 {x - 22} 160 H{x + 22} Q{x + 14} 330 {x + 34} 600Z"),
                Colour.Bark,
                7,
                Wood(Colour.Ink, 14, .2f, true)
            );
            c.Cut(Leafy(x, 70, 220, 150, 11, i + 4), "#7FA44F", 9, Leaves("#94B863", 60, .5f));
            c.Cut(Leafy(x - 60, 20, 130, 90, 9, i + 9), "#93B55C", 5);
            for (var j = 0; j < 5; j++)
                c.Cut(Oval(x - 140 + j * 70, 70 + 60 * MathF.Sin(j * 2.3f + i), 21), fruits[i % 3], 4);
        }
        c.TornWide(Craft.Box(-Half - 80, 500, 2 * Half + 160, 300, 0), "#8FAE55", 9, 7, Leaves("#A3C06B", 60, .5f));
    }

    static void DrawGrass(SKCanvas c)
    {
        for (var i = 0; i < 10; i++)
            Props.Grass(c, -Half + 96 + i * 192, 610, 1.1f + i % 3 * .2f, "#44623C");
    }

    static void DrawApple(SKCanvas c)
    {
        c.Cut(Strip(D("M4 -56 Q4 -84 20 -98"), 10), Colour.Bark, 3);
        c.Cut(D("M14 -76 Q50 -112 82 -84 Q52 -56 14 -76Z"), Colour.Leaf, 4);
        c.Cut(
            Blob(0, -54, 44, -68, 78, -34, 70, 26, 34, 68, 0, 58, -34, 68, -70, 26, -78, -34, -44, -68),
            Colour.Coral,
            8
        );
        c.Cut(Blob(-46, -44, -20, -50, -30, -10, -52, 14, -62, -14), Tone(Colour.Coral, .3f), 2);
        AreaParts.Face(c, 6, 0, 11, "open", "smile");
    }

    static void DrawBananas(SKCanvas c)
    {
        foreach (var (turn, tone) in new[] { (-26f, -.12f), (0f, .1f) })
            using (c.At(10, -40, rot: turn))
                c.Cut(
                    D("M-8 -30 L16 -30 Q34 40 -20 96 Q-56 124 -86 112 Q-92 96 -70 88 Q-10 56 -8 -30Z"),
                    Tone(Colour.Marigold, tone),
                    6
                );
        c.Cut(Craft.Box(-4, -86, 30, 30, 7), Colour.Bark, 4);
        AreaParts.Face(c, -8, 12, 9, "happy", "open");
    }

    static void DrawBlueberries(SKCanvas c)
    {
        c.Cut(D("M-8 -40 Q-64 -100 -92 -56 Q-60 -24 -8 -40Z"), Colour.Leaf, 4);
        foreach (var (x, y, tone) in new[] { (-40f, 22f, -.1f), (44f, 26f, .05f), (4f, -22f, .18f) })
        {
            c.Cut(Oval(x, y, 46), Tone("#5263B8", tone), 6);
            c.Cut(Craft.Star(x + 6, y - 30, 13), Tone("#3A4788", tone), 2);
        }
        AreaParts.Face(c, 4, -14, 9, "open", "smile");
    }

    static void DrawGlassFront(SKCanvas c)
    {
        using (c.At(-34, -180, rot: -14))
            c.Cut(Craft.Box(-9, -150, 18, 420, 8), Colour.Coral, 5, Stripes(Colour.Cream, 10, 24, 20));
        c.Cut(Minus(Glass(0), Glass(12)), Colour.Cream, 4);
        c.Cut(Craft.Box(-66, 122, 132, 20, 9), Colour.Cream, 5);
        using (c.At(70, -136, rot: 24))
        {
            c.Cut(Craft.Box(-3, -60, 6, 90, 2), Colour.Kraft, 2);
            c.Cut(
                D("M-66 -40 Q0 -108 66 -40 Q44 -52 22 -40 Q0 -52 -22 -40 Q-44 -52 -66 -40Z"),
                Colour.Teal,
                5,
                Stripes(Colour.Cream, 10, 32, 0, .6f)
            );
        }
        AreaParts.Face(c, -24, 56, 10, "happy", "smile");
    }

    static SKPath Glass(float inset) =>
        Poly(8, -100 + inset, -130, 100 - inset, -130, 70 - inset, 128 - inset, -70 + inset, 128 - inset);
}
