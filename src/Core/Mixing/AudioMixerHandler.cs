namespace Corvanta.Core;

public enum FadeEffect
{
    fadeNone,
    fadeIn,
    fadeOut,
}

public enum AudioSnapshot
{
    normal,

    /// <summary>Music and effects step back, as behind a closed window.</summary>
    curricullumDialog,
}

/// <summary>
/// The classic half's hand on the mixer. All that is heard fades out before a change of scene, and is back as soon as the
/// next one has opened. Three groups of its own follow the child's switches.
/// </summary>
public sealed class AudioMixerHandler : ModuleComponent<AudioMixerHandler>
{
    public const string Music = "ClassicMusic";
    public const string Effects = "ClassicEffects";
    public const string Dialogues = "ClassicDialogues";

    const string Volume = "MasterVolume";
    const float EffectsDecibels = -10;
    const float BehindWords = -15;
    const float MuffledHertz = 900;
    const float SecondsToReturn = 0.5f;

    Tween? fade;

    [BuiltIn("AudioMixerHandler")]
    public static Template Template { get; } = new("AudioMixerHandler", made => made.Add(new AudioMixerHandler()));

    public static AudioMixerHandler instance => ModuleRegistry.Instance.GetModule<AudioMixerHandler>();

    /// <summary>From wherever the volume is now, so that a scene which is heard already does not drop out.</summary>
    public void FadeAudio(FadeEffect effect, float seconds)
    {
        if (effect == FadeEffect.fadeNone)
            return;
        fade?.Kill();
        var to = effect == FadeEffect.fadeIn ? 0 : Mixer.Silence;
        fade = Tween
            .Of(this, () => Mixer.Get(Volume), now => Mixer.Set(Volume, now), to, seconds)
            .Eased(effect == FadeEffect.fadeIn ? Ease.OutCubic : Ease.InCubic)
            .Unscaled();
    }

    public static void ChangeAudioSnapshot(AudioSnapshot snapshot, float seconds) =>
        Mixer.FadeTo($"Classic {snapshot}", seconds);

    /// <summary>After a switch of the child's has been thrown.</summary>
    public static void UpdateSoundsForGame()
    {
        Turn(Music, Constants.MUSIC_VOLUME > 0);
        Turn(Effects, Constants.SFX_VOLUME > 0);
        Turn(Dialogues, Constants.SFX_VOLUME > 0);
    }

    /// <summary>Until the next <see cref="UpdateSoundsForGame"/>.</summary>
    public static void StopAllBackgroundSounds() => Turn(Music, false);

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var group in (string[])[Music, Effects, Dialogues])
            Mixer.AddGroup(group);
        Mixer.Expose(Volume, Mixer.Master);
        Mixer.AddSnapshot($"Classic {AudioSnapshot.normal}", (Knob(Effects), EffectsDecibels));
        Mixer.AddSnapshot(
            $"Classic {AudioSnapshot.curricullumDialog}",
            (Knob(Music), BehindWords),
            (Knob(Effects), EffectsDecibels + BehindWords),
            ("BGM_LowPass_CutOffFreq", MuffledHertz)
        );
        ChangeAudioSnapshot(AudioSnapshot.normal, 0);
        Scenes.Loaded += Return;
    }

    protected override void OnDestroyed()
    {
        Scenes.Loaded -= Return;
        base.OnDestroyed();
    }

    static string Knob(string group) => $"{group}_Volume";

    // A group that is on is left to the snapshots.
    static void Turn(string group, bool isOn)
    {
        if (isOn)
            Mixer.Release(Knob(group));
        else
            Mixer.Set(Knob(group), Mixer.Silence);
    }

    void Return(Scene opened)
    {
        if (Mixer.Get(Volume) < 0)
            FadeAudio(FadeEffect.fadeIn, SecondsToReturn);
    }
}
