namespace Corvanta.Managers.Profile;

/// <summary>
/// A server whose file was lost or damaged knows nobody any more. This device does, and tells it anew: under the old ids,
/// by which all that is kept for a child is found again.
/// </summary>
static class LostFamily
{
    /// <summary>False if the server has such an account, and so another password, or if it was deleted.</summary>
    public static async Task<bool> MakeAccount(UserData family, string password)
    {
        var request = new CorvantaSignupApiRequest
        {
            name = family.User?.name is { Length: > 0 } name ? name : family.Username.Split('@')[0],
            email = family.Username,
            password = password,
            accent = family.User?.accent,
            userId = family.UserId,
        };
        if (await ProfileSystem.SignUpParent(request) is ServerErrorResponse)
            return false;
        Log.Info("The server had lost the family's account, and has got it again from this device.");
        ParentNotices.Tell(Trouble.LostAccount);
        return true;
    }
}
