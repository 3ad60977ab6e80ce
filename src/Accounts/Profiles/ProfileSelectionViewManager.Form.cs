namespace Corvanta.Onboarding.Managers;

// What is entered in the form, and its way to the server.
public sealed partial class ProfileSelectionViewManager
{
    const int MinimumAcceptableAge = 2;
    const int NotSelected = 0;

    CreateEditProfileMiniView _createEditProfileMiniView = null!;
    UseAvatarView _useAvatarView = null!;
    int _selectedAvatarId;
    ChildPhoto? photo;
    string _childName = "";
    int _age;
    float _timeOut;

    public void SetCurrentCreateEditProfileMiniView(CreateEditProfileMiniView view, UseAvatarView useAvatarView)
    {
        (_createEditProfileMiniView, _useAvatarView) = (view, useAvatarView);
        (_selectedAvatarId, photo, _childName, _age) = (NotSelected, null, "", 0);
    }

    public void OnCreateProfileViewInstantiate()
    {
        _profileSelectionView.Hide();
        CreateEditProfileMiniView.Template.Copy();
    }

    /// <summary>Back to where it was opened.</summary>
    public void OnCreateEditViewClose()
    {
        if (Find.First<GrownUpScreen>() is { } area)
            area.LayOutChildren();
        else
            _profileSelectionView.Show();
    }

    public void OnUseAvatarButtonPressed() => _useAvatarView.Page.TransitIn();

    public void OnUseAvatarBackButton() => _useAvatarView.Page.TransitOut();

    public void OnAvatarSelected(int id)
    {
        OnUseAvatarBackButton();
        _createEditProfileMiniView.OnAvatarSelected(id);
        photo = null;
        Keep(out _selectedAvatarId, id);
    }

    public void OnPhotoTaken(ChildPhoto photo)
    {
        OnUseAvatarBackButton();
        _createEditProfileMiniView.OnPhotoTaken(photo);
        this.photo = photo;
        Keep(out _selectedAvatarId, _selectedAvatarId == NotSelected ? FreeAvatar : _selectedAvatarId);
    }

    public void OnAgeSelected(int value) => Keep(out _age, value);

    public void OnChildNameEntered(string value) => Keep(out _childName, value.Trim());

    public void OnTimeOutSelected(float value) => Keep(out _timeOut, value);

    public void OnRegisterButtonPressed() =>
        WhenConnected(async () =>
        {
            var answer = await Profiles.CreateChild(_childName, _age, _timeOut, _selectedAvatarId);
            // The child is there now: if the server has no picture of it, that is no reason to add it once more.
            if (answer.Status)
                await Household.Avatars.SetPhotoForChildIndexAsync(IndexOf(answer.ProfileId), photo);
            _createEditProfileMiniView.OnChildProfileCreated(Refreshed(answer));
        });

    public void OnEditProfileSubmit() =>
        WhenConnected(async () =>
        {
            var index = SingledOut;
            var answer = await FreshStart.Offer(Household.Children[index], _age)
                ? await Profiles.EditChildProfile(index, _childName, _age, _timeOut, _selectedAvatarId)
                : new();
            if (answer.Status && !await Household.Avatars.SetPhotoForChildIndexAsync(index, photo))
                answer = new();
            _createEditProfileMiniView.OnChildProfileEdited(Refreshed(answer));
        });

    // By this, those who cannot read know themselves where the photo is not to be had.
    static int FreeAvatar =>
        AvatarConfig
            .Default.AvatarData.Select(avatar => avatar.Id)
            .Except(Household.Children.Select((_, index) => Household.Avatars.GetSpriteIdForChildIndex(index)))
            .First();

    static int IndexOf(string profileId) => Household.Children.FindIndex(child => child.profID == profileId);

    ProfileManagerResponse Refreshed(ProfileManagerResponse answer)
    {
        if (answer.Status && !IsDestroyed)
            _profileSelectionView.RefreshView();
        return answer;
    }

    void OpenFormForEditing()
    {
        var index = SingledOut;
        var child = Household.Children[index];
        _profileSelectionView.Hide();
        CreateEditProfileMiniView.Template.Copy().Need<CreateEditProfileMiniView>().SetEditMode(index);
        (_childName, _age, _timeOut) = (child.name, Math.Max(child.age, MinimumAcceptableAge), child.timeOut);
        photo = Household.Avatars.GetPhotoForChildIndex(index);
        Keep(out _selectedAvatarId, Household.Avatars.GetSpriteIdForChildIndex(index));
    }

    void Keep<T>(out T kept, T value)
    {
        kept = value;
        if (_selectedAvatarId == NotSelected || _childName == "" || _age < MinimumAcceptableAge)
            _createEditProfileMiniView.OnUnAcceptableProfileValues();
        else
            _createEditProfileMiniView.OnAcceptableProfileValues();
    }
}
