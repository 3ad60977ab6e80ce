using Corvanta.Look.Areas;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.LoadingScreens;

/// <summary>A deep blue night above a sleeping meadow.</summary>
static class NightScenery
{
    public static readonly Sheet Sheet = new("journey-night");

    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    public static readonly Sprite Meadow = Sheet.Add(
        "meadow",
        DrawMeadow,
        area: new(0, 960, Screen.Width, Screen.Height)
    );
    public static readonly Sprite Asleep = Sheet.Add("asleep", c => DrawStar(c, "#8C86BC", "shut", "sleep"), lift: 6);
    public static readonly Sprite Awake = Sheet.Add("awake", DrawAwake, lift: 6);

    public static readonly Sprite[] Lights =
    [
        .. new[] { Colour.Marigold, Colour.Rose, Colour.Egg, "#FFF0C8", Colour.Lilac }.Select(paper =>
            Sheet.Add($"light {paper}", c => DrawLight(c, paper))
        ),
    ];

    /// <summary>Where the stars sleep.</summary>
    public static Vector2[] Beds { get; } =
    [new(-5.6f, 2.6f), new(-2.7f, 0.6f), new(0.4f, 3), new(3, -0.2f), new(5.8f, 2.2f)];

    static void DrawSky(SKCanvas c)
    {
        AreaParts.SkyPaper(c, Screen.Width, "#232C5E", "#5B5C9C", end: 1100);
        c.Fill(Oval(960, 1000, 900, 300), "#8C7FB8", .5f, 120);
        for (var i = 0; i < 46; i++)
            c.Cut(
                Craft.Star(i * 197 % 1900 + 10, i * 331 % 860 + 30, 5 + i % 4 * 2.5f),
                i % 3 == 0 ? "#FFF0C8" : "#A7A4D4",
                1
            );
        c.LampGlow(Screen.Width, Screen.Height, .4f, .4f, .5f);
    }

    static void DrawMeadow(SKCanvas c)
    {
        c.TornWide(
            Blob(-100, 1080, 300, 1040, 800, 1090, 1400, 1030, 2020, 1080, 2020, 1400, -100, 1400),
            "#2F4A5E",
            10,
            8,
            Leaves("#3D5C6C", 70, .5f)
        );
        for (var i = 0; i < 9; i++)
            Props.Grass(c, 80 + i * 220, 1210, 1 + i % 3 * .25f, "#1F3448");
    }

    static void DrawLight(SKCanvas c, string paper)
    {
        c.Fill(Oval(0, 0, 44), paper, .3f, 12);
        c.Cut(Oval(0, 0, 19), paper, 2);
        c.Fill(Oval(-5, -5, 8), Colour.Cream, .8f);
    }

    static void DrawAwake(SKCanvas c)
    {
        c.Fill(Oval(0, 0, 130), "#FFE59A", .45f, 30);
        DrawStar(c, Colour.Marigold, "happy", "open");
    }

    static void DrawStar(SKCanvas c, string paper, string eyes, string mouth)
    {
        c.Cut(Craft.Star(0, 0, 92, 5, .62f, -90, 22), paper, 7, Dots(Tone(paper, .25f), 4, 26, .6f));
        AreaParts.Face(c, 0, 4, 10, eyes, mouth);
        c.Cut(
            D("M-44 -46 Q-20 -110 40 -108 Q84 -100 84 -56 Q62 -80 44 -66 L40 -44 Q0 -30 -44 -46Z"),
            Colour.Teal,
            4,
            Stripes(Colour.Egg, 8, 24)
        );
        c.Cut(Oval(84, -52, 13), Colour.Cream, 3);
    }
}
