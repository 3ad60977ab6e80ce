using System.Text.Json.Nodes;
using Corvanta.ServerSystem;

namespace Corvanta.Core;

/// <summary>The classic back end: through it the classic half speaks of parents and children to the server.</summary>
public sealed partial class ProfileHandlingBackendMethods : ModuleComponent<ProfileHandlingBackendMethods>
{
    static readonly (string, string)[] NoFields = [];

    static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    /// <summary>Fills <see cref="Constants"/> from the remembered login, if there is one.</summary>
    public static void RecallLogin()
    {
        if (Family.UserData is not { IsLoggedIn: true } parent)
            return;
        Constants.USER_NAME = parent.Username.ToLowerInvariant();
        Constants.USER_FOLDER_NAME = parent.UserId;
        Constants.SESSION_ID = $"?session_id={parent.SessionId}";
    }

    /// <summary>Logs the remembered parent in anew.</summary>
    public static Task Authenticate() => LogIn(Family.UserData.Username, Family.UserData.Password);

    /// <summary>Server and outside services hear of each login.</summary>
    public static void AnnounceLogin(bool fromSignup)
    {
        RecallLogin();
        // The login that was saved across an update has done its work.
        Settings.SetInt(UsePlayerPrefsLoginData, 0);
        Settings.SetText(PlatformAppVersion, Device.AppVersion);
        AnalyticsScript.SetUserId();
        // Until they are asked, parents count as not recommending the game.
        PostPlayerFeedback(0, "", sendFeedback: false, "Not Likely").Forget();
        var accent = Family.UserData.User?.accent is null or "" or "0" ? "us" : Family.UserData.User.accent;
        PostUserAnalyticsToServer([("LoggedIn", "1"), .. fromSignup ? [("AccentSelected", accent)] : NoFields])
            .Forget();
        AnalyticsScript.instance?.LoggedIn();
        if (fromSignup)
            Outside.Attribution.SendEvent(
                "OnRegister",
                new Dictionary<string, string> { ["username"] = Constants.USER_NAME }
            );
    }

    /// <summary>For the child who plays. The device follows even if the server does not.</summary>
    /// <param name="value">"1" if the child is to see the kids-only screen first, else "0".</param>
    public static async Task UpdateLaunchKidsOnlyScreenVariableForChildProfile(string value)
    {
        var edit = new CorvantaEditChildProfileRequest
        {
            profID = Constants.USER_CHILD_PROFILE_ID,
            launchKidOnlyScreen = int.Parse(value),
        };
        await ProfileSystem.EditChildProfile(edit);
        // A sibling may have been chosen meanwhile.
        Family
            .UserData.AllChildProfiles.Find(child => child.profID == edit.profID)
            ?.launchKidOnlyScreen = edit.launchKidOnlyScreen.Value;
        Family.OnChildDataUpdated();
    }

    /// <summary>Tells the makers whether a server that could not be reached answers a ping.</summary>
    public static Task PingToServer()
    {
        var address = ServerAPI.SERVER + ServerAPI.Ping;
        return Server.PostDatatoServer(address, AfterGettingServerPingResponse);

        void AfterGettingServerPingResponse(bool success, WebAnswer answer)
        {
            var alert = new JsonObject
            {
                ["failure_point"] = $"state: 58 url: {address}",
                ["error"] = answer.Error,
                ["PingToServer_Successfull"] = success,
            };
            if (answer.Text != "")
                alert["text"] = answer.Text;
            Server.SendDataToCustomerIO("server_alert", alert).Forget();
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Constants.PATH_AT_CREATE_FILE = Folders.Data + "/";
        RecallLogin();
    }
}
