using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>A soft brush full of ink: broad where it dwells, thin where it flies, and the paper shines through.</summary>
public sealed class Ink(string colour) : IPaint
{
    const float Broad = 25;
    const float Thin = 8;
    const float FlyingPace = 70;

    readonly SKPaint wet = new() { Color = Craft.Rgb(colour), IsAntialias = true };
    readonly SKPaint deep = new() { Color = Craft.Faint(Craft.Tone(colour, -0.3f), 0.22f), IsAntialias = true };

    public float Step => 3.5f;
    public float Reach => Broad + 3;

    public void Lay(SKCanvas canvas, in Dab dab)
    {
        var start = Math.Min(1, 0.45f + dab.Number * 0.05f);
        var radius = float.Lerp(Broad, Thin, Math.Clamp(dab.Pace / FlyingPace, 0, 1)) * start;
        canvas.DrawCircle(dab.Place.X, dab.Place.Y, radius, wet);
        // Ink gathers on one side of the hairs.
        var side = dab.Side * (radius * 0.62f);
        canvas.DrawCircle(dab.Place.X + side.X, dab.Place.Y + side.Y, radius * 0.26f, deep);
    }
}
