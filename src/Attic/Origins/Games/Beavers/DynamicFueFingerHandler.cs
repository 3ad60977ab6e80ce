/*
 * Guides a child with a pointing hand, in two ways. DynamicFueFingerHandler gets a target and a
 * speed from ShowFUE; from then on Update moves the hand one step a frame and adds each place to
 * the line, until the hand is near and the whole object goes. DamBeaverFueHandHandler only turns
 * toward its target in each frame, until DestroyFueHand.
 */
using Corvanta.Look.Cast;

namespace Corvanta.Games.Animals.Beavers;

/// <summary>A hand that slides from its object to a place, draws a line behind it, and is gone.</summary>
sealed class DynamicFueFingerHandler : Component
{
    const float Near = 0.2f;
    const float Lingering = 0.2f;

    readonly PaperLine line = new(0.08f);
    readonly Actor hand = new(PointingHand.Pole) { HasShadow = false };

    public StageObject? obj1 { get; set; }

    /// <summary>In each frame.</summary>
    public float handMovementSpeed { get; set; } = 0.5f;

    public bool startFueHandMovement { get; set; }

    /// <summary>To a place, in front of what has this order.</summary>
    public void ShowFUE(float x, float y, float z, float speed, int sortingOrder)
    {
        obj1 = new StageObject("TempTargetFUE") { Position = new Vector3(x, y, z) };
        (handMovementSpeed, startFueHandMovement) = (speed, true);
        hand.Order = line.Order = sortingOrder;
    }

    public void DestroyHand() => Object.Destroy();

    protected override void OnCreated()
    {
        Object.Put("Line", line);
        Object.Put("FueHand", hand).Play("still");
    }

    protected override void Update()
    {
        // If the target is destroyed on the way, the hand stays where it is.
        if (!startFueHandMovement || obj1 is not { IsDestroyed: false } target)
            return;
        var (from, to) = (hand.Object.Position.AsVector2(), target.Position.AsVector2());
        var left = Vector2.Distance(from, to);
        if (left <= Near)
        {
            startFueHandMovement = false;
            Object.DestroyAfter(Lingering);
            return;
        }
        // The speed is a distance, so it is divided by what is left to give Lerp its share: 0.5
        // with 2 left is a quarter of the way. With 0.3 left the share would be 1.67, and Min
        // keeps the hand from passing the target.
        hand.Object.Position = new Vector3(
            Vector2.Lerp(from, to, Math.Min(1, handMovementSpeed / left)),
            hand.Object.Position.Z
        );
        line.Add(hand.Object.LocalPosition.AsVector2());
    }
}

/// <summary>A hand that goes on pointing at something.</summary>
sealed class DamBeaverFueHandHandler(StageObject targetObj) : Component
{
    const float Upright = 90;

    public void DestroyFueHand() => Object.Destroy();

    protected override void Update() =>
        Object.LocalAngle = Angles.Of((targetObj.Position - Object.Position).AsVector2()) - Upright;
}
