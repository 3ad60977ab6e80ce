namespace Corvanta.Onboarding.Muc;

/// <summary>What the status line of the login screen says.</summary>
public enum LoginStatusTextType
{
    Success,
    LoginFailed,
    PleaseWait,
    ResetPasswordEmptyEmail,
    ResetPasswordInvalidEmail,
    NoUserWithEmail,
    ErrorForgotPassword,
}
