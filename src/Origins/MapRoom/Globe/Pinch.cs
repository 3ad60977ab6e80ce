namespace Corvanta.MapRoom;

/// <summary>Two fingers that part or close, or the wheel of a mouse: nearer, and back again.</summary>
sealed class Pinch : Component
{
    // So many times as far from each other as when the second finger came down.
    const float Parted = 1.35f;

    float start;
    Vector2 middle;

    /// <summary>Hears where on the screen it was.</summary>
    public event Action<Vector2>? Apart;

    public event Action? Together;

    protected override void Update()
    {
        if (Input.Wheel.Y != 0)
            Tell(isApart: Input.Wheel.Y > 0, Input.Position);
        var fingers = Input.Touches.Where(static touch => touch is { IsResting: false, Phase: not TouchPhase.Ended });
        if (fingers.ToList() is not [var one, var other])
        {
            start = 0;
            return;
        }
        var (distance, centre) = (Vector2.Distance(one.Position, other.Position), (one.Position + other.Position) / 2);
        if (start == 0)
            (start, middle) = (distance, centre);
        // Once it was told, the fingers have to be lifted first.
        else if (
            (distance > start * Parted || distance < start / Parted)
            // Two hands that turn the globe take their middle along.
            && Math.Abs(distance - start) > Vector2.Distance(centre, middle)
        )
        {
            Tell(distance > start, centre);
            start = float.NaN;
        }
    }

    void Tell(bool isApart, Vector2 at)
    {
        if (isApart)
            Guard.Raise(Apart, at, this);
        else
            Guard.Raise(Together, this);
    }
}
