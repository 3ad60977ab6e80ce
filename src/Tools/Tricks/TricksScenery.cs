using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Letters = Corvanta.Look.Strokes.Letter;

namespace Corvanta.Tools;

/// <summary>The workbench of the <see cref="TricksShow"/>: a slate to write on, a window into the sky, and a shelf.</summary>
static class TricksScenery
{
    public static readonly Sheet Sheet = new("tricks-show");
    public static readonly Sprite Bench = Sheet.Add("bench", DrawBench, area: Sheet.WholeScreen);
    public static readonly Sprite Kite = Sheet.Add("kite", DrawKite, lift: 16);

    /// <summary>The way of the letter on the slate, in units around the slate's middle.</summary>
    public static readonly Vector2[] Letter = [.. Letters.All['e'].Pattern()[0].Select(ToSlate)];

    public static readonly Sprite Slate = Sheet.Add("slate", DrawSlate);

    static Vector2 ToSlate(Vector2 point) => (point - new Vector2(.5f)) * 4.2f;

    static void DrawBench(SKCanvas c)
    {
        Cut(c, Box(-20, -20, Screen.Width + 40, Screen.Height + 40, 0), Colour.Kraft, 0, Wood(Colour.Bark, 20, .4f));
        Hole(c, Box(1020, 50, 840, 760, 60), Colour.Ink, 12);
        Cut(c, Box(40, 1060, Screen.Width - 80, 90, 14), Colour.Bark, 12, Wood(Colour.Ink, 14, .2f));
    }

    static void DrawSlate(SKCanvas c)
    {
        Cut(c, Box(-450, -380, 900, 760, 40), Colour.Marigold, 12, Wood(Colour.Bark, 22, .15f));
        Cut(c, Box(-414, -344, 828, 688, 22), Colour.Pine, 4, Flecks(Colour.Egg, 60, 2));
        foreach (var dot in Letter.Where((_, i) => i % 2 == 0))
            Fill(c, Oval(dot.X * Screen.PixelsPerUnit, -dot.Y * Screen.PixelsPerUnit, 5), Tone(Colour.Pine, .35f));
    }

    static void DrawKite(SKCanvas c)
    {
        Cut(c, Poly(6, 0, -70, 48, -10, 0, 66, -48, -10), Colour.Coral, 0, Dots(Colour.Marigold, 5, 22));
        Cut(c, Poly(3, 0, -56, 34, -10, 0, -10), Colour.Rose, 2);
        Brad(c, 0, -10, 6);
    }
}
