namespace Corvanta.OriginDataSystem;

/// <summary>What the classic half knows of the child who plays.</summary>
public static partial class DataSystem
{
    public const int ACTIVITY_GAME = 0;
    public const int ACTIVITY_BOOK = 1;
    public const int ACTIVITY_ART = 2;

    /// <summary>One of the three above.</summary>
    public static ref int CURRENT_ACTIVITY => ref Kept.Of(ACTIVITY_GAME);

    /// <summary>None before a child was chosen.</summary>
    public static ref Data.ChildProfile? childProfileData => ref Kept.Of<Data.ChildProfile?>(null);

    public static ref bool IsChildProfileInitialized => ref Kept.Of(false);

    /// <summary>The child has just entered, or has risen a grade: the map room then greets it anew.</summary>
    public static ref bool IsComingFromProfileSelection => ref Kept.Of(false);

    public static int Session => Profile.CurrentSession;

    public static string ChildID => Child.profID;

    public static string ChildName => Constants.PROFILE_NAME;

    /// <summary>The child's overall grade.</summary>
    public static int CurrentGrade => Child.level;

    public static string CurrentLocation => Profile.CurrentLocation;

    public static string CurrentWorld => Profile.CurrentWorld;

    public static IReadOnlyList<Data.Worlds> Worlds => DataSystemUtility.GetWorldsList();

    static State Kept => Theatre.Keep<State>();

    static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    static ChildProfileData Child => Family.CurrentChild ?? throw new InvalidOperationException("No child is playing.");

    static Data.ChildProfile Profile => childProfileData ?? throw new InvalidOperationException("No child was chosen.");

    public static int GetCurrentActivityPerformed() => CURRENT_ACTIVITY;

    public static void SetCurrentActivityPerformed(int activity) => CURRENT_ACTIVITY = activity;

    /// <summary>Reads the records of the selected child, and makes those of its games that are missing.</summary>
    public static void InitDataObjects()
    {
        Shelf.Current.Clear();
        foreach (var game in DataSystemUtility.GetGamesList())
            DataSystemUtility.SaveGameData(game.Name, DataSystemUtility.LoadGameData(game.Name));
        DataSystemUtility.SaveHeroPointsAndLevelsData(ChildID, LoadHeroPoints(ChildID));
        SetCurrentGameData("GameTurtleSwim");
    }

    /// <summary>Makes the child the one who plays. One who was not playing before begins a session.</summary>
    /// <param name="grade">-1 leaves it as it was.</param>
    public static void InitializeProfile(string childId, int grade)
    {
        InitializeProfileTemp(childId, grade);
        var known = ServerSyncingStemGameData.ToJsonString();
        AllTheGameGradeUpdateAtOneGo(mayClimb: false);
        // A silent server has missed some of it.
        if (ServerSyncingStemGameData.ToJsonString() != known)
            ProfileHandlingBackendMethods.UpdateStemGameLevelDataForChildProfile(childId).Forget();
    }

    /// <summary>The same, with the games' grades left as they are.</summary>
    public static void InitializeProfileTemp(string childId, int grade)
    {
        var previous = childProfileData?.ChildID;
        childProfileData = DataSystemUtility.LoadChildProfileData(childId, grade);
        if (childId != previous)
            StartNewSession();
        IsChildProfileInitialized = true;
        IsComingFromProfileSelection = true;
    }

    public static void StartNewSession()
    {
        Profile.CurrentSession = 0;
        Profile.LastPlayed =
            Profile.LastPlayed == -1 ? 0 : (int)(Clock.Now.Date - (DateTime)Profile.SessionStartDate).TotalDays;
        Profile.SessionStartTime = Clock.Now;
        Profile.SessionStartDate = Clock.Now.Date;
        DataSystemUtility.SaveChildProfileData(Profile.ChildID, Profile);
        OpenLog(Profile.ChildID, Profile.CurrentSession);
    }

    public static Data.HeroPointsAndLevels LoadHeroPoints(string childId) =>
        DataSystemUtility.LoadHeroPointsAndLevelsData(childId);

    public static void SaveVadavizezaUserData(VadavizezaUser user) => user.Save();

    public static VadavizezaUser LoadVadavizezaUserData() => VadavizezaUser.Load();

    sealed class State : Pigeonholes;
}
