/*
 * Carries out what the login board asks for. Init subscribes the handlers to the view's labels,
 * and Destroy takes them off the bus. LogIn and ResetPassword show the waiting text, await the
 * answer and then call the view's method for that outcome; a successful login moves on to the
 * choice of a child instead. Both share one errand, so a reset and a login do not run side by
 * side.
 */
using Corvanta.Zadarid.EmailValidaion;

namespace Corvanta.Onboarding.Muc;

public sealed class LoginModel : IModel;

/// <summary>Asks the server for what the <see cref="LoginView"/> wants, one thing at a time.</summary>
public sealed class LoginViewController(IView view, IModel model) : AController<LoginView, LoginModel>(view, model)
{
    internal const string LoginCompleted = "login_completed";
    internal const string LoginFailed = "login_failed";

    const string LoginScreenVisited = "loginscreen_visited";

    readonly IProfileManager _profileManager = ModuleRegistry.Instance.GetModule<IProfileManager>();
    readonly OneErrand errand = new();

    public static void SwitchStateToChildSelection() =>
        MainFlow.SwitchTo(new ChildProfileSelectionState(), new ChildProfileSelectionStateController());

    public static Task<int> VerifyEmail(string email) => EmailValidator.Usual.ValidateEmail(email);

    public override void Init()
    {
        // The bus gets each handler by its name, which is why these private methods have no direct
        // caller. Their parameters must fit the message that the view sends under the label.
        EventMessagingBus.Register(this, nameof(OnLoginBtnClicked), new LabeledEvent(LoginView.LOGINVIEW_ONLOGINBTN));
        EventMessagingBus.Register(this, nameof(OnSignupBtnClicked), new LabeledEvent(LoginView.LOGINVIEW_ONSIGNUPBTN));
        EventMessagingBus.Register(
            this,
            nameof(OnForgotPassBtnClicked),
            new LabeledEvent(LoginView.LOGINVIEW_ONFORGOTPASSBTN)
        );
        Report.That(LoginScreenVisited);
    }

    public override void Destroy() => EventMessagingBus.DeregisterAll(this);

    [Operation]
    void OnLoginBtnClicked(LoginViewBtnMessage message) => errand.Run(View, () => LogIn(message));

    [Operation]
    void OnSignupBtnClicked()
    {
        View.ReturnToInitialState();
        View.SignupView.Open();
    }

    [Operation]
    void OnForgotPassBtnClicked(LoginViewBtnMessage message)
    {
        // Answered before any errand starts, so the parent is asked for an address instead of
        // being told that it is invalid.
        if (message.Username == "")
            View.OnForgotPasswordEmptyEmail();
        else
            errand.Run(View, () => ResetPassword(message.Username));
    }

    async Task LogIn(LoginViewBtnMessage message)
    {
        View.OnLoginStart();
        var answer = await Passwords.LogIn(message.Username, message.Password);
        Report.That(answer.Status ? LoginCompleted : LoginFailed);
        if (answer.Status)
            SwitchStateToChildSelection();
        else
            View.OnLoginError(answer.ErrorCode);
    }

    async Task ResetPassword(string email)
    {
        View.OnForgotPasswordStart();
        // Only -1 stops the reset. An address at a provider outside the verified list gives 0 and
        // goes on to the server, as does one whose domain could not be looked up because nobody
        // could be asked.
        if (await VerifyEmail(email) == EmailValidator.Invalid)
            View.OnForgotPasswordInvalidEmail();
        else if (await _profileManager.OnForgotPassword(email) is { Status: false } refusal)
            View.OnForgotPasswordError(refusal.State, refusal.ErrorCode);
        else
            View.OnForgotPasswordSuccess();
    }
}
