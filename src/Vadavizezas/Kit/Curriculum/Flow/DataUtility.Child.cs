using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Vadavizeza.Curriculum;

// The user, and the flow records of the child who is playing.
public abstract partial class DataUtility
{
    const string UserFile = "User.json";

    /// <summary>None until <see cref="LoadUserData"/>.</summary>
    public static Data.User? user => Child.User;

    public static SkippedCompetency skippedCompetencies => Child.Skipped;
    public static BlacklistGames blacklistGames => Child.Blacklist;
    public static CurriculumState CurriculumState => Child.State;
    public static GamePlayedCountData gamePlayedCount => Child.Played;

    internal static List<int> IgnoredIndices => Child.Ignored.IgnoredIndices;

    private protected static Pupil Child => Theatre.Keep<Pupil>();

    public static void LoadUserData()
    {
        var stored = InitFile(UserFile, Folders.Data)
            ? null
            : Files.Read(
                Path.Combine(Folders.Data, UserFile),
                text => text == "" ? new() : RecordJson.Read<Data.User>(text)
            );
        Child.User = (stored ?? new()) with { SessionID = ProfileSystem.SessionHandler?.SessionId ?? "" };
    }

    public static void SaveUserData() =>
        Files.Save(
            Path.Combine(Folders.Data, UserFile),
            RecordJson.Write((user ?? new()) with { SessionID = "" }, indent: true)
        );

    /// <summary>Makes an empty file if there is none, and answers whether it did.</summary>
    public static bool InitFile(string fileName, string path)
    {
        var file = Folders.Inside(path, fileName);
        if (Files.Exists(file))
            return false;
        Files.Save(file, "");
        return true;
    }

    /// <summary>Only into a file that is there.</summary>
    public static void WriteJsonIntoFile(string json, string path)
    {
        if (Files.Exists(path))
            Files.Save(path, json);
        else
            Log.Warning($"<color=red>Saving at path {path} failed! File does not exists!</color>");
    }

    /// <summary>Places a new child by its bucket, and anew if it has got another one, so the flow rules must be there.</summary>
    public static void LoadPlatformFlowData(string childId)
    {
        Child.Skipped = Store.Load<SkippedCompetency>(childId);
        Child.Blacklist = Store.Load<BlacklistGames>(childId);
        Child.State = Store.Load<CurriculumState>(childId);
        Child.Played = Store.Load<GamePlayedCountData>(childId);
        Child.Ignored = Store.Load<IgnoredIndicesData>(childId);
        CurriculumState.ChildId = childId;
        var isElsewhere =
            CurriculumState.Bucket is { Length: > 0 } before && DataSystem.Bucket != "" && before != DataSystem.Bucket;
        if (isElsewhere)
            ForgetPlace();
        CurriculumState.CheckIndexByBucket();
        if (isElsewhere)
            SavePlatformFlowData(childId);
    }

    public static void SavePlatformFlowData(string childId)
    {
        if (Child.IsDraft)
            return;
        Store.Save(skippedCompetencies, childId);
        Store.Save(blacklistGames, childId);
        Store.Save(CurriculumState, childId);
        Store.Save(gamePlayedCount, childId);
        if (IgnoredIndices.Count > 0)
            Store.Save(Child.Ignored, childId);
    }

    public static string GetStage() => flowRulesNormal.GetStage(CurriculumState.CurrentIndex);

    public static bool HasUpgraded() => flowRulesNormal.HasUpgraded(CurriculumState.CurrentIndex);

    public static int GetIndexByBucket() => flowRulesNormal.GetIndexByBucket();

    /// <summary>The position of the next puzzle; -1 if the child's stage has none.</summary>
    public static int GetPuzzleBotIndex() => flowRulesPB.GetIndex(GetStage(), CurriculumState.CurrentPuzzleBotIndex);

    private protected static void ForgetFlow()
    {
        Child.Skipped = new();
        Child.Blacklist = new();
        Child.State = new();
        Child.Played = new();
    }

    // Its age was wrong. What it was offered and has left was for that age, too.
    static void ForgetPlace()
    {
        Child.Skipped = new();
        Child.State = new()
        {
            ChildId = CurriculumState.ChildId,
            CurrentStage = DataSystem.Bucket.ToUpperInvariant(),
            TotalGamesCompleted = CurriculumState.TotalGamesCompleted,
        };
    }

    private protected static void SaveState()
    {
        if (!Child.IsDraft)
            Store.Save(CurriculumState);
    }
}
