using System.Text.RegularExpressions;

namespace Corvanta.Core;

/// <summary>The way to the server for every request that carries the parent's session.</summary>
public static class SessionWeb
{
    const int Expired = 403;
    const int WrongPassword = 401;
    const int NotKnown = 404;
    const string Header = "Authorization";

    static readonly Regex idInAddress = new("(?<=[?&]session_id=)[^&]*");
    static readonly Regex wholeInAddress = new("(?<=[?&])session_id=[^&]*&?");

    /// <summary>What an address ends in: "?session_id=" and the id, which is empty while nobody has logged in.</summary>
    public static string Query => ProfileSystem.SessionHandler?.SessionId ?? "?session_id=";

    static IUserDataService? Family => ModuleRegistry.Instance.GetModuleOrNull<IUserDataService>();

    static State Kept => Theatre.Keep<State>();

    /// <summary>The password has been changed elsewhere. The child plays on, and only the parent can tell the new one.</summary>
    public static bool NeedsPassword => Kept.BeyondRenewal is { } expired && IsRemembered(expired);

    /// <summary>Not even that would help: the server has no such account any more.</summary>
    public static bool IsFamilyLost => NeedsPassword && Kept.IsFamilyLost;

    /// <summary>
    /// Like <see cref="Web.Send"/>, but a session that has expired is renewed with the remembered login, and the
    /// request is repeated once. A 403 that comes out of here means that the renewal has failed too.
    /// </summary>
    public static async Task<WebAnswer> Send(WebRequest request)
    {
        request = WithLatestId(request);
        var answer = await SendOnce(request);
        if (answer.Status != Expired || idInAddress.Match(request.Address) is not { Success: true } sent)
            return answer;
        if (IsRemembered(sent.Value) && sent.Value != Kept.BeyondRenewal)
            await (
                Kept.Renewal.IsCompleted ? Kept.Renewal = Renew(sent.Value, Family!.UserData.Password) : Kept.Renewal
            );
        var again = WithLatestId(request);
        return again.Address == request.Address ? answer : await SendOnce(again);
    }

    /// <summary>
    /// Without another try. On the way the session is in a header: what is in an address, every proxy writes down.
    /// </summary>
    public static Task<WebAnswer> SendOnce(WebRequest request) =>
        Web.Send(
            idInAddress.Match(request.Address) is { Success: true } id
                ? request with
                {
                    Address = wholeInAddress.Replace(request.Address, "").TrimEnd('?', '&'),
                    Headers = new(request.Headers, request.Headers.Comparer) { [Header] = $"Bearer {id.Value}" },
                }
                : request
        );

    /// <summary>For a parent who <see cref="NeedsPassword"/>. Answers the refusal, if there is one.</summary>
    /// <param name="isLost">The parent wants the account to be made anew, should the server have none.</param>
    public static Task<ServerErrorResponse?> LogInAgain(string password, bool isLost = false) =>
        Renew(Family!.UserData.SessionId, password, isLost);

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

    static async Task<ServerErrorResponse?> Renew(string expired, string password, bool isLost = false)
    {
        // It was lost with a damaged file.
        if (password == "")
        {
            Kept.BeyondRenewal = expired;
            return null;
        }
        var family = Family!;
        // Another device may have given it another address.
        var login = new CorvantaLoginApiRequest(family.UserData.UserId, password);
        // The back end inside the game knows this device only, so whom it lacks it has lost.
        isLost |= GameSettings.Current.NamedServer == "";
        var response = await ProfileSystem.AskForSession(login);
        if (isLost && response is ServerErrorResponse { ResponseCode: NotKnown } && IsRemembered(expired))
            if (await LostFamily.MakeAccount(family.UserData, password))
                response = await ProfileSystem.AskForSession(login);
        if (!IsRemembered(expired))
            return null;
        if (response is LoginApiResponse answer)
        {
            Kept.ParentOfExpired[expired] = family.UserData.UserId;
            ProfileSystem.SetSessionHandler(answer.session_id, answer.uid, answer.user);
            family.OnUserLogin(family.UserData.Username, password, ProfileSystem.SessionHandler, answer);
            return null;
        }
        Log.Warning($"The session cannot be renewed. {response.ErrorMessage}");
        var refusal = response as ServerErrorResponse;
        // The server is not pestered with it again.
        if (refusal is { ResponseCode: WrongPassword or NotKnown })
            Kept.BeyondRenewal = expired;
        Kept.IsFamilyLost = refusal is { ResponseCode: NotKnown };
        if (IsFamilyLost && !Farewell.IsUnderWay)
            ParentNotices.Tell(Trouble.UnknownFamily);
        return refusal;
    }

    sealed class State
    {
        public Task Renewal { get; set; } = Task.CompletedTask;

        public string? BeyondRenewal { get; set; }

        public bool IsFamilyLost { get; set; }

        public Dictionary<string, string> ParentOfExpired { get; } = [];
    }
}
