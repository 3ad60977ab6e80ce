namespace Mirolune.ProfileSystem.Data;

/// <summary>Asks for a letter with a new password.</summary>
public sealed class ForgotPasswordRequest : IServerApiRequest
{
    public string email { get; set; } = "";
}
