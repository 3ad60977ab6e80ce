/*
 * Builds the login board and turns its buttons into labelled messages on the bus, which
 * LoginViewController takes up. The controller answers by calling the methods that show waiting, a
 * refusal or success. A login is sent only once both fields pass FieldHints, whereas a reset goes
 * out unchecked, because the controller judges the address. Tell and Blame wipe the earlier status
 * before they write, so outcomes do not pile up. The view is registered for OnboardingLoginState,
 * and OnStateChange brings the page in.
 */
using static Corvanta.Onboarding.Muc.LoginStatusTextType;

namespace Corvanta.Onboarding.Muc;

/// <summary>The board on which a parent logs in, or asks for a new password.</summary>
public sealed class LoginView : AView<LoginModel, LoginViewController>, IStateView
{
    /// <summary>
    /// LoginViewController.Init registers its handlers under these labels, so the view and the
    /// controller must use the same ones.
    /// </summary>
    public const string LOGINVIEW_ONLOGINBTN = "LoginView_OnLoginBtn";
    public const string LOGINVIEW_ONSIGNUPBTN = "LoginView_OnSignupBtn";
    public const string LOGINVIEW_ONFORGOTPASSBTN = "LoginView_OnForgotPasswordBtn";

    const float _delayBeforeTransitIn = .1f;
    const float FieldWidth = 980;

    /// <summary>
    /// May be null; then the view is neither registered nor removed, and this registry brings it no
    /// change of state.
    /// </summary>
    readonly IStateViewRegistry? _stateViewRegistry = ModuleRegistry.Instance.GetModuleOrNull<IStateViewRegistry>();
    readonly FormField _username;
    readonly FormField _password;
    readonly TextRenderer _loginInfo;

    LoginView(SlidingPage page, SignupView wizard, SignupOrLoginView welcome)
    {
        (Page, SignupView, SignupOrLoginView) = (page, wizard, welcome);
        var words = SoundTable.Named(nameof(LoginView));
        var board = page.PutBoard(new(1160, 1000), Canvas.Spot(1240, 630));
        _username = board.PutField(words["_username"].Text, new(0, 324), FieldWidth);
        FieldHints.MendSlips(_username);
        _password = board.PutField(words["_password"].Text, new(0, 84), FieldWidth);
        _password.Input.IsSecret = true;
        Passwords.HintAtCapitals(_password);
        _password.Input.Submitted += _ => Submit();
        board
            .PutTextButton(words["_loginBtn"].Text, new(-290, -130), sign: Sign.Check, width: 400)
            .Clicked.Add(OnLoginBtn);
        board.PutLink(words["_forgotPasswordButton"].Text, new(260, -130)).Clicked.Add(OnForgotPasswordBtn);
        _loginInfo = board.PutText("", new(FieldWidth, 96), new(0, -250), letters: 38);
        board.PutBackButton(new(-430, -370), Leave);
        board
            .PutTextButton(words["_signupButton"].Text, new(340, -370), Colour.Teal, width: 300)
            .Clicked.Add(OnSignupBtn);
    }

    public SlidingPage Page { get; }

    public SignupView SignupView { get; }

    public SignupOrLoginView SignupOrLoginView { get; }

    public static LoginView Fill(SlidingPage page, SignupView wizard, SignupOrLoginView welcome)
    {
        // The page has to be on when the view is added, or the view would not hear of its end and
        // would stay registered. OnCreated hides the page again.
        page.Object.IsOn = true;
        return page.Object.Add(new LoginView(page, wizard, welcome));
    }

    public void OnLoginBtn()
    {
        ClearStatus();
        (_username.Message, _password.Message) = (
            FieldHints.OfEmail(_username.Input.Text.Trim()),
            FieldHints.OfPassword(_password.Input.Text)
        );
        // The joined text is empty only if both messages are. If both fields are at fault, the
        // focus goes to the e-mail, the upper one.
        if (_username.Message + _password.Message == "")
            SendFields(LOGINVIEW_ONLOGINBTN);
        else
            (_username.Message == "" ? _password : _username).Input.Focus();
    }

    public void OnSignupBtn()
    {
        // The first tap sends the page out, so a second one during the slide does not open the
        // wizard again.
        if (Page.IsIn)
            EventMessagingBus.SendMessage(new LabeledEvent(LOGINVIEW_ONSIGNUPBTN), SimpleMessage.Instance);
    }

    /// <summary>
    /// Sends the password along as well, though the reset reads only the name. An empty address is
    /// answered by the controller.
    /// </summary>
    public void OnForgotPasswordBtn() => SendFields(LOGINVIEW_ONFORGOTPASSBTN);

    public void OnStateChange(IAppFlowState state)
    {
        if (state is not OnboardingLoginState login)
            return;
        var arrival = Page.TransitIn().After(_delayBeforeTransitIn);
        ClearStatus();
        // The page is reused, so a password from an earlier visit would still stand here.
        _password.Input.Text = "";
        if (login.ShowErrorAtStart)
        {
            _username.Input.Text = login.Email ?? "";
            // Comes after ClearStatus, which would wipe the message. Login.Email is already in its
            // field, so only the password has to be typed again.
            OnLoginError(Refusals.WrongPassword);
            // Under the board that is only just leaving, nothing can get the focus.
            arrival.Then(_password.Input.Focus);
        }
        else
            _username.Input.Focus();
    }

    public void ReturnToInitialState()
    {
        ModuleRegistry.Instance.GetModule<ISignupLoginAudioManager>().PlaySlideOutSfx();
        Page.TransitOut();
    }

    public void ClearStatus() => _loginInfo.Text = _username.Message = _password.Message = "";

    public void OnLoginStart() => Tell(TextOf(PleaseWait), Colour.Ink);

    public void OnLoginError(long errorCode)
    {
        // These two refusals belong to one field, which gets the message and the focus. Other
        // codes have no field to blame and go to the line below the buttons.
        if (errorCode == Refusals.WrongPassword)
            Blame(_password, LoginFailed);
        else if (errorCode == Refusals.NotKnown)
            Blame(_username, NoUserWithEmail);
        else
            Tell(Refusals.InWords(errorCode, TextOf(ErrorForgotPassword)), FormField.Rust);
    }

    public void OnForgotPasswordEmptyEmail() => Blame(_username, ResetPasswordEmptyEmail);

    public void OnForgotPasswordInvalidEmail() => Blame(_username, ResetPasswordInvalidEmail);

    public void OnForgotPasswordStart() => Tell(TextOf(PleaseWait), Colour.Ink);

    public void OnForgotPasswordError(LoginStatusTextType responseState, long errorCode)
    {
        if (responseState == NoUserWithEmail)
            Blame(_username, responseState);
        else
            Tell(Refusals.InWords(errorCode, TextOf(responseState)), FormField.Rust);
    }

    public void OnForgotPasswordSuccess()
    {
        ClearStatus();
        // OnLoginBtn is handed over so that a password chosen from the letter is filled in and
        // sent at once, through the same checks as a tap. If none is chosen, the field is emptied
        // and gets the focus.
        ForgotPasswordScreen.Show(_username.Input.Text.Trim(), _password, OnLoginBtn);
    }

    protected override void OnInit() => _stateViewRegistry?.AddViewForState(this, typeof(OnboardingLoginState));

    // Only a view that has been on hears of its end, and leaves the registry.
    protected override void OnCreated()
    {
        base.OnCreated();
        Page.Hide();
    }

    protected override void OnDestroyed()
    {
        _stateViewRegistry?.RemoveViewForState(this, typeof(OnboardingLoginState));
        base.OnDestroyed();
    }

    static string TextOf(LoginStatusTextType type) => new LoginStatusText(type).Message;

    void Submit()
    {
        // Before the checks, because OnLoginBtn may give the focus to a faulty field, and
        // unfocusing afterwards would take it away from the password.
        _password.Input.Unfocus();
        OnLoginBtn();
    }

    /// <summary>
    /// Going back takes two steps: this page slides out, and the welcome page returns to its own
    /// beginning.
    /// </summary>
    void Leave()
    {
        ReturnToInitialState();
        SignupOrLoginView.ReturnToInitialState();
    }

    void SendFields(string label) =>
        EventMessagingBus.SendMessage(
            new LabeledEvent(label),
            new LoginViewBtnMessage(_username.Input.Text.Trim(), _password.Input.Text)
        );

    void Tell(string text, Rgba colour)
    {
        // First, since ClearStatus empties the very line that is written next.
        ClearStatus();
        (_loginInfo.Text, _loginInfo.Colour) = (text, colour);
    }

    /// <summary>
    /// Marks one field and leaves the common line empty, so the reason stands only where the parent
    /// has to type.
    /// </summary>
    void Blame(FormField field, LoginStatusTextType type)
    {
        ClearStatus();
        field.Message = TextOf(type);
        field.Input.Focus();
    }
}
