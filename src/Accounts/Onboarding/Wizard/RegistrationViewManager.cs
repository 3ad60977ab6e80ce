namespace Corvanta.Onboarding.Managers;

/// <summary>Keeps what the parent has entered, knows when it is complete, and makes the account.</summary>
public sealed class RegistrationViewManager(SignupView _signupView, UseAvatarView _useAvatarView)
    : Component,
        IRegistrationViewManager,
        IUseAvatarViewManager
{
    const int MinimumAcceptableAge = Ages.Youngest;
    const int NotSelected = 0;

    string _selectedAccent = "";
    int _selectedAvatarId = NotSelected;
    ChildPhoto? photo;
    string _email = "";
    string _parentName = "";
    string _childName = "";
    int _age;
    float _timeOut;

    static int IndexOfChild => Household.Children.IndexOf(Household.Service.CurrentChild!);

    static SoundTable Words => SoundTable.Named(nameof(CreateProfileView));

    bool IsComplete =>
        _selectedAvatarId != NotSelected
        && _selectedAccent != ""
        && _parentName != ""
        && _childName != ""
        && FieldHints.IsEmail(_email)
        && _age >= MinimumAcceptableAge;

    public void OnSignupButtonClicked() => _signupView.Open();

    public void OnAccentSelected(string accent) =>
        GradeSelectHandler.AskBefore(() => _signupView.OnAccentSelected(_selectedAccent = accent));

    public void OnUseAvatarButtonPressed() => _useAvatarView.Page.TransitIn();

    public void OnUseAvatarBackButton() => _useAvatarView.Page.TransitOut();

    public void OnAvatarSelected(int id)
    {
        _useAvatarView.Page.TransitOut();
        _signupView.OnAvatarSelected(id);
        photo = null;
        Store(out _selectedAvatarId, id);
    }

    public void OnPhotoTaken(ChildPhoto photo)
    {
        _useAvatarView.Page.TransitOut();
        _signupView.OnPhotoTaken(photo);
        this.photo = photo;
        Store(out _selectedAvatarId, Math.Max(_selectedAvatarId, AvatarData.First));
    }

    public void OnEmailEntered(string email) => Store(out _email, email.Trim());

    public void OnParentNameEntered(string value) => Store(out _parentName, value.Trim());

    public void OnAgeSelected(int value) => Store(out _age, value);

    public void OnChildNameEntered(string value) => Store(out _childName, value.Trim());

    public void OnTimeOutSelected(float value) => Store(out _timeOut, value);

    public async Task<bool> OnRegisterButtonPressed(SpeechBubble statusText)
    {
        _signupView.OnRegisterButtonPressed();
        statusText.Say(Words["_startRegistrationText"].Text);
        var answer = await ModuleRegistry
            .Instance.GetModule<IProfileManager>()
            .RegisterParent(_parentName, _email, _timeOut, _selectedAccent, _childName, _age, _selectedAvatarId);
        if (answer.Status)
        {
            if (photo != null)
                await Household.Avatars.SetPhotoForChildIndexAsync(IndexOfChild, photo);
            _signupView.OnAccountCreated();
        }
        else if (answer.ErrorCode == Refusals.Taken)
            _signupView.OnExistingEmailUsed();
        else
        {
            statusText.Regret(Refusals.InWords(answer.ErrorCode, Words["_registrationFailedText"].Text));
            _signupView.OnAccountCreationFailed();
        }
        return answer.Status;
    }

    public void OnSignupFlowComplete()
    {
        EventMessagingBus.SendMessage(new LabeledEvent(EmbEvents.CHILDPROFILESELECTED), SimpleMessage.Instance);
        Object.Destroy();
    }

    public void OnLoginErrorFromExistingEmail(string email)
    {
        _signupView.ReturnToInitialState();
        MainFlow.SwitchTo(
            new OnboardingLoginState { Email = email, ShowErrorAtStart = true },
            new OnboardingLoginStateController()
        );
    }

    public void OnExistingEmailViewClose() => _signupView.OnExistingEmailClosed();

    protected override void OnCreated()
    {
        ModuleRegistry.Instance.RegisterModule<IRegistrationViewManager>(this);
        ModuleRegistry.Instance.RegisterModule<IUseAvatarViewManager>(this);
        _signupView.SetViewManager(this);
    }

    protected override void OnDestroyed()
    {
        ModuleRegistry.Instance.UnregisterModuleIfRegistered<IRegistrationViewManager>(this);
        ModuleRegistry.Instance.UnregisterModuleIfRegistered<IUseAvatarViewManager>(this);
    }

    void Store<T>(out T kept, T value)
    {
        kept = value;
        CheckIfAllValuesAreAvailable();
    }

    void CheckIfAllValuesAreAvailable()
    {
        if (IsComplete)
            _signupView.OnAcceptableProfileValues();
        else
            _signupView.OnUnAcceptableProfileValues();
    }
}
