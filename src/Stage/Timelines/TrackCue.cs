namespace Corvanta.Stage;

/// <summary>
/// A stretch of a track. A new kind derives from this and overrides the hooks it needs, which stand here in the
/// order in which they come. Each player gets a shallow copy: what changes in play belongs in plain fields.
/// </summary>
public abstract class TrackCue(float start) : IOwnState
{
    float? length;
    string? name;
    Phase phase;
    bool isHeld;

    enum Phase
    {
        Ahead,
        Running,
        Past,
    }

    public string Name
    {
        get => name ?? NaturalName;
        init => name = value;
    }

    public float Start { get; set; } = start;

    /// <summary>Until it is set, that of what it plays.</summary>
    public float Length
    {
        get => length ?? NaturalLength;
        set => length = Math.Max(0, value);
    }

    public float End => Start + Length;

    protected virtual string NaturalName => GetType().Name;

    protected virtual float NaturalLength => 0;

    protected internal Track Track { get; internal set; } = null!;

    /// <inheritdoc cref="Component.CheckWiring"/>
    protected internal virtual IEnumerable<string> CheckWiring() => [];

    /// <summary>Its track begins to play, wherever in time.</summary>
    protected internal virtual void OnTrackStarted() { }

    /// <summary>Time was set to somewhere after it, so it is not played.</summary>
    protected virtual void OnSkipped() { }

    /// <summary>Once in each pass, even if it is shorter than a frame; so many seconds into it if time was set there.</summary>
    protected virtual void OnEntered(float time) { }

    /// <summary>In every frame, with the seconds since its start; the last time with its whole length.</summary>
    protected virtual void Show(float time) { }

    /// <summary>The timeline has come to a stand within it, by a pause or a speed of 0, or moves again.</summary>
    protected virtual void OnHeld(bool held) { }

    /// <summary>After each entering. It is cut short by a stop, a jump in time, muting, or another binding.</summary>
    protected virtual void OnLeft(bool ranToEnd) { }

    protected internal virtual void OnTrackStopped() { }

    internal TrackCue CopyFor(Track track)
    {
        var copy = (TrackCue)MemberwiseClone();
        copy.Track = track;
        return copy;
    }

    /// <summary>Gets ready to play from a moment. One of no length on that very moment still comes, if it is new.</summary>
    internal void Wind(double time, bool isNewMoment)
    {
        CutShort();
        var isDueNow = isNewMoment && Length == 0 && Clock.HasCome(time, Start);
        phase = Clock.HasCome(End, time) && !isDueNow ? Phase.Past : Phase.Ahead;
        if (phase == Phase.Past && isNewMoment)
            Guard.Run(static self => self.OnSkipped(), this, Track);
    }

    /// <summary>Plays from one moment of the timeline to the next.</summary>
    internal void Advance(double from, double to)
    {
        if (phase == Phase.Ahead && Clock.HasCome(Start, to))
        {
            (phase, isHeld) = (Phase.Running, false);
            OnEntered((float)Math.Max(0, from - Start));
        }
        if (phase != Phase.Running)
            return;
        var isThrough = Clock.HasCome(End, to);
        Show(isThrough ? Length : (float)Math.Max(0, to - Start));
        if (isThrough)
            Leave(ranToEnd: true);
    }

    internal void Hold(bool held)
    {
        if (phase != Phase.Running || held == isHeld)
            return;
        isHeld = held;
        Guard.Run(static self => self.OnHeld(self.isHeld), this, Track);
    }

    internal void CutShort() => Leave(ranToEnd: false);

    void Leave(bool ranToEnd)
    {
        if (phase != Phase.Running)
            return;
        phase = Phase.Past;
        Guard.Run(static call => call.Cue.OnLeft(call.RanToEnd), (Cue: this, RanToEnd: ranToEnd), Track);
    }
}
