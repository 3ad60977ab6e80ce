using System.Text.Json.Nodes;
using Corvanta.ProfileToGameFlow;
using Corvanta.Zadarid.Certificates;
using Zadarid.GameData.Zeridodoz;

namespace Corvanta.OriginDataSystem;

// The child's overall grade, and the grade at which each game is played.
public static partial class DataSystem
{
    const int LastGrade = 30;
    const int LastGradeOfLateStarters = 15;
    const string LateStarters = "16";

    // What came with the game.
    const int GradesInContent = 60;

    // These are no place to fill the tank at.
    static readonly string[] unfuelled = ["GameDaderIravi", "GameVedud", "GameRevoVer"];

    /// <summary>The child's levels in the games that climb by themselves, as texts by the game's name.</summary>
    public static JsonObject ServerSyncingStemGameData =>
        StemGameTable.Children.TryGetValue(ChildID, out var levels) ? levels : StemGameTable.Children[ChildID] = [];

    /// <summary>Where the child is in the tables: its grade, counted from the stage at which it began.</summary>
    public static int GetOriginBucketGrading() => GradeOf(Child);

    /// <inheritdoc cref="GetOriginBucketGrading"/>
    public static int GradeOf(ChildProfileData child) =>
        Math.Max(1, int.TryParse(child.InitialStageAssigned, out var stage) ? stage + child.level - 1 : child.level);

    /// <summary>Never for what lies beyond the last grade of the tables, which no host has.</summary>
    public static bool ShouldDownloadResourceForBucketGrading() =>
        Math.Max(GradesInContent, Family.UserData.ResourceDownloadLevel)
        < Math.Min(Constants.MAX_NO_OF_LEVEL, GetOriginBucketGrading());

    public static bool IsThisGameStemGame(string gameName) =>
        DataSystemUtility.GetGamesList().Any(game => game.Subject == Data.Games.STEM && game.Name.Contains(gameName));

    /// <summary>Different games that a child plays through in a grade.</summary>
    public static int GetNoOfUniqueNeedsToCompleteForCurrentGrade(int grade) =>
        grade switch
        {
            1 or 2 => 3,
            >= 3 and <= 5 => 4,
            >= 6 and <= 10 => 5,
            >= 11 and <= 15 => 6,
            _ => 7,
        };

    /// <summary>Whether enough of the games that are graded were played through.</summary>
    public static bool CheckGradeUp() => CheckForGradeUp(CurrentGrade);

    /// <inheritdoc cref="CheckGradeUp"/>
    public static bool CheckForGradeUp(int grade) =>
        DataSystemUtility
            .GetGamesList()
            .Count(game => game.Subject is Data.Games.Literacy or Data.Games.STEM && TimesCompleted(game) > 0)
        >= GetNoOfUniqueNeedsToCompleteForCurrentGrade(grade);

    /// <summary>In percent. The last of the games that a grade needs takes it beyond 100.</summary>
    public static float GetFuelLevel()
    {
        var grade = Profile.ChildGrade;
        var required = GetNoOfUniqueNeedsToCompleteForCurrentGrade(grade);
        var completed = DataSystemUtility
            .GetGamesList()
            .Count(game => !unfuelled.Contains(game.Name) && TimesCompleted(game) > 0);
        Log.Info($"Total games completed {completed} completed for grade {grade} Required : {required}");
        return 100f * completed / (required - 1);
    }

    /// <summary>
    /// The grade that a level brings, or a new beginning. It is saved before the level is: whoever loses its power in between
    /// comes here twice, and rises once.
    /// </summary>
    public static void GradeUpWithLevel()
    {
        if (Progression.Grade is { } before && CurrentGrade == GradeAfter(before))
            IncreaseGrade(CurrentGrade);
        else
            OriginsGradeUp();
    }

    /// <summary>To the next grade. After the last one it begins anew at the second.</summary>
    /// <param name="isEarned">The child has played for it, and its parents read of that.</param>
    public static void OriginsGradeUp(bool isEarned = true)
    {
        var grade = GradeAfter(CurrentGrade);
        if (isEarned)
            Certificates.SendGradeUpCertificate();
        // First the child, as the games follow it, also from the last grade to the second.
        ProfileHandlingBackendMethods.UpdateCurrentLevelDataForChildProfile(ChildID, grade).Forget();
        IncreaseGrade(grade);
    }

    public static void IncreaseGrade(int grade)
    {
        Child.level = Math.Max(Child.level, grade);
        Child.CurrentGrade = $"{grade}";
        Family.OnChildDataUpdated();
        IsComingFromProfileSelection = true;
        // Vedud comes at each second grade, also when the grades have begun anew.
        Settings.Delete($"{Constants.VEDUD_COMPLETED}{ChildID}{grade}");
        Settings.Delete($"{Constants.VEDUD_SKIP}{ChildID}{grade}");
        AllTheGameGradeUpdateAtOneGo(mayClimb: true);
        ClearAllChildTravel();
        if (Progression.HasLoadedData)
            Progression.Grade = grade;
        AnalyticsSystemManager.LogAnalyticsPropertiesPlatformGradeIncreased?.Invoke(grade);
    }

    /// <summary>Of the child who plays.</summary>
    /// <param name="mayClimb">Games that climb by themselves rise if they were played through.</param>
    public static void AllTheGameGradeUpdateAtOneGo(bool mayClimb)
    {
        foreach (var game in DataSystemUtility.GetGamesList())
            UpdateGrade(game, mayClimb);
    }

    static int GradeAfter(int grade)
    {
        var last = Child.InitialStageAssigned == LateStarters ? LastGradeOfLateStarters : LastGrade;
        return grade < last ? grade + 1 : ChildProgress.GradeAfterTheLast;
    }

    static int TimesCompleted(Data.Games game)
    {
        var record = DataSystemUtility.LoadGameData(game.Name);
        var grade = game.Subject == Data.Games.STEM ? record.CurrentGrade : GetOriginBucketGrading();
        return record.GradeList.ElementAtOrDefault(grade - 1)?.Completed ?? 0;
    }

    static void UpdateGrade(Data.Games game, bool mayClimb)
    {
        var record = DataSystemUtility.LoadGameData(game.Name);
        if (game.Subject == Data.Games.Literacy)
            record.CurrentGrade = GetOriginBucketGrading();
        else if (game.Subject == Data.Games.STEM)
            Climb(record, mayClimb);
        while (record.GradeList.Count < record.CurrentGrade)
            record.GradeList.Add(new());
        // What was won in this grade before the grades began anew fills no tank.
        if (mayClimb && game.Subject == Data.Games.Literacy)
            record.GetGradeDataForCurrentGradeIndex().Completed = 0;
        DataSystemUtility.SaveGameData(game.Name, record);
    }

    static void Climb(Data.Game record, bool mayClimb)
    {
        if (mayClimb && record.GetGradeDataForCurrentGradeIndex().Completed > 0)
        {
            record.CurrentGrade++;
            if (record.Name == "DiviDeduruduv")
                ForgetThatTheIslandIsClean();
        }
        // Another device may be ahead.
        var levels = ServerSyncingStemGameData;
        if (int.TryParse($"{levels[record.Name]}", out var known) && known > record.CurrentGrade)
            record.CurrentGrade = known;
        levels[record.Name] = $"{record.CurrentGrade}";
    }

    static void ForgetThatTheIslandIsClean()
    {
        var island = Records.GetGameData<ZeridodozGameData>();
        island.IsZeridodozCleanDialogueDone = false;
        Records.Save(island);
    }
}
