using Mirolune.DeviceUtilities.Runtime.Services;
using Mirolune.ProfileSystem.Utils;

namespace Corvanta.Vadavizeza.Analytics;

// The component: a developer's way into the half without the screens of the grown-ups. Only the first one lives.
public sealed partial class Server : Component
{
    const string NobodysEmail = "trial@example.com";
    const string NobodysId = "trial-child";

    bool hasLoadedOfflineUser;

    public static Server? Instance => Theatre.Keep<State>().Instance.OrNone();

    static IUserDataService? Family => ModuleRegistry.Instance.GetModuleOrNull<IUserDataService>();

    /// <summary>The parent's e-mail address at the last <see cref="Authenticate"/>.</summary>
    public string username { get; private set; } = NobodysEmail;

    /// <summary>"?session_id=" and the id.</summary>
    public string sessionId { get; private set; } = "";

    public string accent { get; private set; } = "AUS";

    /// <summary>The callback's text is the server's answer, which holds the session: do not log it.</summary>
    public async Task Authenticate(string email, string password, string accent, Action<bool, string> callback)
    {
        (username, this.accent) = (email, accent);
        var (response, session) = await ProfileSystem.Authenticate(new VadavizezaLoginRequest(email, password));
        // What names a family is sent only while that family is logged in.
        if (response is LoginApiResponse login)
            Family?.OnUserLogin(email, password, session, login);
        callback(response is not ServerErrorResponse, response.Response);
    }

    public Task SetProfileData(string sessionId, string accent, Action<string>? callback)
    {
        (this.sessionId, this.accent) = (sessionId, accent);
        return GetChildProfiles(callback);
    }

    /// <summary>The first child becomes the one who plays. After a failure nobody is called.</summary>
    public async Task GetChildProfiles(Action<string>? callback)
    {
        var answer = await ProfileSystem.GetChildProfiles();
        if (answer is GetChildProfilesResponse list)
            Family?.OnChildDataFetched(list);
        if (answer is not ServerErrorResponse)
            await ProfileCallback(answer.Response, callback);
    }

    public Task ProfileCallback(string response, Action<string>? callback)
    {
        if (GeneralJson.Read<GetChildProfilesResponse>(response)?.numberofProfiles is [var child, ..])
            DataSystem.SetUserData(sessionId, username, child.profID, accent, child.name);
        else
            DataSystem.SetUserData("", NobodysEmail, NobodysId, accent, "Test Name");
        callback?.Invoke(response);
        return DataSystem.InitializePlatformFlowData();
    }

    public async Task SetupPlatformForOfflineUse(Action<string>? callback)
    {
        if (!hasLoadedOfflineUser)
        {
            hasLoadedOfflineUser = true;
            DataSystem.InitUser();
            DataSystem.SetUserData("", username, NobodysId, "AUS", "Robin");
            await DataSystem.InitializePlatformFlowData();
        }
        callback?.Invoke("");
    }

    protected override void OnCreated()
    {
        if (Instance != null)
        {
            Destroy();
            return;
        }
        Theatre.Keep<State>().Instance = this;
        Object.Survive();
        DataSystem.InitUser();
    }

    protected override void OnFirstFrame()
    {
        ProfileSystem.Initialize(EndPointDataResolver.OfTheGame);
        ModuleRegistry.Instance.RegisterModuleIfNone(new DeviceInfoService());
    }

    sealed class State
    {
        public Server? Instance { get; set; }
    }
}

/// <summary>A developer's login. It is no record, whose printed form would give the password away.</summary>
public sealed class VadavizezaLoginRequest(string userID, string password) : IServerApiRequest
{
    public string userID = userID;
    public string password = password;
}
