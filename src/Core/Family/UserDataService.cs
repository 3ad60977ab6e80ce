using Mirolune.ProfileSystem.SessionHandler;

namespace Corvanta.Services.UserData;

/// <summary>Keeps the <see cref="UserData"/> through the data service, and its secrets in the protected store.</summary>
public sealed class UserDataService : IUserDataService
{
    /// <summary>The entry of the protected store for a child whose family has logged out, with the parent and its own id after it.</summary>
    const string ChildAway = nameof(ChildAway);

    readonly IDataService _dataService = ModuleRegistry.Instance.GetModule<IDataService>();
    int _selectedChildIndex;

    public bool IsLoggedIn => UserData.IsLoggedIn;

    public UserData UserData { get; private set; } = new();

    public ChildProfileData? CurrentChild =>
        IsLoggedIn ? UserData.AllChildProfiles.ElementAtOrDefault(_selectedChildIndex) : null;

    public Task<bool> Saved { get; private set; } = Task.FromResult(true);

    public List<ChildProfileData> ChildrenOf(string parent) =>
        [
            .. parent == UserData.UserId ? UserData.AllChildProfiles : [],
            .. ProtectedStore
                .Keys.Where(key => key.StartsWith($"{ChildAway} {parent} ", StringComparison.OrdinalIgnoreCase))
                .Select(key => GeneralJson.Read<ChildProfileData>(ProtectedStore.GetText(key))!),
        ];

    public async Task Init()
    {
        UserData = await _dataService.Load<UserData>();
        UserData.AllChildProfiles.RemoveAll(child => child == null);
        var secrets = LoginSecrets.Read();
        if (secrets is { IsForThisServer: false })
            secrets = MoveOut(secrets);
        else
            secrets ??= IsLoggedIn ? null : LoginSecrets.TakeBack();
        if (HoldsSecrets(UserData))
            Save();
        else if (IsLoggedIn && secrets?.UserId == UserData.UserId)
        {
            (UserData.SessionId, UserData.Password) = (secrets.SessionId, secrets.Password);
            if (!Farewell.HasNoted(UserData.UserId))
                Farewell.Note(UserData.UserId, UserData.AllChildProfiles);
        }
        else if (IsLoggedIn)
            Log.Warning("The remembered login has lost its session: the children play on until the parent logs in.");
        else if (secrets is { Username: not null } && HasPlayed)
        {
            UserData = new()
            {
                IsLoggedIn = true,
                UserId = secrets.UserId,
                Username = secrets.Username,
                SessionId = secrets.SessionId,
                Password = secrets.Password,
                AllChildProfiles = ChildrenOf(secrets.UserId),
            };
            Traces.BringAlong(UserData.UserId, UserData.AllChildProfiles.Select(child => child.profID));
            Save();
        }
        else if (secrets != null)
            OnLogout();
    }

    public void OnUserLogin(
        string username,
        string password,
        ISessionHandler? sessionHandler,
        LoginApiResponse response
    )
    {
        UserData.IsLoggedIn = true;
        UserData.Username = username;
        UserData.Password = password;
        UserData.UserId = response.uid;
        UserData.SessionId = response.session_id;
        UserData.User = response.user;
        Consent.TakeBack(response.uid);
        Save();
    }

    public void OnChildDataFetched(GetChildProfilesResponse childProfilesResponse)
    {
        var selected = CurrentChild?.profID;
        UserData.AllChildProfiles = childProfilesResponse.numberofProfiles;
        UserData.AllChildProfiles.ForEach(ChildProgress.Catch);
        // Another device may have deleted a child before this one in the list.
        if (UserData.AllChildProfiles.FindIndex(child => child.profID == selected) is >= 0 and var index)
            _selectedChildIndex = index;
        // First, so that nobody ever plays here without what it has painted.
        Traces.BringAlong(UserData.UserId, UserData.AllChildProfiles.Select(child => child.profID));
        Save();
        Farewell.Hear(childProfilesResponse.farewells);
    }

    public void OnSelectChildProfile(int childIndex)
    {
        if (childIndex < 0 || childIndex >= UserData.AllChildProfiles.Count)
            throw new ArgumentException("Incorrect child profile selected");
        _selectedChildIndex = childIndex;
        ModuleRegistry.Instance.GetModule<IPlatformDataService>().OnChildProfileSelected();
    }

    public void OnChildDataUpdated() => Save();

    public void OnCreateNewChildProfile(string profileId)
    {
        UserData.AllChildProfiles.Find(child => child.profID == profileId)?.launchKidOnlyScreen = 1;
        Save();
    }

    public void LoadSessionInfo()
    {
        ProfileSystem.SetSessionHandler(UserData.SessionId, UserData.UserId, UserData.User);
        foreach (var child in UserData.AllChildProfiles)
            ProfileSystem.InitGameDataService(child.profID);
    }

    public void OnLogout()
    {
        Consent.PutAway(UserData.UserId);
        // Whoever signs up anew at a server that has lost the account gets another id there.
        var parent = SessionWeb.IsFamilyLost ? UserData.Username : UserData.UserId;
        foreach (var child in UserData.AllChildProfiles)
            ProtectedStore.SetText($"{ChildAway} {parent} {child.profID}", GeneralJson.Write(child));
        UserData = new UserData();
        Save();
    }

    // Otherwise a grown-up has had the game's data wiped, and the login is litter.
    static bool HasPlayed => Directory.Exists(Path.Combine(Folders.Data, "GameData"));

    // The files of earlier versions held them in the clear.
    static bool HoldsSecrets(UserData stored) =>
        !string.IsNullOrEmpty(stored.Password + stored.SessionId + stored.User?.password);

    // Another server knows neither the family nor its password, and would refuse every save while the child plays on.
    LoginSecrets? MoveOut(LoginSecrets old)
    {
        Log.Warning("The remembered login belongs to another server.");
        old.PutAway();
        OnLogout();
        var known = LoginSecrets.TakeBack();
        if (known == null)
            ParentNotices.Tell(Trouble.AnotherServer);
        return known;
    }

    // The secrets go first, so that a pulled plug never leaves a new login without them.
    void Save()
    {
        Saved = Both(LoginSecrets.Save(UserData), _dataService.Save(UserData));
        Saved.Forget(this);

        static async Task<bool> Both(Task<bool> secrets, Task<bool> record) => await secrets & await record;
    }
}
