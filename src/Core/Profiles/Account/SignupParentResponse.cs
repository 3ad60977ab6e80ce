namespace Mirolune.ProfileSystem.Data;

/// <summary>The account exists now. Nobody is logged in by that.</summary>
public sealed class SignupParentResponse : ServerApiResponse
{
    public SignupParentResponse(string response, bool status) => (Response, Status) = (response, status);
}
