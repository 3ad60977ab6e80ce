namespace Corvanta.Onboarding.Muc;

/// <summary>Offers a parent whose address has an account already to log in with it.</summary>
public sealed class ExistingEmailUsedView : Component
{
    readonly SlidingPage page;
    readonly Image shade;
    readonly TextRenderer address;
    readonly FormField _passwordField;
    readonly OneErrand errand = new();

    ExistingEmailUsedView(SlidingPage page, Image shade)
    {
        (this.page, this.shade) = (page, shade);
        var words = SoundTable.Named(nameof(ExistingEmailUsedView));
        var board = page.PutBoard(new(1200, 880), Canvas.Spot(960, 630));
        board.PutLabel(words["heading"].Text, new(0, 325), size: 64);
        address = board.PutText("", new(1020, 60), new(0, 236), letters: 44);
        board.PutLabel(words["text"].Text, new(0, 172)).Face = Typeface.Regular;
        _passwordField = board.PutField(words["_passwordField"].Text, new(0, 10), 1020);
        _passwordField.Input.IsSecret = true;
        Passwords.HintAtCapitals(_passwordField);
        _passwordField.Input.Submitted += _ => OnLoginClicked();
        board
            .PutTextButton(words["_loginButton"].Text, new(-310, -185), sign: Sign.Check, width: 400)
            .Clicked.Add(OnLoginClicked);
        board.PutLink(words["_forgotPasswordButton"].Text, new(280, -185)).Clicked.Add(OnForgotPasswordClicked);
        board.PutBackButton(new(-450, -325), OnCancelClicked);
    }

    static IProfileManager Profiles => ModuleRegistry.Instance.GetModule<IProfileManager>();

    static IRegistrationViewManager Manager => ModuleRegistry.Instance.GetModule<IRegistrationViewManager>();

    public static ExistingEmailUsedView Put(IPlaced room)
    {
        var shade = room.Put("Shade", Panel.Whole(), new Image { Colour = "#2B1C4600" });
        shade.Object.IsOn = false;
        var page = SlidingPage.Put(room, "Known address", SlidingPage.Above);
        return page.Object.Add(new ExistingEmailUsedView(page, shade));
    }

    public void ShowViewForEmail(string email)
    {
        (address.Text, _passwordField.Input.Text, _passwordField.Message) = (email, "", "");
        shade.Object.IsOn = true;
        shade.FadeTo(.6f, SlidingPage.Seconds);
        page.TransitIn();
        _passwordField.Input.Focus();
    }

    protected override void OnDisabled() => shade.Object.IsOn = false;

    void OnLoginClicked()
    {
        if ((_passwordField.Message = FieldHints.OfPassword(_passwordField.Input.Text)) == "")
            errand.Run(this, LogIn);
    }

    void OnForgotPasswordClicked() => errand.Run(this, ResetPassword);

    void OnCancelClicked()
    {
        if (page.IsIn && !errand.IsRunning)
            Close();
    }

    void Close()
    {
        shade.FadeTo(0, SlidingPage.Seconds);
        page.TransitOut().Then(Manager.OnExistingEmailViewClose);
    }

    async Task LogIn()
    {
        var answer = await Passwords.LogIn(address.Text, _passwordField.Input.Text);
        Report.That(answer.Status ? LoginViewController.LoginCompleted : LoginViewController.LoginFailed);
        if (answer.Status)
            LoginViewController.SwitchStateToChildSelection();
        else if (answer.ErrorCode == Refusals.WrongPassword)
            OnLoginError();
        else
            Explain(answer.ErrorCode);
    }

    void OnLoginError()
    {
        Close();
        Manager.OnLoginErrorFromExistingEmail(address.Text);
    }

    // The board stays, for the password that the letter brings.
    async Task ResetPassword()
    {
        if (await Profiles.OnForgotPassword(address.Text) is { Status: false } refusal)
            Explain(refusal.ErrorCode);
        else
            ForgotPasswordScreen.Show(address.Text, _passwordField, OnLoginClicked);
    }

    void Explain(long errorCode) =>
        _passwordField.Message = Refusals.InWords(
            errorCode,
            new LoginStatusText(LoginStatusTextType.ErrorForgotPassword).Message
        );
}
