using static Corvanta.Dovodizudud.PauseMenuAudioDB;

namespace Corvanta.Vadavizeza;

// The two switches, the muffled music, and Robin's lines.
public sealed partial class PauseMenuController
{
    public const string BGMPref = SoundSwitches.MusicKey;
    public const string SfxPref = SoundSwitches.EffectsKey;

    /// <summary>The bool of the switches' animators.</summary>
    internal const string SwitchedOn = "Enabled";

    const string Cutoff = "BGM_LowPass_CutOffFreq";
    const float MuffledHertz = 800;
    const float SecondsToClear = 1.5f;

    Tween? clearing;
    Clips? spoken;

    public Animator BGMButton { get; internal set; } = null!;

    public Animator SFXButton { get; internal set; } = null!;

    public static string GetChildSpecificPref(string suffix) => SoundSwitches.KeyOf(suffix);

    [Operation]
    public void OnMusic()
    {
        Clips.SFX_Tap.Play();
        Say(SoundSwitches.Flip(BGMPref) ? Clips.Dialogue_MusicOn : Clips.Dialogue_MusicOff);
        CheckBGMPrefs();
    }

    [Operation]
    public void OnSFX()
    {
        Clips.SFX_Tap.Play();
        Say(SoundSwitches.Flip(SfxPref) ? Clips.Dialogue_SFXOn : Clips.Dialogue_SFXOff);
        CheckSFXPrefs();
    }

    public void CheckAudioPrefs()
    {
        CheckBGMPrefs();
        CheckSFXPrefs();
    }

    public void CheckBGMPrefs() => BGMButton.Set(SwitchedOn, SoundSwitches.Apply(BGMPref, Mixer.Music));

    public void CheckSFXPrefs() => SFXButton.Set(SwitchedOn, SoundSwitches.Apply(SfxPref, Mixer.Effects));

    public void QuietBGM(bool isQuiet)
    {
        clearing?.Kill();
        if (isQuiet)
            Mixer.Set(Cutoff, MuffledHertz);
        else
            clearing = Tween
                .Of(this, () => Mixer.Get(Cutoff), now => Mixer.Set(Cutoff, now), Mixer.OpenCutoff, SecondsToClear)
                .Unscaled();
    }

    // Past the switches, or nobody would hear that one of them is off.
    void Say(Clips? line)
    {
        spoken?.Stop();
        spoken = line;
        line?.GetConfig()?.audioType = MRConfigType.MASTER;
        line?.Play();
    }
}
