using Corvanta.ServerSystem;

namespace Corvanta.Managers.Profile;

/// <summary>
/// A server whose file was lost or damaged knows nobody any more. This device does, and tells it anew: under the old ids,
/// by which all that is kept for a child is found again.
/// </summary>
static class LostFamily
{
    const int Deleted = 404;

    /// <summary>False if the server has such an account: then the password has really changed.</summary>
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

    /// <summary>
    /// A child whom the server knows stays as it is there. One that a parent has deleted does not come back, here or on another
    /// device.
    /// </summary>
    public static async Task MakeChildren(UserData family, string sessionId)
    {
        foreach (var child in family.AllChildProfiles.Where(child => !Farewell.IsAnnounced(child.profID)))
        {
            var address = $"{GameSettings.Current.Server}{ServerAPI.createChildProfile}?session_id={sessionId}";
            var answer = await SessionWeb.SendOnce(
                new(HttpMethod.Post, address) { Body = WebBody.Json(GeneralJson.Write(child)) }
            );
            if (!answer.Succeeded && answer.Status != Deleted)
                Log.Warning($"The server does not take back a child that it has lost. {answer}");
        }
    }
}
