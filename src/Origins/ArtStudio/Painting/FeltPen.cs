/*
 * Sets circles so close that they merge into a line: a width of 25 gives steps of 2.5, and thin
 * pens stop at 1.5.
 */
using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>A fat pen: even and bold.</summary>
public sealed class FeltPen(string colour, float width) : IPaint
{
    readonly SKPaint ink = new() { Color = Craft.Rgb(colour), IsAntialias = true };

    public float Step { get; } = MathF.Max(1.5f, width / 10);
    public float Reach => width / 2 + 1;

    public void Lay(SKCanvas canvas, in Dab dab) => canvas.DrawCircle(dab.Place.X, dab.Place.Y, width / 2, ink);
}
