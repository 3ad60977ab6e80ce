namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>A piece of scenery that is never quite still: it goes there and back, or round and round.</summary>
/// <param name="At">Where its pivot is.</param>
/// <param name="Seconds">One way, or once round.</param>
sealed record Mover(Sprite Picture, Vector2 At, float Seconds)
{
    public Vector2 Drift { get; init; }

    /// <summary>In degrees, to either side.</summary>
    public float Swing { get; init; }

    public float Stretch { get; init; } = 1;

    /// <summary>Like a wheel: 1 anticlockwise, -1 clockwise.</summary>
    public int Turns { get; init; }

    /// <summary>To a finger. What only drifts or stretches is light on the water or in the sky.</summary>
    public bool GivesWay => Turns != 0 || Swing != 0;

    public void Begin(SpriteRenderer thing)
    {
        if (Turns != 0)
            thing.TurnBy(360 * Turns, Seconds).Eased(Ease.Linear).Forever();
        if (Drift != default)
            Swaying(thing.MoveBy(Drift, Seconds));
        if (Stretch != 1)
            Swaying(thing.ScaleXTo(Stretch, Seconds));
        if (Swing == 0)
            return;
        thing.Object.LocalAngle = -Swing;
        Swaying(thing.TurnTo(Swing, Seconds));
    }

    static void Swaying(Tween tween) => tween.Eased(Ease.InOutSine).ThereAndBack().Forever();
}
