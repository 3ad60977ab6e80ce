namespace Corvanta.Stage;

/// <summary>
/// Small hands tap ten times where once would do. All of that is one deed, until the child has paused, taps something else, or
/// has carried it.
/// </summary>
public sealed class Burst
{
    // Who taps again sooner has not waited for what comes of it.
    const double Pause = 1;

    // Sooner, nobody has even seen it.
    const double Blink = 0.3;

    // No hand comes down twice at the same place, or lifts where it came down.
    const float Spread = 80;

    // Who still goes on then has seen what has taken its place.
    const double Seeing = 4;

    Vector2 place;
    double lastTouch = double.NegativeInfinity;
    double lastFirst;
    bool isDrag;
    int spent;
    double spentAt;

    /// <summary>So many have begun by now.</summary>
    public int Number { get; private set; }

    public bool IsOver => Clock.UnscaledTime - lastTouch >= Pause;

    /// <summary>What they were meant for has come about. Who goes on with them does not mean what has taken its place.</summary>
    public bool IsSpent => Number == spent && !IsOver && Clock.UnscaledTime - spentAt < Seeing;

    /// <summary>
    /// The last press belongs to the one before it: by now there may be another question, or another button. Who taps on and on
    /// has seen what came of the first one after a second, and means the next.
    /// </summary>
    public bool IsSecond { get; private set; }

    public void Spend() => (spent, spentAt) = (Number, Clock.UnscaledTime);

    internal void Watch()
    {
        var now = Clock.UnscaledTime;
        if (Input.PressBegan)
        {
            var isNew = IsOver || isDrag || Vector2.Distance(Input.Position, place) > Spread;
            Number += isNew ? 1 : 0;
            IsSecond = !isNew && now - lastTouch < Blink && now - lastFirst < Pause;
            lastFirst = IsSecond ? lastFirst : now;
            (place, isDrag) = (Input.Position, false);
        }
        isDrag |= Input.IsDragging && Vector2.Distance(Input.Position, place) > Spread;
        if (Input.IsPressed)
            lastTouch = now;
    }
}
