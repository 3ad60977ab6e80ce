namespace Corvanta.Dovodizudud;

/// <summary>A line on a <see cref="DialogueSyncTrack"/>. It waits while the timeline stands, and ends with its cue.</summary>
public sealed class CustomAudioPlayableAsset(float start, SoundClip? clip) : TrackCue(start)
{
    // A clip that had to be loaded first runs a little late; its last syllable is not cut off for that.
    const float Grace = 0.25f;

    readonly string firstName = clip?.Name ?? "";
    SimpleDialogueSync? speaker;

    public SoundClip? Clip { get; set; } = clip;

    public float volume { get; set; } = 1;

    public SimpleDialogueSync.SyncType SyncType { get; set; }

    /// <summary>So many seconds at the beginning of the clip are left out.</summary>
    public float InPoint { get; set; }

    protected override string NaturalName => firstName;

    protected override float NaturalLength => Math.Max(0, (Clip?.Length ?? 0) - InPoint);

    protected override void OnEntered(float time)
    {
        speaker = Clip == null ? null : Track.Get<SimpleDialogueSync>();
        if (speaker == null)
            return;
        if (IsAboutToEnd(speaker))
            speaker.StopTimelineDialogueSync();
        if (speaker.IsSpeaking)
        {
            speaker = null;
            return;
        }
        speaker.SetSyncType(SyncType);
        speaker.StartTimelineDialogueSync(Clip, volume, InPoint + time);
    }

    protected override void OnHeld(bool held)
    {
        if (held)
            speaker?.CurrentSource?.Pause();
        else
            speaker?.CurrentSource?.Resume();
    }

    protected override void OnLeft(bool ranToEnd)
    {
        if (speaker is { IsSpeaking: true } && !(ranToEnd && IsAboutToEnd(speaker)))
            speaker.StopTimelineDialogueSync();
        speaker = null;
    }

    static bool IsAboutToEnd(SimpleDialogueSync figure) =>
        figure is { IsSpeaking: true, CurrentSource: { } voice }
        && (!voice.IsPlaying && !voice.IsPaused || voice.Clip?.Length - voice.Time <= Grace);
}
