using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>Little things that line up along the finger's way, each the same as the last but one.</summary>
/// <param name="step">From one to the next, in pixels.</param>
/// <param name="sway">So far they stand off the line, to one side and the other.</param>
public sealed class Garland(float step, float sway, params SKImage[] links) : IPaint
{
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    public float Step => step;
    public float Reach { get; } = sway + links.Max(link => 0.75f * Math.Max(link.Width, link.Height));

    /// <summary>They look where the finger goes.</summary>
    public bool Turns { get; init; } = true;

    public void Lay(SKCanvas canvas, in Dab dab)
    {
        var link = links[dab.Number % links.Length];
        var side = dab.Number % 2 == 0 ? 1 : -1;
        var at = dab.Place + dab.Side * (sway * side);
        canvas.Save();
        canvas.Translate(at.X, at.Y);
        if (Turns)
            canvas.RotateRadians(MathF.Atan2(dab.Heading.Y, dab.Heading.X) + MathF.PI / 2);
        if (side < 0)
            canvas.Scale(-1, 1);
        canvas.DrawImage(link, -link.Width / 2f, -link.Height / 2f, smooth);
        canvas.Restore();
    }

    /// <summary>Draws a link around its middle, reaching so far from it.</summary>
    public static SKImage Link(float radius, Action<SKCanvas> draw)
    {
        var side = (int)(2 * radius);
        using var surface = SKSurface.Create(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Translate(radius, radius);
        draw(surface.Canvas);
        return surface.Snapshot();
    }
}
