using SkiaSharp;

namespace Corvanta.Stage.Tests;

/// <summary>Draws straight on the canvas, as text does, within four units of its object.</summary>
sealed class Scribble(Action<SKCanvas> draw) : Renderer, ICanvasDrawing
{
    public override Box LocalBounds => Box.Around(Vector2.Zero, new Vector2(8));

    /// <summary>A red bar, eight units wide and two high.</summary>
    public static Scribble Bar() =>
        new(canvas =>
        {
            using var paint = new SKPaint { Color = SKColors.Red };
            canvas.DrawRect(-4, -1, 8, 2, paint);
        });

    public void Draw(SKCanvas canvas, Rgba tint) => draw(canvas);

    protected internal override void Draw(Batch batch) => batch.Canvas(this, LocalBounds, Object.LocalToPlane, Colour);
}
