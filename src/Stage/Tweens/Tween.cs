namespace Corvanta.Stage;

/// <summary>
/// A change that takes time: <c>yield return door.ScaleTo(1.1f, 0.2f).Eased(Ease.OutBack).ThereAndBack();</c>. It
/// runs from the moment it is made, and dies with its target. Of two on one property, the later one wins.
/// </summary>
public abstract partial class Tween : Beat
{
    readonly TweenDesk desk = Theatre.Keep<TweenDesk>();
    readonly Scene birthplace = Scenes.Active;
    double elapsed;
    bool ended;

    private protected Tween(IMortal target, float seconds, Ease ease)
    {
        Target = target;
        Seconds = Math.Max(0, seconds);
        this.ease = ease;
        desk.Running.Add(this);
    }

    public IMortal Target { get; }

    /// <summary>The length of one pass.</summary>
    public float Seconds { get; private protected set; }

    /// <summary>The share of the present pass's time that has gone by.</summary>
    public float Progress { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>
    /// How fast it plays, now and from now on: 0 halts it, and below 0 it runs backwards. Back at its start it waits for
    /// another pace; it is not over. In a sequence only the sequence's own counts.
    /// </summary>
    public float Pace { get; set; } = 1;

    public sealed override bool IsOver => ended || Target.IsDestroyed;

    internal Scene Scene =>
        Target is IPlaced placed and not Component { IsAttached: false } ? placed.Object.Scene : birthplace;

    /// <summary>Tweens that it plays in its own time.</summary>
    internal virtual IEnumerable<Tween> Members => [];

    /// <summary>Ends it where it is. Whoever waits goes on; only <see cref="Finally"/> is called.</summary>
    public void Kill()
    {
        if (ended)
            return;
        ended = true;
        desk.Running.Remove(this);
        foreach (var member in Members)
            member.Kill();
        Guard.Raise(whenOver, Target);
    }

    /// <summary>Jumps to its final value, makes all its calls and ends. An endless one ends with the present pass.</summary>
    public void Complete()
    {
        if (passes == Endless)
            passes = repeat == Repeat.ThereAndBack ? pass + 2 - pass % 2 : pass + 1;
        if (!IsOver)
            Reach(double.PositiveInfinity);
        Kill();
    }

    public Tween Pause()
    {
        IsPaused = true;
        return this;
    }

    /// <summary>Goes on after a pause.</summary>
    public Tween Play()
    {
        IsPaused = false;
        return this;
    }

    /// <summary>Puts back what it has changed and stands ready, paused, for another run; also after its end.</summary>
    public Tween Rewind()
    {
        if (Target.IsDestroyed)
            return this;
        Revive();
        Seek(BeforeStart, quietly: true);
        elapsed = 0;
        desk.Running.Remove(this);
        if (sequence == null)
            desk.Running.Add(this);
        return Pause();
    }

    public Tween Restart() => Rewind().Play();

    internal void Step()
    {
        if (Target.IsDestroyed)
            Kill();
        else if (!IsPaused)
            Reach(Math.Max(0, elapsed + Pace * (unscaled ? Clock.UnscaledDelta : Clock.Delta)));
    }

    void Reach(double time)
    {
        try
        {
            Seek(elapsed = time, quietly: false);
            if (arrived)
                Kill();
        }
        catch (Exception error)
        {
            Log.Error(error, Target);
            Kill();
        }
    }

    void Revive()
    {
        ended = false;
        foreach (var member in Members)
            member.Revive();
    }
}
