namespace Corvanta.Vadavizeza.Curriculum;

// The child's place in the two flows.
public sealed partial class DataSystem
{
    /// <summary>The child has come into the stage of this name.</summary>
    public static event Action<string> OnStageUpgrade
    {
        add => Kept.StageUpgraded += value;
        remove => Kept.StageUpgraded -= value;
    }

    public static int CurriculumIndex => CurriculumState.CurrentIndex;
    public static int PuzzleBotIndex => CurriculumState.CurrentPuzzleBotIndex;

    /// <summary>Follows the curriculum index at each advance: setting it changes nothing.</summary>
    public static string CurrentStage
    {
        get => CurriculumState.CurrentStage;
        set => _ = value;
    }

    /// <summary>Empty past the end of the flow.</summary>
    public static string CurrentCompetency => Flow.ElementAtOrDefault(Math.Max(CurriculumIndex, 0))?.Competency ?? "";

    internal static List<CurriculumFlowData> Flow => curriculumFlow.CurriculumFlowData;

    public static CurriculumFlowData GetRowInFlow(int index) => Flow[index];

    public static PuzzleBotFlowData GetRowInFlowPuzzleBot(int index) => puzzleBotFlow.PuzzleBotFlowData[index];

    public static int GetCurriculumIndexByBucket() => GetIndexByBucket();

    public static bool CheckForGraduation() => GetStage() == "Extra";

    public static void SetCurriculumIndex(int index)
    {
        CurriculumState.CurrentIndex = index;
        SaveState();
    }

    public static void SkipIgnoredIndices(IReadOnlyCollection<int> indices)
    {
        var index = CurriculumIndex;
        while (indices.Contains(index))
            index++;
        SetCurriculumIndex(index);
    }

    /// <summary>Moves the child on by one row and answers its competency: empty at the end of the flow.</summary>
    public static string GetNextCompetencyInFlow() => AdvanceTo(Math.Min(CurriculumIndex + 1, Flow.Count));

    /// <summary>Moves on to the next puzzle of the child's stage; none if it has no puzzles.</summary>
    public static PuzzleBotFlowData? GetNextPuzzleBotInFlow()
    {
        CurriculumState.CurrentPuzzleBotIndex = GetPuzzleBotIndex();
        SavePlatformFlow();
        return puzzleBotFlow.PuzzleBotFlowData.ElementAtOrDefault(PuzzleBotIndex);
    }

    /// <summary>The child is placed again when its records are next loaded.</summary>
    public static void ResetPlatformFlowData()
    {
        ForgetFlow();
        SavePlatformFlow();
    }

    public static void SavePlatformFlow() => SavePlatformFlowData(ChildId);

    internal static string AdvanceTo(int index)
    {
        Log.Info($"GetNextCompetencyInFlow {Bucket}");
        // The stored stage tells of a crossing also where the position has jumped over the last row of a stage.
        var stageBefore = CurrentStage;
        CurriculumState.CurrentIndex = index;
        CurriculumState.CurrentStage = GetStage();
        AnnounceStageAfter(stageBefore);
        SavePlatformFlow();
        if (index >= Flow.Count)
            Log.Info("<color=red>Check for next stage</color>");
        return CurrentCompetency;
    }

    static void AnnounceStageAfter(string stageBefore)
    {
        if (Child.IsDraft || CurrentStage == stageBefore || CurrentStage == "")
            return;
        Log.Info("<color=red>Stage upgraded</color>");
        Bundles.DownloadController.OnStageUpgrade(CurrentStage);
        Guard.Raise(Kept.StageUpgraded, CurrentStage);
    }
}
