using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>Light that falls on a part of a picture for a moment: here it can be painted.</summary>
/// <param name="shine">Draws it in the picture's pixels.</param>
public sealed class Glow(Action<SKCanvas> shine) : Component
{
    const int Order = 2;
    const int Pulses = 2;
    const float Brightest = 0.8f;
    const float Dimmest = 0.25f;
    const float PulseSeconds = 0.45f;

    // Light has no sharp edge, so a quarter of the pixels will do.
    const float Size = 0.25f;

    readonly Texture light = Texture.Drawn(
        (int)(Sketches.Side * Size),
        (int)(Sketches.Side * Size),
        canvas =>
        {
            canvas.Scale(Size);
            shine(canvas);
        },
        "glow"
    );

    /// <summary>Light in one colour, with a rim.</summary>
    public static void Shine(SKCanvas canvas, SKPath part, string colour)
    {
        using var inside = new SKPaint { Color = Craft.Rgb(colour).WithAlpha(170), IsAntialias = true };
        using var rim = new SKPaint
        {
            Color = Craft.Rgb(Colour.Cream),
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 12,
        };
        canvas.DrawPath(part, inside);
        canvas.DrawPath(part, rim);
    }

    protected override void OnCreated() => StartRoutine(Pulse());

    protected override void OnDestroyed() => light.Dispose();

    Story Pulse()
    {
        var picture = new SpriteRenderer(Sprite.Of(light, pixelsPerUnit: Screen.PixelsPerUnit * Size))
        {
            Order = Order,
            Colour = Rgba.White with { A = 0 },
        };
        Object.Add(picture);
        for (var pulse = 0; pulse < Pulses; pulse++)
        {
            yield return picture.FadeTo(Brightest, PulseSeconds).Eased(Ease.OutSine);
            yield return picture.FadeTo(pulse + 1 < Pulses ? Dimmest : 0, PulseSeconds).Eased(Ease.InSine);
        }
        Object.Destroy();
    }
}
