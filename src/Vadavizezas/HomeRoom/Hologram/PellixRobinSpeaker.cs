/*
 * Plays Robin's lines and moves a face and a ring to the voice. PlayDialogue starts the clip,
 * raises OnSpeakStart, samples the loudness until the sound ends, then restores the resting look
 * and raises OnSpeakEnd. One speaker at a time holds the place in the theatre's state, which also
 * keeps the event subscribers.
 */
using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.PellixRobin;

/// <summary>Robin's face on a button. While it says a line its mouth opens, and a ring behind it swells with the voice.</summary>
public sealed class PellixRobinSpeaker(Image buttonUI, Image speakingUI) : Component
{
    const float Threshold = 0.0001f;
    const float Step = 0.02f;

    readonly DialogueSyncData syncData = new();

    public static event Action? OnTap
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public static event Action? OnSpeakStart
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public static event Action? OnSpeakEnd
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    /// <summary>
    /// A reference into the kept state, so assigning to it changes the stored speaker.
    /// </summary>
    static ref PellixRobinSpeaker? Instance => ref Theatre.Keep<State>().Of<PellixRobinSpeaker?>(null);

    /// <summary>So many times its size is the ring at this summed strength of the voice.</summary>
    public static float PulseFor(float amplitude) => Math.Clamp((10 + MathF.Log(amplitude)) / 10 + 1.5f, 1.5f, 2.5f);

    public void ButtonTapped() => Events.Raise(nameof(OnTap), this);

    public Story PlayDialogue(PellixRobinAudioDB.NAME clip)
    {
        clip.Play();
        // Without a source the loop is skipped, yet start and end are both raised.
        var source = clip.GetAudioSource();
        Events.Raise(nameof(OnSpeakStart), this);
        while (source is { IsPlaying: true })
        {
            Show(isTalking: syncData.CalculateInstantaneousAmplitude(source) >= Threshold);
            // Waiting for the tween paces the loop at about 0.02 seconds a pass. PulseFor works on
            // a logarithm: strength 1 gives 2.5, 0.0067 about 2, and silence 1.5 through the
            // clamp.
            yield return speakingUI.ScaleTo(PulseFor(syncData.CalculateAmplitude(source)), Step);
        }
        speakingUI.ScaleTo(1, 0.2f);
        Show(isTalking: false);
        Events.Raise(nameof(OnSpeakEnd), this);
    }

    protected override void OnCreated()
    {
        // A second speaker removes its own object and leaves the first in place.
        if (Instance.IsAlive())
            Object.Destroy();
        else
            Instance = this;
        syncData.InitalizeAudioVariables();
    }

    protected override void OnDestroyed()
    {
        // Only the speaker holding the place clears the state; a rejected duplicate must not wipe
        // what the first one uses.
        if (Instance == this)
            Theatre.Keep<State>().Clear();
    }

    void Show(bool isTalking) => buttonUI.Sprite = isTalking ? HologramParts.SpeakingFace : HologramParts.Face;

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
