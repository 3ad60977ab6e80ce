namespace Corvanta.Stage;

/// <summary>Tracks that are found, muted and rebound together.</summary>
public sealed class TrackGroup(string name) : Track(name)
{
    Track[] tracks = [];

    /// <summary>All tracks and groups in it, each group before what is in it.</summary>
    public IEnumerable<Track> Descendants =>
        tracks.SelectMany(track => track is TrackGroup group ? group.Descendants.Prepend(track) : [track]);

    internal override float Duration
    {
        get
        {
            var end = base.Duration;
            foreach (var track in tracks)
                end = Math.Max(end, track.Duration);
            return Muted ? 0 : end;
        }
    }

    public void Add(Track track) => tracks = [.. tracks, track];

    internal override Track CopyFor(TimelinePlayer player)
    {
        var copy = (TrackGroup)base.CopyFor(player);
        copy.tracks = Array.ConvertAll(tracks, track => track.CopyFor(player));
        return copy;
    }

    internal override void Advance(in Stretch stretch)
    {
        base.Advance(stretch);
        foreach (var track in tracks)
            if (!Muted && stretch.Holds)
                track.Advance(stretch);
    }

    internal override void Hold(bool held)
    {
        base.Hold(held);
        foreach (var track in tracks)
            track.Hold(held);
    }

    internal override void Close()
    {
        base.Close();
        foreach (var track in tracks)
            track.Close();
    }
}
