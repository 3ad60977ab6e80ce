/*
 * Compares its sound source with the last known state in each frame, and raises the static
 * Dialogue_Started with true or false when the two differ, so one subscription hears every
 * handler.
 */
namespace Corvanta.Zadarid.PSBPellixRig;

/// <summary>Tells once when Pellix begins to speak, and once when he ends.</summary>
public sealed class PellixPSBAudioEventHandler(SoundSource source) : Component
{
    bool _isPlaying;

    public static event Action<bool> Dialogue_Started
    {
        add => Theatre.Keep<State>().Started += value;
        remove => Theatre.Keep<State>().Started -= value;
    }

    public SoundSource TalkingAudioSource { get; set; } = source;

    protected override void Update()
    {
        // A sound that starts and ends between two updates is not noticed.
        if (TalkingAudioSource.IsPlaying == _isPlaying)
            return;
        _isPlaying = !_isPlaying;
        Guard.Raise(Theatre.Keep<State>().Started, _isPlaying, this);
    }

    sealed class State
    {
        public Action<bool>? Started { get; set; }
    }
}
