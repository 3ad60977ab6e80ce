/*
 * Lets a picture float after the finger and paints it only at the end. MoveTo moves just the
 * lifted piece; End removes it, then Press hands the image to lay, and laid runs last. If the
 * finger lets go outside the sketch, nothing is painted and laid is not called.
 */
using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>A piece that follows the finger, and is pressed on where it is let go.</summary>
sealed class Sticking(PaintLayer page, SKImage image, float turn, BrushStroke.Layer lay, Action laid) : Stroke
{
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    readonly Lifted piece = Lifted.From(page, image, turn);

    public override void MoveTo(Vector2 place) => piece.MoveTo(page, place);

    public override void End(Vector2 place)
    {
        piece.Object.Destroy();
        if (!Sketches.Contains(place))
            return;
        Press(image, turn, place, lay);
        laid();
    }

    public static void Press(SKImage image, float turn, Vector2 at, BrushStroke.Layer lay)
    {
        // A square turned by 45 degrees reaches 0.71 of its side from the middle, so 0.75 covers
        // any turn: 120 pixels for an image of 160.
        var reach = 0.75f * Math.Max(image.Width, image.Height);
        lay(
            new SKRect(at.X - reach, at.Y - reach, at.X + reach, at.Y + reach),
            canvas =>
            {
                canvas.Translate(at.X, at.Y);
                canvas.RotateDegrees(turn);
                canvas.DrawImage(image, -image.Width / 2f, -image.Height / 2f, smooth);
            }
        );
    }
}
