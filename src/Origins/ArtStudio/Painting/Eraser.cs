/*
 * Erases by drawing circles in Clear mode, which leaves transparent pixels whatever the paint's
 * colour; a radius of 34 gives steps of about 5.7.
 */
using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>Takes paint away, down to the sketch.</summary>
public sealed class Eraser(float radius) : IPaint
{
    readonly SKPaint nothing = new() { BlendMode = SKBlendMode.Clear, IsAntialias = true };

    public float Step { get; } = radius / 6;
    public float Reach => radius + 1;

    public void Lay(SKCanvas canvas, in Dab dab) => canvas.DrawCircle(dab.Place.X, dab.Place.Y, radius, nothing);
}
