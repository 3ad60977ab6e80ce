using Corvanta.AnalyticsSystem.Zadarid;

namespace Corvanta.Onboarding.Muc;

/// <summary>The form of the sign-up. It tells the manager of every letter, and the guidance of every finished field.</summary>
public sealed partial class CreateProfileView : Component
{
    const string PROFILE_CREATION_SCREEN_VISITED = "profilecreationscreen_visited";
    const string AVATAR_POPUP_OPENED = "avatarpopup_opened";
    internal const string CHILD_NAME_ENTERED = "childname_entered";
    internal const string CHILD_AGE_SELECTED = "childage_selected";
    internal const string TIMEOUT_ADJUSTED = "timeout_adjusted";
    const string GROWNUP_NAME_ENTERED = "grownupname_entered";
    const string EMAIL_ENTERED = "email_entered";
    const string PROFILE_CREATED = "profile_created";
    internal const string AGE_KEY = "age";
    internal const string TIMEOUT_KEY = "timeout";
    const string CURRENT_PLATFORM_KEY = "current_platform";
    const string GRADE_KEY = "grade";

    readonly OneErrand errand = new();
    IRegistrationViewManager _manager = null!;
    int _age;

    static ISignupFueManager Guidance => ModuleRegistry.Instance.GetModule<ISignupFueManager>();

    /// <summary>A child has joined the family, wherever it was added.</summary>
    internal static void ReportProfile(ChildProfileData child, int age) =>
        Report.That(
            PROFILE_CREATED,
            (CURRENT_PLATFORM_KEY, child.CurrentPlatform),
            (GRADE_KEY, AnalyticsSystemManager.GradeOf(child)),
            (AGE_KEY, age)
        );

    public void OnAvatarSelected(int picId) => Avatar.Show(picId);

    public void OnPhotoTaken(ChildPhoto photo) => Avatar.Show(photo);

    public void OnAccountCreationFailed()
    {
        (shield.Object.IsOn, wizard.MainButton.Interactable) = (false, true);
        wizard.MainButton.Focus();
    }

    public void OnExistingEmailUsed()
    {
        wizard.Bubble.Clear();
        _existingEmailUsedView.ShowViewForEmail(Email.Input.Text.Trim());
    }

    public void OnExistingEmailClosed()
    {
        OnAccountCreationFailed();
        Email.Message = Words["_email taken"].Text;
    }

    protected override void OnCreated()
    {
        _manager = ModuleRegistry.Instance.GetModule<IRegistrationViewManager>();
        Report.That(PROFILE_CREATION_SCREEN_VISITED);
        Initialize();
    }

    // The next field comes with the first letter: a mouse has no other way to end an edit.
    void Initialize()
    {
        Avatar.Button.Clicked.Add(OnUseAvatarPressed);
        Listen(ChildName, _manager.OnChildNameEntered, FieldHints.OfChildName, OnChildNameEntered);
        ChildName.Input.Changed += _ => ShowChildAge();
        ChildAge.Changed += OnChildAgeEntered;
        Listen(ParentName, _manager.OnParentNameEntered, FieldHints.OfParentName, OnParentNameEntered);
        ParentName.Input.Changed += _ => ShowEmail();
        FieldHints.MendSlips(Email);
        Listen(Email, _manager.OnEmailEntered, FieldHints.OfEmail, OnEmailEntered);
        // With a slip in it, the address can be typed on.
        Email.Input.Submitted += text =>
            (
                (Email.Message = FieldHints.OfEmail(text.Trim())) == "" ? wizard.MainButton : (Control)Email.Input
            ).Focus();
        TimeOut.Changed += OnTimeOutChanged;
        _manager.OnTimeOutSelected(TimeOut.Value);
        wizard.MainButton.Clicked.Add(OnRegisterPressed);
    }

    void Listen(FormField field, Action<string> store, Func<string, string> faultOf, Action<string> entered)
    {
        var isEdited = false;
        field.Input.Changed += store;
        field.Input.Changed += _ => isEdited = true;
        field.Input.EditEnded += text =>
        {
            // Who only passes through a field has done nothing wrong, and nothing new.
            if (!isEdited || !IsRunning)
                return;
            isEdited = false;
            field.Message = faultOf(text.Trim());
            // A name with gaps is one, too.
            if (field.Message == "" || field.Message == FieldHints.OfLetters(text.Trim()))
                entered(text.Trim());
        };
    }

    void OnUseAvatarPressed()
    {
        _manager.OnUseAvatarButtonPressed();
        Report.That(AVATAR_POPUP_OPENED);
    }

    // The name itself is told to nobody: there is no account yet with which it could be deleted.
    static void OnChildNameEntered(string _)
    {
        Report.That(CHILD_NAME_ENTERED);
        Guidance.OnChildNameEntered();
    }

    void OnChildAgeEntered(int index)
    {
        _manager.OnAgeSelected(_age = Ages.At(index));
        Report.That(CHILD_AGE_SELECTED, (AGE_KEY, index));
        Guidance.OnChildAgeEntered();
        // Who works with the keys may go on choosing. A mouse has no way on to the field that glows now.
        if (ChildAge.FocusMark is not { IsOn: true } && ParentName.Input.Text == "")
            ParentName.Input.Focus();
    }

    static void OnParentNameEntered(string _)
    {
        Report.That(GROWNUP_NAME_ENTERED);
        Guidance.OnParentNameEntered();
    }

    static void OnEmailEntered(string _)
    {
        Report.That(EMAIL_ENTERED);
        Guidance.OnEmailEntered();
    }

    void OnTimeOutChanged(float value)
    {
        _manager.OnTimeOutSelected(value);
        Report.That(TIMEOUT_ADJUSTED, (TIMEOUT_KEY, value));
    }

    void OnRegisterPressed() => errand.Run(this, Register);

    async Task Register()
    {
        shield.Object.IsOn = true;
        if (await _manager.OnRegisterButtonPressed(wizard.Bubble))
            ReportProfile(Household.Service.CurrentChild!, _age);
    }
}
