using System.Collections;

namespace Corvanta.Stage;

/// <summary>
/// A named row of cues, and the object they act on. It takes cues of any kind; a kind of track derives from it to
/// write its cues more briefly. Bound to nothing, it plays on and its cues find nobody.
/// </summary>
public class Track(string name, Binding? binding = null) : IEnumerable<TrackCue>, IOwnState
{
    TrackCue[] cues = [];
    IPlaced? bound;
    bool isLive;

    public string Name => name;

    /// <summary>It is not played, and does not count for the duration. A group mutes all that is in it.</summary>
    public bool Muted { get; set; }

    /// <summary>In the order of their starts as they were written.</summary>
    public IReadOnlyList<TrackCue> Cues => cues;

    /// <summary>The bound object, or the object of the bound component, while it lives.</summary>
    public StageObject? Object => Bound?.Object;

    /// <summary>Only a player's own copy has one.</summary>
    public TimelinePlayer Player
    {
        get =>
            field
            ?? throw new InvalidOperationException(
                $"The track \"{name}\" is played by nobody: ask a player for its own."
            );
        private set;
    }

    internal virtual float Duration
    {
        get
        {
            var end = 0f;
            foreach (var cue in cues)
                end = Math.Max(end, cue.End);
            return Muted ? 0 : end;
        }
    }

    IPlaced? Bound => (bound ??= binding?.Find(Player.Object)).OrNone();

    public void Add(TrackCue cue)
    {
        cue.Track = this;
        cues = [.. cues.Append(cue).OrderBy(each => each.Start)];
    }

    /// <summary>The bound component if it is of this kind, else the one on the bound object.</summary>
    public T? Get<T>()
        where T : class => Bound as T ?? Object?.Get<T>();

    /// <summary>The first cue of this name, if it is of this kind.</summary>
    public T? Cue<T>(string cueName)
        where T : TrackCue => Array.Find(cues, cue => cue.Name == cueName) as T;

    /// <summary>Also in play: the track ends for the old one and goes on with the new.</summary>
    public void Bind(Binding? other)
    {
        Close();
        (binding, bound) = (other, null);
    }

    public IEnumerator<TrackCue> GetEnumerator() => Cues.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public override string ToString() => $"{Player} on the track \"{name}\"";

    internal virtual Track CopyFor(TimelinePlayer player)
    {
        var copy = (Track)MemberwiseClone();
        copy.Player = player;
        copy.cues = Array.ConvertAll(cues, cue => cue.CopyFor(copy));
        return copy;
    }

    internal IEnumerable<string> Faults() =>
        (binding?.Faults(Player.Object) ?? [])
            .Concat(cues.SelectMany(cue => cue.CheckWiring()))
            .Select(fault => $"The track \"{name}\": {fault}");

    internal virtual void Advance(in Stretch stretch)
    {
        if (Muted)
        {
            Close();
            return;
        }
        if (!isLive || stretch.IsJump)
            Open(stretch);
        if (isLive && stretch.Holds)
            Show((float)stretch.To);
        foreach (var cue in cues)
            if (isLive && stretch.Holds)
                Guard.Run(
                    static step => step.Cue.Advance(step.From, step.To),
                    (Cue: cue, stretch.From, stretch.To),
                    this
                );
    }

    internal virtual void Hold(bool held)
    {
        foreach (var cue in cues)
            cue.Hold(held);
    }

    internal virtual void Close()
    {
        if (!isLive)
            return;
        isLive = false;
        foreach (var cue in cues)
            cue.CutShort();
        foreach (var cue in cues)
            Guard.Run(static cue => cue.OnTrackStopped(), cue, this);
        Guard.Run(static self => self.OnStopped(), this, this);
    }

    /// <summary>Play begins, or it is unmuted or bound anew in play.</summary>
    protected virtual void OnStarted() { }

    /// <summary>In every frame, before its cues, with the timeline's time.</summary>
    protected virtual void Show(float time) { }

    protected virtual void OnStopped() { }

    void Open(in Stretch stretch)
    {
        if (!isLive)
        {
            isLive = true;
            Guard.Run(static self => self.OnStarted(), this, this);
            foreach (var cue in cues)
                Guard.Run(static cue => cue.OnTrackStarted(), cue, this);
        }
        foreach (var cue in cues)
            cue.Wind(stretch.From, stretch.IsJump);
    }
}
