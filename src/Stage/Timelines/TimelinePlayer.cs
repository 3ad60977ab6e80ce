namespace Corvanta.Stage;

/// <summary>Plays its own copy of a <see cref="Stage.Timeline"/>: <c>yield return ending.Play();</c>.</summary>
public sealed partial class TimelinePlayer : Component
{
    Run? run;
    double time;
    bool hasEnded;
    bool hasJumped;

    public TimelinePlayer(Timeline timeline) => Timeline = timeline.CopyFor(this);

    /// <summary>Once for each playing: at its end, when it is stopped, or hidden. Not when it is destroyed.</summary>
    public event Action? Stopped;

    /// <summary>Its copy: what is changed here is changed for nobody else.</summary>
    public Timeline Timeline { get; }

    /// <summary>It plays whenever its object becomes active.</summary>
    public bool PlaysWhenShown { get; set; }

    /// <summary>It goes on while the game is paused.</summary>
    public bool Unscaled { get; set; }

    /// <summary>At 0 it stands where it is, and still counts as playing.</summary>
    public float Speed
    {
        get;
        set => field = Math.Max(0, value);
    } = 1;

    public float Duration => Timeline.Duration;

    /// <summary>After its end, the duration; after a stop, 0. Setting it passes over the signals on the way.</summary>
    public float Time
    {
        get => (float)time;
        set
        {
            (time, hasJumped, hasEnded) = (Math.Clamp(value, 0, Duration), true, false);
            Take++;
        }
    }

    public bool IsPlaying => run != null && !IsPaused;

    public bool IsPaused { get; private set; }

    /// <summary>Changes whenever its time stops running straight on.</summary>
    internal int Take { get; private set; }

    /// <summary>Another timeline keeps its time.</summary>
    internal bool IsNested { get; set; }

    /// <summary>
    /// Plays on from its time; after its end, from 0; on a hidden object, not at all. Who waits goes on when it stops.
    /// </summary>
    public Beat Play()
    {
        if (!Object.IsActive || !Enabled || IsDestroyed)
            return Wait.Frame;
        IsPaused = false;
        if (run != null)
            return run;
        Time = hasEnded ? 0 : Time;
        Theatre.Keep<AnimationDesk>().Players.Add(this);
        return run = new Run();
    }

    public void Pause()
    {
        IsPaused = run != null;
        Hold(IsPaused);
    }

    public void Stop()
    {
        (time, hasEnded) = (0, false);
        Finish();
    }

    internal void Step()
    {
        if (!IsNested)
            Advance(Unscaled ? Clock.UnscaledDelta : Clock.Delta);
    }

    internal void Advance(double seconds)
    {
        if (!IsPlaying)
            return;
        var left = seconds * Speed;
        if (left > 0 && !hasJumped)
            Hold(false);
        while (PlayOn(ref left))
            if (!ReachEnd())
                break;
        Hold(IsPaused || seconds * Speed == 0);
    }

    internal void Hold(bool held) => Timeline.Root.Hold(held);

    protected internal override IEnumerable<string> CheckWiring() => Timeline.SelectMany(track => track.Faults());

    protected override void OnEnabled()
    {
        // A copy of one that plays.
        if (run != null)
            Theatre.Keep<AnimationDesk>().Players.Add(this);
        else if (PlaysWhenShown)
            Play();
    }

    protected override void OnDisabled()
    {
        if (run != null)
            Stop();
    }

    // Plays as much of the time as the pass has room for. True if that brings it to the end, and no cue holds it there.
    bool PlayOn(ref double seconds)
    {
        var duration = Duration;
        var to = Clock.HasCome(duration, time + seconds) ? duration : time + seconds;
        var stretch = new Stretch(this, Math.Min(time, to), to, hasJumped);
        seconds = Math.Max(0, seconds - (to - stretch.From));
        (time, hasJumped) = (to, false);
        Timeline.Root.Advance(stretch);
        return stretch.Holds && IsPlaying && Speed > 0 && Clock.HasCome(Duration, time);
    }

    // True if another pass follows.
    bool ReachEnd()
    {
        if (Timeline.End == TimelineEnd.Loop && time > 0)
        {
            Time = 0;
            return true;
        }
        if (Timeline.End == TimelineEnd.Stop)
        {
            hasEnded = true;
            Finish();
        }
        return false;
    }

    void Finish()
    {
        if (run is not { } ending)
            return;
        (run, IsPaused) = (null, false);
        Take++;
        Theatre.Keep<AnimationDesk>().Players.Remove(this);
        Timeline.Root.Close();
        GiveControllersBack();
        ending.End();
        if (!IsDestroyed && !Object.IsDestroyed)
            Guard.Raise(Stopped);
    }

    sealed class Run : Beat, IOwnState
    {
        bool ended;

        public override bool IsOver => ended;

        public void End() => ended = true;
    }
}
