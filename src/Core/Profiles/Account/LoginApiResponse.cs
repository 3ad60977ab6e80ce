namespace Mirolune.ProfileSystem.Data;

/// <summary>The server has accepted a login.</summary>
public sealed class LoginApiResponse : ServerApiResponse
{
    public string session_id = "";
    public string uid = "";
    public User? user;
}
