/*
 * Plays the music, the voice and the effects of sign-up and login on three separate sources, so a
 * tap does not cut off a hint. On creation it registers under two interfaces, by which
 * SignupFueManager and the views find it, and on the first frame the theme begins. A hint's sound
 * and its bubble text come from the same entry, found by HintOf.
 */
using static Corvanta.Onboarding.Managers.SignupFueManager;

namespace Corvanta.Onboarding.Managers;

/// <summary>Its sources are its own, so the theme ends with the scene.</summary>
public sealed class SignupLoginAudioManager : Component, ISignupLoginAudioManager, IUseAvatarAudioManager
{
    readonly SoundSource music = new();
    readonly SoundSource voice = new();
    readonly SoundSource effects = new() { Group = Mixer.Effects };

    public static SoundTable Table => SoundTable.Named("SignupLoginScn.currentScreenAudios");

    public static SoundEntry HintOf(SignupFueStep step) => SoundTable.Named(nameof(SignupFueStep))[step.ToString()];

    public void PlayTapSfx() => Play("GenericTap");

    public void PlaySlideOutSfx() => Play("SlideOut");

    public void PlaySwipeRightSfx() => Play("SlideOut");

    public void PlaySwipeLeftSfx() => Play("SlideIn");

    public void PlaySubmitFueAudio(string accent) => PlaySignupFueWithStep(SignupFueStep.Seventh, accent);

    public void PlaySignupFueWithStep(SignupFueStep step, string accent)
    {
        // The first take each time, so that the same step and accent give the same clip to compare
        // below.
        var line = HintOf(step).Takes[0].InAccent(Accents.Of(accent));
        // Tapping on too early asks for the same step again and again; this lets the hint finish.
        // Once it has ended, Remind can play it anew.
        if (!voice.IsPlaying || voice.Clip != line.Clip)
            voice.Play(line);
    }

    public Playback Speak(Take line, string? accent) => voice.Play(line.InAccent(Accents.Of(accent)));

    public void StopSpeaking() => voice.Stop();

    protected override void OnCreated()
    {
        foreach (var source in (SoundSource[])[music, voice, effects])
            Object.Add(source);
        ModuleRegistry.Instance.RegisterModule<ISignupLoginAudioManager>(this);
        ModuleRegistry.Instance.RegisterModule<IUseAvatarAudioManager>(this);
    }

    protected override void OnFirstFrame() => music.Play(Table["ThemeMusic"]);

    protected override void OnDestroyed()
    {
        ModuleRegistry.Instance.UnregisterModuleIfRegistered<ISignupLoginAudioManager>(this);
        ModuleRegistry.Instance.UnregisterModuleIfRegistered<IUseAvatarAudioManager>(this);
    }

    void Play(string name) => effects.Overlay(Table[name].Next().Clip);
}
