using System.Text.RegularExpressions;

namespace Corvanta.Core;

/// <summary>The way to the server for every request that carries the parent's session.</summary>
public static class SessionWeb
{
    const int Expired = 403;
    const int WrongPassword = 401;

    static readonly Regex idInAddress = new("(?<=[?&]session_id=)[^&]*");

    /// <summary>What an address ends in: "?session_id=" and the id, which is empty while nobody has logged in.</summary>
    public static string Query => ProfileSystem.SessionHandler?.SessionId ?? "?session_id=";

    static IUserDataService? Family => ModuleRegistry.Instance.GetModuleOrNull<IUserDataService>();

    static State Kept => Theatre.Keep<State>();

    /// <summary>The password has been changed elsewhere. The child plays on, and only the parent can tell the new one.</summary>
    public static bool NeedsPassword => Kept.BeyondRenewal is { } expired && IsRemembered(expired);

    /// <summary>
    /// Like <see cref="Web.Send"/>, but a session that has expired is renewed with the remembered login, and the
    /// request is repeated once. A 403 that comes out of here means that the renewal has failed too.
    /// </summary>
    public static async Task<WebAnswer> Send(WebRequest request)
    {
        request = WithLatestId(request);
        var answer = await Web.Send(request);
        if (answer.Status != Expired || idInAddress.Match(request.Address) is not { Success: true } sent)
            return answer;
        if (IsRemembered(sent.Value) && sent.Value != Kept.BeyondRenewal)
            await (
                Kept.Renewal.IsCompleted ? Kept.Renewal = Renew(sent.Value, Family!.UserData.Password) : Kept.Renewal
            );
        var again = WithLatestId(request);
        return again.Address == request.Address ? answer : await Web.Send(again);
    }

    /// <summary>For a parent who <see cref="NeedsPassword"/>. Answers the refusal, if there is one.</summary>
    public static Task<ServerErrorResponse?> LogInAgain(string password) => Renew(Family!.UserData.SessionId, password);

    static bool IsRemembered(string id) => Family is { IsLoggedIn: true } family && family.UserData.SessionId == id;

    // Only a parent's own session is ever replaced: what one family has asked is never repeated in another's name.
    static WebRequest WithLatestId(WebRequest request) =>
        idInAddress.Match(request.Address) is { Success: true } id
        && Kept.ParentOfExpired.TryGetValue(id.Value, out var parent)
        && Family?.UserData is { IsLoggedIn: true } login
        && login.UserId == parent
            ? request with
            {
                Address = idInAddress.Replace(request.Address, _ => login.SessionId),
            }
            : request;

    static async Task<ServerErrorResponse?> Renew(string expired, string password)
    {
        var family = Family!;
        var username = family.UserData.Username;
        var response = await ProfileSystem.AskForSession(new CorvantaLoginApiRequest(username, password));
        if (!IsRemembered(expired))
            return null;
        if (response is LoginApiResponse login)
        {
            Kept.ParentOfExpired[expired] = family.UserData.UserId;
            ProfileSystem.SetSessionHandler(login.session_id, login.uid, login.user);
            family.OnUserLogin(username, password, ProfileSystem.SessionHandler, login);
            return null;
        }
        Log.Warning($"The session cannot be renewed. {response.ErrorMessage}");
        var refusal = response as ServerErrorResponse;
        // The server is not pestered with it again.
        if (refusal is { ResponseCode: WrongPassword })
            Kept.BeyondRenewal = expired;
        return refusal;
    }

    sealed class State
    {
        public Task Renewal { get; set; } = Task.CompletedTask;

        public string? BeyondRenewal { get; set; }

        public Dictionary<string, string> ParentOfExpired { get; } = [];
    }
}
