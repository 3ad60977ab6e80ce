namespace Corvanta.Stage;

public enum TouchPhase
{
    Began,
    Moved,
    Stationary,
    Ended,
}

/// <summary>
/// One finger on the screen, or the pressed mouse, in virtual pixels. However short, it begins in one frame and ends
/// in a later one.
/// </summary>
public sealed class Touch
{
    // In virtual pixels: no hand lies quite still.
    const float Trembling = 30;

    // So far it may slide until it lies as it likes.
    const float Settling = 90;

    // In seconds: no tap takes a small hand longer.
    const float LongestTap = 1;

    readonly List<Vector2> path;
    float way;
    Vector2 restingPlace;
    double restingSince = Clock.UnscaledTime;

    internal Touch(int finger, Vector2 at)
    {
        Finger = finger;
        Start = Position = restingPlace = at;
        path = [at];
    }

    public int Finger { get; }

    public TouchPhase Phase { get; private set; }

    /// <summary>Where it came down.</summary>
    public Vector2 Start { get; }

    public Vector2 Position { get; private set; }

    /// <summary>How far it has moved in this frame.</summary>
    public Vector2 Delta => Position - path[0];

    /// <summary>From where it was in the last frame through every place since: a brush follows it without gaps.</summary>
    public IReadOnlyList<Vector2> Path => path;

    /// <summary>For so many seconds it has lain still.</summary>
    public float StillFor => (float)(Clock.UnscaledTime - restingSince);

    /// <summary>It lies on the screen as a hand does while the other one plays.</summary>
    public bool IsResting => StillFor > LongestTap;

    /// <summary>It has not gone further than a hand that settles down: whoever plays may have what it lies on.</summary>
    public bool HasOnlyRested => IsResting && !HasLeft;

    /// <summary>It has gone further than that.</summary>
    public bool HasLeft { get; private set; }

    /// <summary>It ended without being lifted, as when the window lost the focus.</summary>
    public bool WasInterrupted { get; private set; }

    internal void Rest()
    {
        Phase = TouchPhase.Stationary;
        path.Clear();
        path.Add(Position);
    }

    internal void MoveTo(Vector2 at)
    {
        if (at == Position)
            return;
        (Phase, Position) = (TouchPhase.Moved, at);
        path.Add(at);
        if (Vector2.Distance(at, restingPlace) is > Trembling and var stride)
            (way, restingPlace, restingSince) = (IsResting ? stride : way + stride, at, Clock.UnscaledTime);
        // Who draws an eye goes far, and stays where it is.
        HasLeft |= Math.Max(way, Vector2.Distance(at, Start)) > Settling;
    }

    internal void End(bool interrupted) => (Phase, WasInterrupted) = (TouchPhase.Ended, interrupted);
}
