namespace Corvanta.Stage;

/// <summary>
/// Switches an object on for its time, and plays the timeline on it in step with its own, or else the particles in it.
/// Afterwards the object is on or off as it was; mere particles stay on, so that the last bits can fall.
/// </summary>
public sealed class ControlCue(float start, Binding? controlled) : TrackCue(start)
{
    IPlaced? found;
    StageObject? running;
    TimelinePlayer? nested;
    List<Particles> particles = [];
    bool wasOn;
    float shownUpTo;

    /// <summary>The object it runs, while that lives.</summary>
    public StageObject? Object => (found ??= controlled?.Find(Track.Player.Object)).OrNone()?.Object;

    protected override float NaturalLength =>
        Inner?.Duration
        ?? (Object?.Get<Particles>()?.Duration is < float.PositiveInfinity and var seconds ? seconds : 0);

    TimelinePlayer? Inner => Object?.Get<TimelinePlayer>() is { } inner && inner != Track.Player ? inner : null;

    /// <summary>Counts from its next entering.</summary>
    public void Control(Binding? other) => (controlled, found) = (other, null);

    protected internal override IEnumerable<string> CheckWiring() => controlled?.Faults(Track.Player.Object) ?? [];

    protected override void OnEntered(float time)
    {
        if (Object is not { } thing)
            return;
        running = thing;
        nested = Inner;
        wasOn = thing.IsOn;
        shownUpTo = time;
        thing.IsOn = true;
        // What lies in a nested timeline is that one's to start.
        if (nested == null)
        {
            particles = thing.AllInChildren<Particles>();
            particles.ForEach(each => each.Play());
            return;
        }
        nested.IsNested = true;
        nested.Time = time;
        nested.Play();
    }

    protected override void Show(float time)
    {
        var seconds = time - shownUpTo;
        shownUpTo = time;
        nested?.Advance(time == Length ? seconds + AnimationClip.Hair : seconds);
    }

    protected override void OnHeld(bool held) => nested?.Hold(held);

    protected override void OnLeft(bool ranToEnd)
    {
        var (thing, inner) = (running, nested);
        (running, nested) = (null, null);
        inner?.IsNested = false;
        if (inner is { IsPlaying: true } or { IsPaused: true })
            inner.Stop();
        particles.ForEach(each => each.Stop());
        if (particles.Count == 0)
            thing?.IsOn = wasOn;
        particles = [];
    }
}
