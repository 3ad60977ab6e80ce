using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>The meadow where the easels stand.</summary>
static class Park
{
    /// <summary>Of the paper on an easel, in pixels.</summary>
    public const float Side = 390;

    public static readonly Sheet Sheet = new("art park");
    public static readonly Sprite Meadow = Sheet.Add("meadow", DrawMeadow, area: Sheet.WholeScreen);

    /// <summary>Its feet are at its place.</summary>
    public static readonly Sprite Easel = Sheet.Add(
        "easel",
        c => StudioTools.Easel(c, 0, 0, 1, Side, Side, Colour.Cream, null)
    );

    /// <summary>For a picture as it hangs in the gallery.</summary>
    public static readonly Sprite Frame = Sheet.Add(
        "frame",
        c => StudioTools.Frame(c, 0, 0, Museum.Side, Museum.Side, Colour.Marigold, Colour.Cream, static () => { }),
        lift: 12
    );

    public static readonly Sprite Pencil = Sheet.Add("pencil", DrawPencil, lift: 8);
    public static readonly IReadOnlyList<Sprite> Cloths =
    [
        .. new[] { "#C98BA0", Colour.Teal, "#8E78B8" }.Select(colour =>
            Sheet.Add($"cloth {colour}", c => DrawCloth(c, colour), lift: 8)
        ),
    ];

    /// <summary>Of the paper, above the feet.</summary>
    public static Vector2 Middle => new(0, (140 + Side / 2) / Screen.PixelsPerUnit);

    static void DrawMeadow(SKCanvas c)
    {
        Backdrop.Sky(c, "#B7B4DC", "#F6E0D0", 700);
        Props.Sun(c, 660, 170, 56);
        Props.Cloud(c, 1010, 190, .8f);
        Props.Cloud(c, 330, 250, .6f);
        c.Torn(Backdrop.HillShape(200, 460, 700, 380, 1200, 470, 1700, 390), "#C9C3DE", 8, 8);
        foreach (
            var (x, s, k) in new[] { (300f, .8f, 0), (820f, .7f, 2), (900f, .5f, 2), (1520f, .7f, 0), (1870f, .8f, 2) }
        )
            Props.Tree(c, x, 540, s, "#A9B98E", k, "#A98B8B");
        var far = Backdrop.HillShape(200, 580, 700, 540, 1200, 600, 1700, 550);
        c.Torn(far, "#A9BE8C", 9, 8, Leaves("#8FA872", 60, .5f));
        var near = Backdrop.HillShape(200, 850, 700, 880, 1200, 830, 1700, 870);
        c.Torn(near, "#86A56C", 11, 9, Leaves("#6E8F58", 60, .5f));
        Backdrop.LeafCorners(c, "#2F4450", "#3A2F55", "bl br", .7f);
        c.LampGlow(Screen.Width, Screen.Height, .34f, .14f);
    }

    // It hangs from above the paper, whose middle is its place.
    static void DrawCloth(SKCanvas c, string colour)
    {
        const float Half = Side / 2;
        c.Cut(
            D(
                $"M{-Half - 20} {-Half - 24} Q0 {-Half - 46} {Half + 20} {-Half - 24} L{Half + 34} {Half - 10} Q{Half * .72f} {Half + 30} {Half * .48f} {Half - 6} Q{Half * .2f} {Half + 28} 0 {Half - 6} Q{-Half * .28f} {Half + 32} {-Half * .52f} {Half - 6} Q{-Half * .8f} {Half + 28} {-Half - 32} {Half - 12}Z"
            ),
            colour,
            0,
            Dots(Tone(colour, .35f), 5, 34, .6f)
        );
        for (var k = -1; k <= 1; k++)
            c.Ink(
                D($"M{k * Half * .5f} {-Half + 20} Q{k * Half * .56f + 8} 0 {k * Half * .6f} {Half - 20}"),
                Tone(colour, -.3f),
                5,
                .35f
            );
        c.Cut(Oval(0, 0, 66), Colour.Cream, 6);
        c.Cut(Oval(0, 0, 56), Tone(colour, -.2f), 2);
        Signs.Lock(c);
    }

    static void DrawPencil(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 56), Colour.Marigold, 0);
        using var _ = c.At(0, 0, .84f);
        Signs.Pencil(c);
    }
}
