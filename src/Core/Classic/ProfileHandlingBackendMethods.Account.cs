using System.Text.Json;
using System.Text.Json.Nodes;
using Corvanta.Onboarding.AppFlow.Controller;
using Corvanta.Onboarding.AppFlow.State;
using Corvanta.ServerSystem;
using Zadarid.AppFlow.States;

namespace Corvanta.Core;

// The parent's own account: entering and leaving it, and what grown-ups send from it.
public sealed partial class ProfileHandlingBackendMethods
{
    /// <summary>The stored setting that is 1 while a login saved across an update waits in the protected store.</summary>
    public const string UsePlayerPrefsLoginData = "UsePlayerPrefsLoginData";

    /// <summary>The stored setting that names the version which last logged in.</summary>
    public const string PlatformAppVersion = "platformAppVersion";

    const float SecondsToTheNextTry = 10;

    public const string SavedUsername = "username";
    public const string SavedPassword = "password";

    public static Task AutoLogin(string username, string password)
    {
        MainFlow.SwitchTo(new LoginCachedUserState());
        return LogIn(username, password);
    }

    /// <summary>Takes back all that a login has left on the device. What belongs to the device or to a child stays.</summary>
    public static void ForgetLogin()
    {
        // Nothing waits for the answer: a session that the server does not hear of expires by itself.
        Web.Post(ServerAPI.SERVER + ServerAPI.logout + SessionWeb.Query, WebBody.Form()).Forget();
        Settings.Delete(UsePlayerPrefsLoginData);
        Settings.Delete(PlatformAppVersion);
        ProtectedStore.Delete(SavedUsername);
        ProtectedStore.Delete(SavedPassword);
        Family.OnLogout();
        ProfileSystem.SetSessionHandler(null, "", null);
        VadavizezaUser.Forget();
        Constants.ForgetChild();
        Constants.USER_NAME = Constants.SESSION_ID = "";
        GameConstantsTrainer.PLAYER_RATING = 0;
    }

    public static void DestroySyncing()
    {
        Find.Named("SyncingUpdatingFolder(Clone)")?.Destroy();
        MainFlow.SwitchTo(new ChildProfileSelectionState(), new ChildProfileSelectionStateController());
    }

    /// <summary>Has a new password sent to the parent.</summary>
    public static Task<WebAnswer> ChangePassword() =>
        Post(ServerAPI.resetpassword, ("email", Family.UserData.Username));

    public static Task<WebAnswer> InviteParents(string email) => PostInSession(ServerAPI.sendInvite, ("email", email));

    /// <summary>
    /// While the server is silent or in trouble the newest record waits, and is tried again. Older ones are dropped.
    /// </summary>
    public static async Task PostUserAnalyticsToServer(params (string Name, string Value)[] fields)
    {
        var waiting = Theatre.Keep<WaitingRecord>();
        waiting.Fields = fields;
        while (
            waiting.Fields == fields
            && await PostInSession(ServerAPI.PostUserAnalytics, fields) is { Status: 0 or >= 500 }
        )
            await Wait.RealSeconds(SecondsToTheNextTry);
    }

    public static async Task<WebAnswer> ReplaceNameAndEmailInServer(string name, string email)
    {
        var parent = Family.UserData;
        var answer = await PostInSession(
            ServerAPI.UpdateCurrentABtest,
            ("email", email),
            ("name", name),
            ("password", parent.Password)
        );
        if (!answer.Succeeded)
            return answer;
        // With the old address the session could never be renewed.
        parent.Username = email;
        parent.User?.name = name;
        Family.OnChildDataUpdated();
        RecallLogin();
        return answer;
    }

    public static Task<WebAnswer> PostPlayerFeedback(int stars, string feedback, bool sendFeedback, string recommend)
    {
        (string, string)[] rating = sendFeedback ? [("rating", $"{stars}"), ("feedback", feedback)] : [];
        return PostInSession(
            ServerAPI.PostUserFeedback,
            [
                ("userID", Family.UserData.Username),
                .. rating,
                ("device", Device.Model),
                ("os", Device.Platform.ToLowerInvariant()),
                ("os_version", Device.SystemVersion),
                ("game_version", Device.AppVersion),
                ("adID", GameConstantsTrainer.AD_ID),
                ("recommend", recommend),
            ]
        );
    }

    /// <summary>Brings <see cref="GameConstantsTrainer.PLAYER_RATING"/> up to date, if the server answers with sense.</summary>
    public static async Task GetUserRatingInfo()
    {
        var user = Uri.EscapeDataString(Family.UserData.Username);
        var address = $"{ServerAPI.SERVER}{ServerAPI.GetUserFeedback}{SessionWeb.Query}&userID={user}";
        var answer = await AnswerOf(heard => Server.GetDataFromServer(address, heard));
        try
        {
            if (
                answer.Succeeded
                && JsonNode.Parse(answer.Text) is JsonObject record
                && int.TryParse($"{record["rating"]}", out var stars)
            )
                GameConstantsTrainer.PLAYER_RATING = stars;
        }
        catch (JsonException)
        {
            Log.Warning("The parent's rating cannot be read.");
        }
    }

    /// <summary>A form, to a path of the game server. A failure is logged, and stands in the answer.</summary>
    public static Task<WebAnswer> PostInSession(string path, params (string Name, string Value)[] fields) =>
        Post(path + SessionWeb.Query, fields);

    static Task<ProfileManagerLoginResponse> LogIn(string username, string password) =>
        ModuleRegistry.Instance.GetModule<IProfileManager>().Login(username, password);

    internal static Task<WebAnswer> Post(string path, params (string Name, string Value)[] fields) =>
        AnswerOf(heard => Server.PostDatatoServer(WebBody.Form(fields), ServerAPI.SERVER + path, heard));

    internal static async Task<WebAnswer> AnswerOf(Func<Action<WebAnswer>, Task> call)
    {
        WebAnswer? answer = null;
        await call(heard => answer = heard);
        return answer!;
    }

    sealed class WaitingRecord
    {
        public (string Name, string Value)[] Fields { get; set; } = [];
    }
}
