namespace Corvanta.Kit;

/// <summary>
/// Small hands tap ten times where once would do. All of that is one deed, until the child has paused, taps something else, or
/// has carried it.
/// </summary>
sealed class Burst
{
    // Who taps again sooner has not waited for what comes of it.
    const double Pause = 1;

    // No hand comes down twice at the same place.
    const float Spread = 80;

    Vector2 place;
    double lastTouch = double.NegativeInfinity;
    bool isDrag;

    public Burst() => Theatre.Current.On(FrameStage.Input, Watch);

    /// <summary>So many have begun by now.</summary>
    public int Number { get; private set; }

    public bool IsOver => Clock.Time - lastTouch >= Pause;

    /// <summary>When the last press of it has begun.</summary>
    public double PressedAt { get; private set; }

    void Watch()
    {
        isDrag |= Input.IsDragging;
        if (Input.PressBegan)
        {
            if (IsOver || isDrag || Vector2.Distance(Input.Position, place) > Spread)
                Number++;
            (place, isDrag, PressedAt) = (Input.Position, false, Clock.Time);
        }
        if (Input.IsPressed)
            lastTouch = Clock.Time;
    }
}
