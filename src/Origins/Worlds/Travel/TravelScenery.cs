using Corvanta.Look.Areas;
using Corvanta.Look.Screens;
using Corvanta.Look.Worlds;
using Corvanta.Look.Worlds.Travel;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Zadarid.Worlds;

/// <summary>High above the clouds, between two worlds.</summary>
static class TravelScenery
{
    /// <summary>A bank of clouds is so much wider than the screen, for drifting.</summary>
    public const float Spare = 600;

    const int WingBeats = 6;

    public static readonly Sheet Sheet = new("world-travel");

    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    public static readonly Sprite FarClouds = Sheet.Add(
        "far clouds",
        c => DrawBank(c, "#F4C9B4", "#F9DDC8", 0),
        area: Bank
    );
    public static readonly Sprite NearClouds = Sheet.Add(
        "near clouds",
        c => DrawBank(c, Colour.Cream, Colour.Sand, 130),
        area: Bank
    );
    public static readonly Sprite Zore = Sheet.Add("zore", c => HeadquartersPictures.Zore(c, 0, 0, 26), lift: 4);
    public static readonly Sprite Way = Sheet.Add("way", DrawWay);

    /// <summary>Its lower end is what it turns around.</summary>
    public static readonly Sprite Lever = Sheet.Add("lever", DrawLever, lift: 10);
    public static readonly Sprite LeverStand = Sheet.Add("lever stand", DrawLeverStand, lift: 10);

    /// <summary>Pellix in his box, one picture for each moment of a wing beat.</summary>
    public static readonly Sprite[] FlyingBox =
    [
        .. Enumerable
            .Range(0, WingBeats)
            .Select(beat =>
                Sheet.Add($"box {beat}", c => MapPictures.FlyingBox(c, 0, 0, 1.3f, Moment(beat)), lift: 14)
            ),
    ];

    public static readonly Sprite[] Birds =
    [
        .. new[] { Colour.Marigold, Colour.Egg, Colour.Rose }.Select(colour =>
            Sheet.Add($"bird {colour}", c => Folk.Bird(c, 0, 0, 1, colour, "fly"), lift: 8)
        ),
    ];

    static readonly Dictionary<string, Sprite> pins = WorldPlaces.All.ToDictionary(
        place => place.Scene,
        place => Sheet.Add($"pin {place.Scene}", c => WorldPlaces.Pin(c, 0, 0, 74, place.Scene), lift: 6)
    );

    static SKRect Bank => new(-Spare, 700, Screen.Width + Spare, Screen.Height + 80);

    public static Sprite Pin(string world) => pins[world];

    static float Moment(int beat) => MathF.Tau / 8 * beat / WingBeats;

    static void DrawSky(SKCanvas c)
    {
        AreaParts.SkyPaper(c, Screen.Width, "#7388CC", "#FFD6B4", end: 820);
        c.Fill(Oval(1500, 760, 700, 340), "#FFE9B0", .6f, 100);
        Props.Sun(c, 1560, 640, 130, 2000);
        foreach (var (x, y, size) in new[] { (260f, 330f, 1f), (1720f, 200f, 1.1f), (1180f, 150f, .7f) })
            Props.Cloud(c, x, y, size, -40, "#A9C6DC");
        c.LampGlow(Screen.Width, Screen.Height, .5f, .3f, .8f);
    }

    static void DrawBank(SKCanvas c, string paper, string dots, float lower)
    {
        var hills = new List<SKPath> { Box(-Spare - 80, 960 + lower, Screen.Width + 2 * Spare + 160, 400, 0) };
        for (var x = -Spare; x < Screen.Width + Spare + 400; x += 440)
            hills.Add(Oval(x, 930 + lower + 40 * MathF.Sin(x), 310 + 30 * MathF.Cos(x), 145));
        c.TornWide(Join([.. hills]), paper, 12, 8, Dots(dots, 7, 70, .5f));
    }

    static void DrawLever(SKCanvas c)
    {
        c.Cut(Box(-17, -250, 34, 270, 16), Colour.Sand, 8, Wood(Colour.Kraft, 7, .5f, true));
        c.Cut(Oval(0, -262, 62), Colour.Coral, 10);
        c.Fill(Oval(-18, -284, 18, 12), Colour.Cream, .7f);
    }

    static void DrawLeverStand(SKCanvas c)
    {
        c.Cut(Box(-30, 60, 60, 400, 6), Colour.Bark, 8, Wood(Colour.Ink, 9, .3f, true));
        c.Cut(Box(-164, -46, 328, 150, 40), Colour.Kraft, 11, Wood(Colour.Bark, 15, .4f));
        c.Cut(Box(-138, -24, 276, 106, 28), Colour.Teal, 4, Stripes(Tone(Colour.Teal, .2f), 10, 30, 45, .5f));
        foreach (var x in (int[])[-100, 100])
            c.Cut(Star(x, 30, 26), Colour.Cream, 3);
        c.Cut(Oval(0, 0, 40), Colour.Marigold, 6);
        c.Brad(0, 0, 9);
    }

    static void DrawWay(SKCanvas c)
    {
        c.Cut(Box(-480, -24, 960, 48, 24), Colour.Cream, 8);
        c.Hole(Box(-466, -11, 932, 22, 11), "#6A6FA0", 5);
    }
}
