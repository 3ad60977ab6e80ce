using Corvanta.Look.Areas;
using SkiaSharp;

namespace Corvanta.MissionArea;

/// <summary>The hands of a clock in the scenery. They tell the real time, and run round once when they are touched.</summary>
/// <param name="middle">In the piece's pixels, like the radius.</param>
public sealed class TowerClock(SKPoint middle, float radius) : Component, IPressed
{
    const float DrawnRadius = 58;
    const float InFront = 0.0025f;
    const float SecondsOfRun = 1.2f;

    SpriteRenderer piece = null!;
    SpriteRenderer longHand = null!;
    SpriteRenderer shortHand = null!;
    float run;

    void IPressed.OnPressed(Pointer pointer) => run = 1;

    protected override void OnCreated()
    {
        piece = Object.Need<SpriteRenderer>();
        (shortHand, longHand) = (PutHand(AreaFittings.ShortHand, 1), PutHand(AreaFittings.LongHand, 2));
    }

    protected override void LateUpdate()
    {
        run = MathF.Max(0, run - Clock.Delta / SecondsOfRun);
        // From minute to minute: what stands still is not painted anew.
        var hours = MathF.Floor((float)Clock.Now.TimeOfDay.TotalMinutes) / 60 + run;
        longHand.Object.LocalAngle = -360 * (hours % 1);
        shortHand.Object.LocalAngle = -30 * (hours % 12);
        (longHand.Order, shortHand.Order) = (piece.Order, piece.Order);
        (longHand.Colour, shortHand.Colour) = (piece.Colour, piece.Colour);
    }

    SpriteRenderer PutHand(Sprite picture, int sheet)
    {
        var hand = Object.Put(picture.Name, new SpriteRenderer(picture));
        hand.Object.LocalPosition = new Vector3(
            new Vector2(middle.X, -middle.Y) / Screen.PixelsPerUnit,
            -sheet * InFront
        );
        hand.Object.LocalScale = new(radius / DrawnRadius);
        return hand;
    }
}
