using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>A picture that follows the finger, a little raised, and is pressed on where it is let go.</summary>
sealed class Sticking(SKImage image, float turn, BrushStroke.Layer lay, Action laid) : Stroke
{
    const float RaisedBy = 1.1f;

    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    Vector2 finger;

    public override void MoveTo(Vector2 place) => finger = place;

    public override void Rest() => Lay(finger, RaisedBy, isWet: true);

    public override void End(Vector2 place)
    {
        if (!Sketches.Contains(place))
            return;
        Lay(place, 1, isWet: false);
        laid();
    }

    void Lay(Vector2 at, float size, bool isWet)
    {
        var reach = 0.75f * size * Math.Max(image.Width, image.Height);
        lay(
            new SKRect(at.X - reach, at.Y - reach, at.X + reach, at.Y + reach),
            canvas =>
            {
                canvas.Translate(at.X, at.Y);
                canvas.RotateDegrees(turn);
                canvas.Scale(size);
                canvas.DrawImage(image, -image.Width / 2f, -image.Height / 2f, smooth);
            },
            isWet
        );
    }
}
