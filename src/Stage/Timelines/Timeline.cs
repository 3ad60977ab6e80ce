using System.Collections;

namespace Corvanta.Stage;

/// <summary>What a timeline does when its time is up.</summary>
public enum TimelineEnd
{
    Stop,

    /// <summary>It stays on its last moment, still playing, until it is stopped.</summary>
    Hold,
    Loop,
}

/// <summary>
/// A cue sheet. Each <see cref="TimelinePlayer"/> plays a copy of its own, so one sheet can serve many.
/// <code>
/// new Timeline("Ending")
/// {
///     new AnimationTrack("Door", door) { { 0, Open }, { 3, Shut } },
///     new ActivationTrack("Glow", "Door/Glow") { { 0.5f, 2 } },
///     new SignalTrack("Signals", this) { { 4, "EndGame" } },
/// }
/// </code>
/// </summary>
public sealed class Timeline(string name, TimelineEnd end = TimelineEnd.Stop, float atLeast = 0)
    : IEnumerable<Track>,
        IOwnState
{
    public string Name => name;

    public TimelineEnd End => end;

    /// <summary>Until the end of its last cue that is not muted.</summary>
    public float Duration => Math.Max(atLeast, Root.Duration);

    internal TrackGroup Root { get; private init; } = new(name);

    public void Add(Track track) => Root.Add(track);

    /// <summary>All tracks and groups, each group before what is in it.</summary>
    public IEnumerator<Track> GetEnumerator() => Root.Descendants.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public override string ToString() => name;

    internal Timeline CopyFor(TimelinePlayer player) =>
        new(name, end, atLeast) { Root = (TrackGroup)Root.CopyFor(player) };
}
