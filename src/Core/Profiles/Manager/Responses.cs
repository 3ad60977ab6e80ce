using Corvanta.Onboarding.Muc;

namespace Corvanta.Managers.Profile;

/// <summary>How something asked of the <see cref="IProfileManager"/> went.</summary>
public abstract class ProfileManagerResponse
{
    public bool Status { get; set; }

    /// <summary>For the log, not for a parent.</summary>
    public string ErrorMessage { get; set; } = "";

    /// <summary>
    /// Of a failure: 0 no answer, 200 an answer without sense, 401 wrong password, 403 the parent must log in again,
    /// 404 not known, 406 the address is taken or the family is full, 500 and above the server's own trouble.
    /// </summary>
    public long ErrorCode { get; set; }
}

public sealed class ProfileManagerLoginResponse : ProfileManagerResponse;

public sealed class ProfileManagerRegisterResponse : ProfileManagerResponse
{
    public string Error => ErrorMessage;
}

public sealed class ProfileManagerCreateChildResponse : ProfileManagerResponse
{
    public string ProfileId { get; set; } = "";
}

public sealed class ProfileManagerDeleteChildResponse : ProfileManagerResponse;

public sealed class ProfileManagerEditChildResponse : ProfileManagerResponse;

public sealed class ProfileManagerForgotPasswordResponse : ProfileManagerResponse
{
    public LoginStatusTextType State { get; set; }
}
