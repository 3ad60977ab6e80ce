using Corvanta.Look.Areas;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.LoadingScreens;

/// <summary>A morning above green hills, and a flock of clouds.</summary>
static class CloudScenery
{
    /// <summary>Of the rows that pass by, in units.</summary>
    public const float Length = 16;

    const float Half = Length / 2 * Screen.PixelsPerUnit;

    public static readonly Sheet Sheet = new("journey-clouds");

    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    public static readonly Sprite Hills = Sheet.Add("hills", DrawHills, area: new(-Half - 2, 150, Half + 2, 490));
    public static readonly Sprite FarBank = Sheet.Add(
        "far bank",
        c => DrawBank(c, 460, "#F9DCC6", "#FCE9D8"),
        area: new(-Half - 2, 260, Half + 2, 620)
    );
    public static readonly Sprite NearBank = Sheet.Add(
        "near bank",
        c => DrawBank(c, 610, Colour.Cream, Colour.Sand),
        area: new(-Half - 2, 410, Half + 2, 620)
    );

    static readonly (string Wool, string Face)[] flock =
    [
        (Colour.Cream, "#6B5A80"),
        ("#F6D5C8", "#7A4F63"),
        ("#D8E6EC", "#4E5F86"),
    ];

    /// <summary>Clouds, and in the same order the sheep that they are.</summary>
    public static readonly Sprite[] Asleep =
    [
        .. flock.Select(kind => Sheet.Add($"cloud {kind.Wool}", c => DrawCloud(c, kind.Wool), lift: 9)),
    ];

    public static readonly Sprite[] Awake =
    [
        .. flock.Select(kind => Sheet.Add($"sheep {kind.Wool}", c => DrawSheep(c, kind.Wool, kind.Face), lift: 9)),
    ];

    static void DrawSky(SKCanvas c)
    {
        AreaParts.SkyPaper(c, Screen.Width, "#79B4D6", "#FDE6C4", end: 1000);
        c.Fill(Oval(1180, 620, 560, 330), "#FFF3CC", .6f, 90);
        Props.Sun(c, 1180, 600, 150, 2000);
        c.LampGlow(Screen.Width, Screen.Height, .55f, .4f, .8f);
    }

    static void DrawHills(SKCanvas c)
    {
        Hill("#A9CDBD", 290, 80, 2, "#BBDACB");
        Hill("#8FBF96", 370, 60, 3, "#A3CCA6");

        void Hill(string paper, float height, float swing, int waves, string leaves)
        {
            var ridge = new List<float>();
            for (var x = -Half - 120; x <= Half + 120; x += 120)
                ridge.AddRange([x, height + swing * MathF.Cos(waves * MathF.PI * (x + Half) / (2 * Half))]);
            c.TornWide(Blob([.. ridge, Half + 160, 900, -Half - 160, 900]), paper, 8, 7, Leaves(leaves, 70, .5f));
        }
    }

    // A whole number of puffs, so that the mirrored bank goes on where this one ends.
    static void DrawBank(SKCanvas c, float height, string paper, string dots)
    {
        var puffs = new List<SKPath> { Craft.Box(-Half - 60, height, 2 * Half + 120, 300, 0) };
        for (var i = 0; i <= 6; i++)
            puffs.Add(Oval(-Half + i * Half / 3, height + 18 * (i % 3 - 1), 210 + 26 * (i % 2), 110 + 24 * (i % 3)));
        c.TornWide(Join([.. puffs]), paper, 12, 8, Dots(dots, 7, 64, .6f));
    }

    static void DrawCloud(SKCanvas c, string wool)
    {
        DrawWool(c, wool);
        AreaParts.Face(c, 22, 4, 13, "shut", "sleep");
    }

    static void DrawSheep(SKCanvas c, string wool, string face)
    {
        foreach (var (x, lean) in new[] { (-62f, 24f), (-26f, 8f), (28f, -8f), (62f, -26f) })
            using (c.At(x, 44, rot: lean))
                c.Cut(Craft.Box(-11, 0, 22, 58, 9), face, 4);
        DrawWool(c, wool);
        foreach (var side in new[] { -1, 1 })
            using (c.At(60 + side * 44, -34, rot: side * 62))
                c.Cut(Oval(0, 0, 12, 30), Tone(face, .12f), 4);
        c.Cut(Blob(60, -76, 104, -52, 98, 4, 60, 26, 22, 4, 16, -52), face, 6);
        c.Cut(Leafy(60, -72, 42, 24, 7, 3), wool, 4);
        AreaParts.Face(c, 60, -24, 13, "happy", "open");
    }

    static void DrawWool(SKCanvas c, string wool)
    {
        c.Cut(Leafy(0, 0, 118, 66, 9, 5, .12f), wool, 8, Dots(Tone(wool, -.1f), 5, 30, .5f));
        c.Cut(Leafy(-34, 20, 72, 36, 7, 8, .12f), Tone(wool, .35f), 4);
    }
}
