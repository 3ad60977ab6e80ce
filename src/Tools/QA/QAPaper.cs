using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Tools;

/// <summary>A testers' desk: a sheet for choices on the left, and a page for what comes of them.</summary>
static class QAPaper
{
    public const float PageWidth = 850;

    public static Sheet Sheet { get; } = new("qa-desk");

    public static Sprite Desk { get; } = Sheet.Add("desk", DrawDesk, area: Sheet.WholeScreen);

    /// <summary>Where the page can be written on.</summary>
    public static Vector2 Page => Canvas.Spot(1440, 520);

    static void DrawDesk(SKCanvas c)
    {
        c.Cut(Box(-20, -20, Screen.Width + 40, Screen.Height + 40, 0), Colour.Kraft, 0, Wood(Colour.Bark, 20, .4f));
        c.Cut(Box(24, 24, 960, 1152, 22), Colour.Cream, 9);
        c.Cut(Box(1008, 34, 876, 970, 14), Colour.Sand, 6);
        c.Cut(Box(1000, 24, 876, 970, 14), Colour.Cream, 9);
        c.Brad(1024, 48, 8);
        c.Brad(1852, 48, 8);
    }
}
