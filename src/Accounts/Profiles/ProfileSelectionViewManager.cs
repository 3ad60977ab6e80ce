namespace Corvanta.Onboarding.Managers;

/// <summary>Hands the chosen child on, and does what a grown-up has asked for once the check is passed.</summary>
public sealed partial class ProfileSelectionViewManager : Component, IProfileSelectionViewManager, IUseAvatarViewManager
{
    // As long as the train stands there, which may be all day.
    const float SecondsBetweenLists = 60;

    IProfileSelectionView _profileSelectionView = null!;
    GrownUpState _grownUpState;

    static IProfileManager Profiles => ModuleRegistry.Instance.GetModule<IProfileManager>();

    /// <summary>
    /// The place of the child whom the check names. It is looked up each time: another device may have deleted somebody since.
    /// </summary>
    static int SingledOut
    {
        get => IndexOf(Constants.USER_CHILD_PROFILE_SELECTED_FOR_EDIT_DELETE);
        set => Constants.USER_CHILD_PROFILE_SELECTED_FOR_EDIT_DELETE = Household.Children[value].profID;
    }

    public void SetProfileSelectionView(IProfileSelectionView view)
    {
        _profileSelectionView = view;
        StartRoutine(KeepInStep());
    }

    public void OnGrownUpShownWithState(GrownUpState state) => _grownUpState = state;

    public void OnEditBtnTapped(int index) => SingledOut = index;

    public void OnDeleteChildProfile(int index) => SingledOut = index;

    public void OnGrownUpScreenClose() => _profileSelectionView.Show();

    public void OnChildProfileSelected(int index)
    {
        Household.Service.OnSelectChildProfile(index);
        EventMessagingBus.SendMessage(new LabeledEvent(EmbEvents.CHILDPROFILESELECTED), SimpleMessage.Instance);
        _profileSelectionView.OnProfileSelected();
        Object.Destroy();
    }

    // As a child knows them.
    static List<(string Id, string Name, int Avatar)> Riders =>
        [
            .. Household.Children.Select(
                (child, index) => (child.profID, child.name, Household.Avatars.GetSpriteIdForChildIndex(index))
            ),
        ];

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

    Story KeepInStep()
    {
        while (true)
        {
            Refresh().Forget(this);
            yield return Wait.Seconds(SecondsBetweenLists);
        }
    }

    // A child who was added on another device joins the train. It does not roll in anew for a child who has only played there.
    async Task Refresh()
    {
        var before = Riders;
        await Profiles.RefreshChildren(IsInUse);
        if (!IsInUse() && !Riders.SequenceEqual(before))
            _profileSelectionView.RefreshView();

        bool IsInUse() => IsDestroyed || !_profileSelectionView.IsShown || _grownUpState != GrownUpState.Inactive;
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
        var answer = SingledOut is >= 0 and var index
            ? await Profiles.DeleteProfile(index)
            : new ProfileManagerDeleteChildResponse { Status = true };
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
