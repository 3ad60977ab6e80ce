namespace Corvanta.Onboarding.Managers;

/// <summary>What a grown-up check on the selection leads to.</summary>
public enum GrownUpState
{
    Inactive,
    EditProfile,
    DeleteProfile,
    GrownUpView,
    RateUsView,
    CreateProfile,
}

/// <summary>Hears all that is done on the selection and its form. An index is a place in the list of children.</summary>
public interface IProfileSelectionViewManager
{
    void OnTimeOutSelected(float value);

    void OnUseAvatarButtonPressed();

    void OnAgeSelected(int value);

    void OnChildNameEntered(string value);

    void OnRegisterButtonPressed();

    void SetCurrentCreateEditProfileMiniView(CreateEditProfileMiniView view, UseAvatarView useAvatarView);

    void SetProfileSelectionView(IProfileSelectionView view);

    void OnGrownUpShownWithState(GrownUpState state);

    void OnDeleteChildProfile(int index);

    void OnEditBtnTapped(int index);

    void OnEditProfileSubmit();

    void OnGrownUpScreenClose();

    void OnCreateEditViewClose();

    /// <summary>The form for a new child is wanted.</summary>
    void OnCreateProfileViewInstantiate();

    void OnChildProfileSelected(int index);
}

/// <summary>Shows the children among whom one is chosen.</summary>
public interface IProfileSelectionView
{
    /// <summary>It takes touches: nobody has been chosen, and no form is open.</summary>
    bool IsShown { get; }

    void RefreshView();

    /// <summary>It takes no touches and gives no hints until it is shown again.</summary>
    void Hide();

    void Show();

    /// <summary>Until it is shown again.</summary>
    void ShowServerStatus(string status);

    void OnProfileSelected();
}
