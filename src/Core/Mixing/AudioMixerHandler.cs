namespace Corvanta.Core;

public enum FadeEffect
{
    fadeNone,
    fadeIn,
    fadeOut,
}

/// <summary>Fades all that plays through the classic half's own <see cref="Group"/> of the mixer.</summary>
public sealed class AudioMixerHandler : ModuleComponent<AudioMixerHandler>
{
    public const string Group = "Classic";

    const string Volume = "MasterVolume";

    Tween? fade;

    [BuiltIn("AudioMixerHandler")]
    public static Template Template { get; } = new("AudioMixerHandler", made => made.Add(new AudioMixerHandler()));

    public static AudioMixerHandler instance => ModuleRegistry.Instance.GetModule<AudioMixerHandler>();

    public void FadeAudio(FadeEffect effect, float seconds)
    {
        if (effect == FadeEffect.fadeNone)
            return;
        var (from, to) = effect == FadeEffect.fadeIn ? (Mixer.Silence, 0f) : (0f, Mixer.Silence);
        fade?.Kill();
        Mixer.Set(Volume, from);
        fade = Tween.Of(this, () => Mixer.Get(Volume), now => Mixer.Set(Volume, now), to, seconds).Eased(Ease.Linear);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Mixer.AddGroup(Group);
        Mixer.Expose(Volume, Group);
    }
}
