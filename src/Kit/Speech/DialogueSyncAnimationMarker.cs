namespace Corvanta.Dovodizudud;

/// <summary>A change of face on a <see cref="DialogueSyncTrack"/>.</summary>
public sealed class DialogueSyncAnimationMarker(float time, SimpleDialogueSync.SyncType type) : TrackCue(time)
{
    bool wasEmitted;

    /// <summary>It comes even if the timeline begins after it.</summary>
    public bool retroActive { get; init; }

    /// <summary>Not in every pass of a loop.</summary>
    public bool emitOnce { get; init; }

    protected override void OnTrackStarted() => wasEmitted = false;

    protected override void OnSkipped()
    {
        if (retroActive)
            OnEntered(0);
    }

    protected override void OnEntered(float time)
    {
        if (!(emitOnce && wasEmitted))
            Track.Get<SimpleDialogueSync>()?.SetTalkingTrigger(SimpleDialogueSync.TriggerOf(type));
        wasEmitted = true;
    }
}
