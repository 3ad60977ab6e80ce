namespace Corvanta.Zadarid;

/// <summary>Crosses the stage again and again, and comes back where it came from.</summary>
public sealed class TourBoat : Component
{
    public float maxValue { get; init; } = 15;

    public float minValue { get; init; } = -15;

    /// <summary>Units a second; below 0 to the left.</summary>
    public float direction { get; init; } = 1;

    protected override void Update()
    {
        var x = Object.Position.X + direction * Clock.Delta;
        Object.MoveXTo(
            x <= minValue && direction < 0 ? maxValue
            : x >= maxValue && direction > 0 ? minValue
            : x
        );
    }
}
