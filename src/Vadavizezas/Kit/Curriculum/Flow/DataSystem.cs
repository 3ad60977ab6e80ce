namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>The curriculum as the rest of the half sees it: who plays, where the child stands, what comes next.</summary>
public sealed partial class DataSystem : DataUtility
{
    DataSystem() { }

    /// <summary>Another one for each user; none before the first.</summary>
    public static CurriculumController? curriculumController => Kept.Controller;

    /// <summary>Empty while no user is loaded, like all of the user's texts.</summary>
    public static string ChildId => user?.ChildId ?? "";

    public static string Email => user?.Email ?? "";
    public static string SessionID => user?.SessionID ?? "";
    public static string Name => user?.Name ?? "";
    public static string Bucket => user?.Bucket ?? "";
    public static string Accent => user?.Accent ?? "";
    public static int Session => user?.SessionIndex ?? 0;

    public static Data.CurriculumFlow FlowData => curriculumFlow;
    public static Data.ColorCodes ColorCodes => colorCodes;
    public static Data.Games AllGames => games;

    static State Kept => Theatre.Keep<State>();

    public static void InitUser()
    {
        LoadUserData();
        Kept.Controller = new();
        SoundSwitches.Owner = static () => $"{ChildId}_";
    }

    public static bool IsUserInitialized() => user != null;

    public static void SetUserData(string sessionId, string email, string childId, string accent, string name)
    {
        if (user == null)
            InitUser();
        (user!.SessionID, user.Email, user.ChildId, user.Accent, user.Name) = (sessionId, email, childId, accent, name);
        user.SessionIndex++;
        SaveUserData();
    }

    /// <summary>Loads all tables, then the child's flow records. No screen of the half may open before it has ended.</summary>
    public static Task InitializePlatformFlowData() => Kept.Loading = LoadEverything();

    public static Task InitializeCurriculumData() => LoadCurriculumData();

    public static Task InitializeColorCodes() => LoadColorData();

    /// <summary>For a scene that is opened by itself: a trial child, unless somebody is playing already.</summary>
    public static Task InitializeDummyUser()
    {
        if (!IsUserInitialized())
            SeatDummyUser();
        return Kept.Loading ?? InitializePlatformFlowData();
    }

    /// <summary>The trial child alone, for a scene that reads no table.</summary>
    public static void SeatDummyUser()
    {
        // So that it is remembered like any other.
        ProfileSystem.InitGameDataService("trial-child");
        InitUser();
        SetUserData("", "trial@example.com", "trial-child", "AUS", "Robin");
    }

    public static List<OEGameData> GetOpeningExperienceGameData() => AllOpeningExperienceGameData;

    /// <summary>The level of the opening experience: 1, 2 or 3.</summary>
    public static int GetBucket() =>
        Bucket.ToUpper() switch
        {
            "C" => 2,
            "E" => 3,
            _ => 1,
        };

    static async Task LoadEverything()
    {
        Task[] once = games.GameData.Count > 0 ? [] : [LoadGamesData(), LoadColorData(), LoadSetData(), WarmUp.Start()];
        await Task.WhenAll([.. once, LoadFlowData(), LoadCurriculumData()]);
        LoadPlatformFlowData(ChildId);
    }

    sealed class State
    {
        public CurriculumController? Controller;
        public Task? Loading;
        public Action<string>? StageUpgraded;
    }
}
