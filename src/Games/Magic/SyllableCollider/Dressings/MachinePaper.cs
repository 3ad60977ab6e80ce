using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.SyllableCollider;

/// <summary>What all machines have.</summary>
static class MachinePaper
{
    public const float LabelHeight = 100;

    /// <summary>A picture of the machine for words of one part, of two, and so on.</summary>
    public static Sprite[] ForEachLength(Sheet sheet, Action<SKCanvas, int> draw) =>
        [.. Enumerable.Range(1, Layout.MostParts).Select(parts => sheet.Add($"machine {parts}", c => draw(c, parts)))];

    public static Sprite AddLabel(Sheet sheet) =>
        sheet.Add(
            "label",
            c => c.Cut(Box(-70, -LabelHeight / 2, 140, LabelHeight, 24), Colour.Cream, 5),
            area: new SKRect(-70, -LabelHeight / 2, 70, LabelHeight / 2),
            borders: new Borders(40, 0, 40, 0)
        );

    /// <summary>As large as the widest window; its middle is the pivot.</summary>
    public static void DrawLit(SKCanvas c, string colour)
    {
        var window = Box(-252, -Layout.WindowHeight / 2, 504, Layout.WindowHeight, 12);
        c.Cut(window, colour, 0, Prints.Sunburst(0, 0, Colour.Marigold, 16, .22f));
    }
}
