using Corvanta.Look.Areas;
using Corvanta.Look.Worlds;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.LoadingScreens;

/// <summary>A green northern night, and the stars that do not stay up there.</summary>
static class StarScenery
{
    public static readonly Sheet Sheet = new("journey-stars");

    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    public static readonly Sprite Hill = Sheet.Add("hill", DrawHill, area: new(0, 640, Screen.Width, Screen.Height));
    public static readonly Sprite Front = Sheet.Add(
        "front",
        DrawFront,
        area: new(0, 1060, Screen.Width, Screen.Height)
    );

    public static readonly Sprite[] Stars =
    [
        .. new[] { (Colour.Marigold, "open"), (Colour.Rose, "happy"), ("#FFF0C8", "wide") }.Select(kind =>
            Sheet.Add($"star {kind.Item1}", c => DrawStar(c, kind.Item1, kind.Item2), lift: 6)
        ),
    ];

    static void DrawSky(SKCanvas c)
    {
        AreaParts.SkyPaper(c, Screen.Width, "#173F4C", "#5E9C8E", end: 1000);
        CanadaWorld.Aurora(c, -90, 420, 1180, 330, 0, 1);
        CanadaWorld.Aurora(c, 860, 520, 1180, 260, .4f, 4);
        for (var i = 0; i < 30; i++)
            c.Cut(Craft.Star(i * 263 % 1900 + 10, i * 173 % 560 + 24, 5 + i % 3 * 3), "#E9F2D8", 1);
        c.LampGlow(Screen.Width, Screen.Height, .5f, .3f, .5f);
    }

    static void DrawHill(SKCanvas c)
    {
        for (var i = 0; i < 9; i++)
            CanadaWorld.SnowyFir(c, 70 + i * 224, 960 + i % 2 * 24, .62f + i % 3 * .14f, "#2F6468");
        c.TornWide(
            Blob(-100, 960, 400, 930, 960, 970, 1500, 925, 2020, 960, 2020, 1400, -100, 1400),
            "#DCE8E2",
            10,
            8,
            Dots("#C6DAD6", 5, 60, .5f)
        );
    }

    static void DrawFront(SKCanvas c) =>
        c.TornWide(
            Blob(-100, 1160, 300, 1120, 700, 1150, 1200, 1180, 1700, 1110, 2020, 1150, 2020, 1400, -100, 1400),
            "#BFD5D6",
            10,
            8
        );

    static void DrawStar(SKCanvas c, string paper, string eyes)
    {
        c.Cut(Craft.Star(0, 0, 76, 5, .6f, -90, 16), paper, 6, Dots(Tone(paper, .3f), 3, 20, .6f));
        AreaParts.Face(c, 0, 2, 8.5f, eyes, "open");
    }
}
