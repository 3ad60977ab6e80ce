using static Corvanta.Onboarding.Managers.SignupFueManager;

namespace Corvanta.Onboarding.Managers;

/// <summary>The sounds and the one voice of the sign-up and the login. An accent is "us", "gb" or "au".</summary>
public interface ISignupLoginAudioManager
{
    void PlayTapSfx();

    void PlaySlideOutSfx();

    void PlaySubmitFueAudio(string accent);

    /// <summary>A hint that is being said is not begun anew.</summary>
    void PlaySignupFueWithStep(SignupFueStep step, string accent);

    /// <summary>In place of whatever is being said.</summary>
    Playback Speak(Take line, string? accent);

    void StopSpeaking();
}
