using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>The beads in their bowls.</summary>
static class BeadTools
{
    /// <summary>By the numbers of the studio's beads.</summary>
    public static readonly string[] Shapes = ["Round", "Box", "Diamond"];

    public static void DrawShape(SKCanvas c, string shape)
    {
        var number = Array.IndexOf(Shapes, shape);
        ArtWorks.Bead(c, -30, 18, 40, Colour.Coral, number, 5);
        ArtWorks.Bead(c, 34, -16, 46, Colour.Marigold, number, 6);
    }
}
