namespace Corvanta.Zadarid;

/// <summary>What sounds behind a window is muffled while it is closed.</summary>
public sealed class USAWindowAudio : Component
{
    public bool windowClosed { get; private set; } = true;

    /// <summary>The window was opened or closed.</summary>
    [Operation]
    public void HandleAudioForWindowState()
    {
        windowClosed = !windowClosed;
        Mix(0.5f);
    }

    protected override void OnFirstFrame() => Mix(0.1f);

    protected override void OnDestroyed() => AudioMixerHandler.ChangeAudioSnapshot(AudioSnapshot.normal, 0.5f);

    void Mix(float seconds) =>
        AudioMixerHandler.ChangeAudioSnapshot(
            windowClosed ? AudioSnapshot.curricullumDialog : AudioSnapshot.normal,
            seconds
        );
}
