using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>The pretend child's finger made visible: a translucent disc that tightens when it presses.</summary>
sealed class Fingertip(Hand hand) : Renderer
{
    const int Pixels = 96;
    const float RadiusLifted = 44;
    const float RadiusPressed = 28;

    static readonly Texture disc = Texture.Drawn(Pixels, Pixels, DrawDisc, "fingertip");

    float pressure;

    public override Box LocalBounds => new Box().Grown(float.Lerp(RadiusLifted, RadiusPressed, pressure));

    public static void Show(Hand hand, StageObject seat)
    {
        var glass = seat.Put("Glass", new Glass { SortingLayer = new SortingLayer("Fingertip", int.MaxValue) });
        glass.Object.Put("Fingertip", new Fingertip(hand) { IsLit = false }, hand.Position);
    }

    // Before the hand's next move, which the scene hears of only in the next frame.
    protected override void Update()
    {
        pressure = float.Lerp(pressure, hand.IsDown ? 1 : 0, 0.5f);
        Object.LocalPosition = new Vector3(hand.Position, 0);
    }

    protected internal override void Draw(Batch batch) =>
        batch.Quad(
            disc,
            SKRect.Create(Pixels, Pixels),
            LocalBounds,
            Object.LocalToPlane,
            Colour with
            {
                A = float.Lerp(0.6f, 1, pressure),
            }
        );

    // Light within and dark around, so that it shows on any paper.
    static void DrawDisc(SKCanvas canvas)
    {
        const float centre = Pixels / 2f;
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(170) };
        canvas.DrawCircle(centre, centre, centre - 5, paint);
        (paint.Color, paint.IsStroke, paint.StrokeWidth) = (new SKColor(60, 35, 70, 220), true, 6);
        canvas.DrawCircle(centre, centre, centre - 5, paint);
    }

    sealed class Glass : SortingGroup
    {
        public override bool IsOnScreen => true;
    }
}
