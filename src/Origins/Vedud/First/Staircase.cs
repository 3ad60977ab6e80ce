using Corvanta.Origin.VedudRedo;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.HearMeVedud;

/// <summary>Six coloured steps under a mint sky, and a spring at their end. Drawings count pixels from the upper left.</summary>
static class Staircase
{
    static readonly string[] colours =
    [
        Colour.Coral,
        Colour.Marigold,
        Colour.Leaf,
        Colour.Teal,
        Colour.Lilac,
        Colour.Rose,
    ];

    public static readonly Sheet Sheet = new("vedud staircase");
    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    public static readonly Sprite Meadow = Sheet.Add("meadow", DrawMeadow, area: new SKRect(0, 1000, 1920, 1200));
    public static readonly Sprite Spring = Sheet.Add("spring", DrawSpring, lift: 5);
    public static readonly IReadOnlyList<Sprite> Steps =
    [
        .. colours.Select(colour => Sheet.Add($"step {colour}", c => DrawStep(c, colour), lift: 11)),
    ];
    public static readonly IReadOnlyList<Sprite> Lit =
    [
        .. colours.Select(colour => Sheet.Add($"lit {colour}", c => DrawStep(c, Tone(colour, .4f)), lift: 11)),
    ];

    public static readonly Sprite Reward = Sheet.Add("star", DrawStar, lift: 5);
    public static readonly Sprite Speaking = Sheet.Add("speaking", DrawNote, lift: 3);
    public static readonly Sprite Silence = Sheet.Add("silence", c => c.Cut(Oval(0, 0, 9), Colour.Cream, 2));

    public static readonly Vector2 Board = Screen.Spot(520, 330);

    /// <summary>Where he stands after so many steps. The last place is on the spring.</summary>
    public static Vector2 PlaceOf(int step) =>
        step == 0 ? Screen.Spot(300, 1090) : Screen.Spot(400 + 200 * step, 1125 - 100 * step);

    /// <summary>Where the star of a step hangs when it has been won.</summary>
    public static Vector2 InTheSky(int star) => Screen.Spot(900 + 130 * star, 96 + 14 * (star % 2));

    static void DrawSky(SKCanvas c)
    {
        Backdrop.Sky(c, "#BFE3D6", "#F3F3DC", 1200);
        foreach (var (x, y, size) in new[] { (1150f, 250f, .9f), (1520f, 160f, .7f), (930f, 620f, .6f) })
            Props.Cloud(c, x, y, size);
    }

    static void DrawMeadow(SKCanvas c) =>
        Backdrop.Hills(c, "#9CC58A", 13, 9, Leaves("#7FB072", 56, .5f), 1090, 1066, 1090, 1110, 1130, 1120, 1140);

    static void DrawStep(SKCanvas c, string colour)
    {
        c.Cut(Box(-112, 8, 224, 900, 12), Tone(colour, -.06f), 0, Stripes(Tone(colour, .2f), 14, 46, 90, .45f));
        c.Cut(Box(-122, -8, 244, 38, 14), Tone(colour, .3f), 6);
    }

    static void DrawSpring(SKCanvas c)
    {
        for (var coil = 0; coil < 4; coil++)
            c.Cut(Strip(D($"M-44 {-8 - coil * 20} Q0 {4 - coil * 20} 44 {-18 - coil * 20}"), 13), Colour.Plum, 3);
        c.Cut(Box(-70, -112, 140, 28, 11), Colour.Coral, 7, Dots(Colour.Cream, 4, 24, .8f));
    }

    static void DrawStar(SKCanvas c)
    {
        c.Cut(Star(0, 0, 52), Colour.Marigold, 0);
        c.Cut(Star(0, 0, 28), Tone(Colour.Marigold, .5f), 2);
    }

    static void DrawNote(SKCanvas c)
    {
        c.Cut(Strip(D("M14 10 L14 -40 Q34 -34 34 -14"), 8), Colour.Plum, 0);
        c.Cut(Oval(0, 12, 18, 13), Colour.Plum, 0);
    }
}
