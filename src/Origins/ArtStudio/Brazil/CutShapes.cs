/*
 * Names the seven shapes and gives their outlines around the origin, from which tray, stamps and
 * dashed gaps are drawn, so a change here reaches all three.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>The shapes on the tray, around their middles.</summary>
static class CutShapes
{
    public static IReadOnlyList<string> Names { get; } =
    ["Circle", "Triangle", "Half", "Square", "Fan", "Kite", "Strip"];

    /// <summary>
    /// Strip has no case of its own: a misspelt name comes out as a strip too and raises no error.
    /// </summary>
    public static SKPath Outline(string name) =>
        name switch
        {
            "Circle" => Oval(0, 0, 78),
            "Triangle" => Poly(5, -92, 72, 0, -88, 92, 72),
            "Half" => D("M-92 46 A92 92 0 0 1 92 46Z"),
            "Square" => Box(-74, -74, 148, 148, 5),
            "Fan" => D("M-78 78 V-78 A156 156 0 0 1 78 78Z"),
            "Kite" => Poly(5, 0, -100, 66, 0, 0, 100, -66, 0),
            _ => Box(-104, -34, 208, 68, 5),
        };
}
