namespace Corvanta.Onboarding.Managers;

/// <summary>The small sounds of the selection.</summary>
public interface IProfileSelectionAudioManager
{
    void PlayTapSfx();
}

/// <summary>Plays them for the selection and for the avatar chooser on its form.</summary>
public sealed class ProfileSelectionAudioManager : Component, IProfileSelectionAudioManager, IUseAvatarAudioManager
{
    readonly SoundSource source = new() { Group = Mixer.Effects };

    public static SoundTable Sounds { get; } = SoundTable.Named("ProfileSelectionUI.currentScreenAudios");

    public void PlayTapSfx() => Play("GenericTap");

    public void PlaySwipeRightSfx() => Play("SlideOut");

    public void PlaySwipeLeftSfx() => Play("SlideIn");

    protected override void OnCreated()
    {
        Object.Add(source);
        ModuleRegistry.Instance.RegisterModule<IProfileSelectionAudioManager>(this);
        ModuleRegistry.Instance.RegisterModule<IUseAvatarAudioManager>(this);
    }

    protected override void OnDestroyed()
    {
        ModuleRegistry.Instance.UnregisterModuleIfRegistered<IProfileSelectionAudioManager>(this);
        ModuleRegistry.Instance.UnregisterModuleIfRegistered<IUseAvatarAudioManager>(this);
    }

    void Play(string name) => source.Overlay(Sounds[name].Next().Clip);
}
