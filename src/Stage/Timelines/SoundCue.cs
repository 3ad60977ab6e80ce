namespace Corvanta.Stage;

/// <summary>A sound on a <see cref="SoundTrack"/>. It falls silent while the timeline stands, and goes on with it.</summary>
public sealed class SoundCue(float start, SoundClip? clip) : TrackCue(start)
{
    // A clip that had to be loaded first runs a little late; its last syllable is not cut off for that.
    const float Grace = 0.25f;

    readonly string firstName = clip?.Name ?? "";
    Playback? playback;
    float shown;

    /// <summary>Another one is heard from the next entering on. The cue keeps its name.</summary>
    public SoundClip? Clip { get; set; } = clip;

    public float Volume { get; set; } = 1;

    protected override string NaturalName => firstName;

    protected override float NaturalLength => Clip?.Length ?? 0;

    protected internal override IEnumerable<string> CheckWiring() =>
        Track is SoundTrack ? [] : [$"The sound \"{Name}\" belongs on a sound track."];

    protected override void OnEntered(float time) => PlayFrom(time);

    protected override void Show(float time) => shown = time;

    // Pausing the source would silence whatever else it plays.
    protected override void OnHeld(bool held)
    {
        playback?.Stop();
        if (!held)
            PlayFrom(shown);
    }

    protected override void OnLeft(bool ranToEnd)
    {
        if (!ranToEnd || playback?.Length - playback?.Time > Grace)
            playback?.Stop();
        playback = null;
    }

    void PlayFrom(float time)
    {
        if (Clip == null || (time > 0 && time >= Clip.Length) || Track is not SoundTrack track)
            return;
        playback = track.Source.Overlay(Clip, Volume);
        playback.Time = time;
    }
}
