namespace Corvanta.Onboarding.Managers;

/// <summary>Hands the chosen child on, and does what a grown-up has asked for once the check is passed.</summary>
public sealed partial class ProfileSelectionViewManager : Component, IProfileSelectionViewManager, IUseAvatarViewManager
{
    IProfileSelectionView _profileSelectionView = null!;
    GrownUpState _grownUpState;
    int _currentDeleteIndex;
    int _currentEditIndex;

    static IProfileManager Profiles => ModuleRegistry.Instance.GetModule<IProfileManager>();

    public void SetProfileSelectionView(IProfileSelectionView view)
    {
        _profileSelectionView = view;
        Refresh().Forget(this);
    }

    public void OnGrownUpShownWithState(GrownUpState state) => _grownUpState = state;

    public void OnEditBtnTapped(int index) => _currentEditIndex = SingleOut(index);

    public void OnDeleteChildProfile(int index) => _currentDeleteIndex = SingleOut(index);

    public void OnGrownUpScreenClose() => _profileSelectionView.Show();

    public void OnChildProfileSelected(int index)
    {
        Household.Service.OnSelectChildProfile(index);
        EventMessagingBus.SendMessage(new LabeledEvent(EmbEvents.CHILDPROFILESELECTED), SimpleMessage.Instance);
        _profileSelectionView.OnProfileSelected();
        Object.Destroy();
    }

    [Operation]
    public void OnGrownUpScreenSubmit()
    {
        (var passedFor, _grownUpState) = (_grownUpState, GrownUpState.Inactive);
        switch (passedFor)
        {
            case GrownUpState.EditProfile:
                OpenFormForEditing();
                break;
            case GrownUpState.DeleteProfile:
                WhenConnected(Delete);
                break;
            case GrownUpState.GrownUpView:
                _profileSelectionView.Hide();
                GrownUpScreen.Template.Copy();
                break;
            case GrownUpState.RateUsView:
                RateUs.Template.Copy();
                break;
            case GrownUpState.CreateProfile:
                OnCreateProfileViewInstantiate();
                break;
        }
    }

    protected override void OnCreated()
    {
        ModuleRegistry.Instance.RegisterModule<IProfileSelectionViewManager>(this);
        ModuleRegistry.Instance.RegisterModule<IUseAvatarViewManager>(this);
        EventMessagingBus.Register(this, nameof(OnGrownUpScreenSubmit), new GrownUpPopupSubmitEvent());
    }

    protected override void OnDestroyed()
    {
        ModuleRegistry.Instance.UnregisterModuleIfRegistered<IProfileSelectionViewManager>(this);
        ModuleRegistry.Instance.UnregisterModuleIfRegistered<IUseAvatarViewManager>(this);
        EventMessagingBus.DeregisterAll(this);
    }

    // A child who was added on another device joins the train.
    async Task Refresh()
    {
        if (await Profiles.RefreshChildren(IsInUse))
            _profileSelectionView.RefreshView();

        bool IsInUse() => IsDestroyed || !_profileSelectionView.IsShown || _grownUpState != GrownUpState.Inactive;
    }

    // The check names the child who is singled out.
    static int SingleOut(int index)
    {
        Constants.USER_CHILD_PROFILE_SELECTED_FOR_EDIT_DELETE = Household.Children[index].profID;
        return index;
    }

    // In this scene the popup has no way out but to try again, so that must really try, and may fail in plain words.
    void WhenConnected(Func<Task> errand)
    {
        var network = ModuleRegistry.Instance.GetModule<INetworkCheckManager>();
        if (network.IsConnected)
            errand().Forget(this);
        else
            network.ShowInternetConnectionPopup(() => errand().Forget(this));
    }

    async Task Delete()
    {
        var words = ProfileSelectionUI.Words;
        _profileSelectionView.Hide();
        _profileSelectionView.ShowServerStatus(words["please wait"].Text);
        var answer = await Profiles.DeleteProfile(_currentDeleteIndex);
        if (IsDestroyed)
            return;
        _profileSelectionView.RefreshView();
        _profileSelectionView.Show();
        if (answer.Status)
            return;
        var _serverError = Refusals.InWords(answer.ErrorCode, words["ProfileSelectionViewManager._serverError"].Text);
        NoticeCard.Show(words["not deleted"].Text, _serverError);
    }
}
