namespace Corvanta.Onboarding.Managers;

/// <summary>The sounds of the <see cref="UseAvatarView"/>.</summary>
public interface IUseAvatarAudioManager
{
    void PlayTapSfx();

    void PlaySwipeRightSfx();

    void PlaySwipeLeftSfx();
}
