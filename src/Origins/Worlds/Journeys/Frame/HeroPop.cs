namespace Corvanta.LoadingScreens;

/// <summary>Now and then a journey leads to the word-popping game before it ends. All its numbers are kept for each child.</summary>
public static class HeroPop
{
    public const string SceneName = "GameRevoVer";

    const int noOfLevelWithInRevoVerCanLaunchOnce = 10;
    const int levelLimitationWhereRevoverCantLaunchWithinNoOfLevels = 2;
    const string Journeys = "CurrentLoadingGameTransition_";
    const string WantedJourneys = "RevoVerLaunchTransition_";
    const string WantedGrade = "RevoVerLaunchGrade_";
    const string IsOnTheWay = "RevoVerLaunchedByLoadingGame_";
    const string IsDrawn = "RevoVerValueSettingDone_";

    /// <summary>The child is in the drawn grade, and has made the drawn number of journeys.</summary>
    public static bool IsDue => Grade == Get(WantedGrade) && Get(Journeys) == Get(WantedJourneys);

    static int Grade => Progression.HasLoadedData ? Progression.CurrentLevel : 0;

    /// <summary>Draws the grade and the journey after which it comes next.</summary>
    public static void SetRandomConditionForLaunchingRevoVer()
    {
        const int limit = levelLimitationWhereRevoverCantLaunchWithinNoOfLevels;
        Set(WantedGrade, Grade + Chance.Range(limit + 1, noOfLevelWithInRevoVerCanLaunchOnce - limit));
        Set(WantedJourneys, Chance.Range(2, 5));
        Set(IsOnTheWay, 0);
        Set(Journeys, 1);
        Set(IsDrawn, 1);
    }

    internal static void CountJourney() => Set(Journeys, Get(Journeys) + 1);

    /// <summary>Tells the game that it has to lead on to the world, and answers its scene.</summary>
    internal static string Launch()
    {
        Set(IsOnTheWay, 1);
        DataSystem.SetCurrentGameData(SceneName);
        Set(IsDrawn, 0);
        return SceneName;
    }

    /// <summary>
    /// The game is over, or was left: the world to which the interrupted journey leads on, or none if the child has come
    /// another way. It counts as entered.
    /// </summary>
    public static string? GoOn()
    {
        if (Settings.GetInt(IsOnTheWay + DataSystem.ChildID) != 1)
            return null;
        Set(IsOnTheWay, 0);
        return new Destination().SceneName;
    }

    static int Get(string key) => Settings.GetInt(key + DataSystem.ChildID, 1);

    static void Set(string key, int value) => Settings.SetInt(key + DataSystem.ChildID, value);
}
