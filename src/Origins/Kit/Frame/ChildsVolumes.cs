namespace Corvanta.Zadarid;

/// <summary>While it is on stage, the switches of the pause menu are those of the child who plays, and are kept.</summary>
public sealed class ChildsVolumes : Component
{
    static IAudioDataService Kept => ModuleRegistry.Instance.GetModule<IAudioDataService>();

    protected override void OnCreated()
    {
        SoundSwitches.Owner = static () => Constants.USER_CHILD_PROFILE_ID;
        Recall(SoundSwitches.MusicKey, Constants.MUSIC_VOLUME = Kept.GetMusicVolume());
        Recall(SoundSwitches.EffectsKey, Constants.SFX_VOLUME = Kept.GetSfxVolume());
        SoundSwitches.ApplyBoth();
        AudioMixerHandler.UpdateSoundsForGame();
        SoundSwitches.Flipped += Keep;
        // On the way here all was faded out.
        AudioMixerHandler.instance.FadeAudio(FadeEffect.fadeIn, 1);
    }

    protected override void OnDestroyed() => SoundSwitches.Flipped -= Keep;

    static void Recall(string key, float volume) => Settings.SetInt(SoundSwitches.KeyOf(key), volume > 0 ? 1 : 0);

    static void Keep()
    {
        Kept.SetMusicVolume(Constants.MUSIC_VOLUME = Volume(SoundSwitches.MusicKey));
        Kept.SetSfxVolume(Constants.SFX_VOLUME = Volume(SoundSwitches.EffectsKey));
        AudioMixerHandler.UpdateSoundsForGame();

        static int Volume(string key) => Settings.GetInt(SoundSwitches.KeyOf(key), 1);
    }
}
