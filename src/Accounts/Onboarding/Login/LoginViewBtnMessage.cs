namespace Corvanta.Onboarding.Muc;

/// <summary>What stands in the login form. It is no record, whose printed form would give the password away.</summary>
public sealed class LoginViewBtnMessage(string username, string password) : IMessageBlob
{
    public string Username => username;

    public string Password => password;
}
