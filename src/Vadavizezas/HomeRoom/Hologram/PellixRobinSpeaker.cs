using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.PellixRobin;

/// <summary>Robin's face on a button. While it says a line its mouth opens, and a ring behind it swells with the voice.</summary>
public sealed class PellixRobinSpeaker(Image buttonUI, Image speakingUI) : Component
{
    const float Threshold = 0.0001f;
    const float Step = 0.02f;

    readonly DialogueSyncData syncData = new();

    public static ref Action? OnTap => ref Theatre.Keep<State>().Of<Action?>(null);

    public static ref Action? OnSpeakStart => ref Theatre.Keep<State>().Of<Action?>(null);

    public static ref Action? OnSpeakEnd => ref Theatre.Keep<State>().Of<Action?>(null);

    static ref PellixRobinSpeaker? Instance => ref Theatre.Keep<State>().Of<PellixRobinSpeaker?>(null);

    /// <summary>So many times its size is the ring at this summed strength of the voice.</summary>
    public static float PulseFor(float amplitude) => Math.Clamp((10 + MathF.Log(amplitude)) / 10 + 1.5f, 1.5f, 2.5f);

    public void ButtonTapped() => Guard.Raise(OnTap, this);

    public Story PlayDialogue(PellixRobinAudioDB.NAME clip)
    {
        clip.Play();
        var source = clip.GetAudioSource();
        Guard.Raise(OnSpeakStart, this);
        while (source is { IsPlaying: true })
        {
            Show(isTalking: syncData.CalculateInstantaneousAmplitude(source) >= Threshold);
            yield return speakingUI.ScaleTo(PulseFor(syncData.CalculateAmplitude(source)), Step);
        }
        speakingUI.ScaleTo(1, 0.2f);
        Show(isTalking: false);
        Guard.Raise(OnSpeakEnd, this);
    }

    protected override void OnCreated()
    {
        if (Instance.IsAlive())
            Object.Destroy();
        else
            Instance = this;
        syncData.InitalizeAudioVariables();
    }

    protected override void OnDestroyed()
    {
        if (Instance == this)
            Theatre.Keep<State>().Clear();
    }

    void Show(bool isTalking) => buttonUI.Sprite = isTalking ? HologramParts.SpeakingFace : HologramParts.Face;

    sealed class State : Pigeonholes;
}
