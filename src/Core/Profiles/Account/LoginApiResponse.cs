using Mirolune.ApiManager;

namespace Mirolune.ProfileSystem.Data;

/// <summary>The server has accepted a login.</summary>
public sealed class LoginApiResponse : IServerApiResponse
{
    public string session_id = "";
    public string uid = "";
    public User? user;

    public string Response { get; set; } = "";

    public bool Status { get; set; }

    public string ErrorMessage => "";
}
