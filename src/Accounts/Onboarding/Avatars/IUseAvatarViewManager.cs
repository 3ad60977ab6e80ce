namespace Corvanta.Onboarding.Managers;

/// <summary>Hears what is done in the <see cref="UseAvatarView"/>, and sends its page away.</summary>
public interface IUseAvatarViewManager
{
    void OnAvatarSelected(int id);

    void OnPhotoTaken(ChildPhoto photo);

    void OnUseAvatarBackButton();
}
