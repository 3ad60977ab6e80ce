namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Which positions of a flow belong to which stage.</summary>
public sealed class HardcodedFlowRules
{
    public List<StageData> stageData = [];

    /// <summary>Empty for a position that no stage holds.</summary>
    public string GetStage(int curIndex) => Holding(Math.Max(curIndex, 1));

    public int GetStartIndex(string stage) => Named(stage)?.startIndex ?? -1;

    public int GetLastIndex(string stage) => Named(stage)?.endIndex ?? -1;

    /// <summary>Whether this is the last position of its stage.</summary>
    public bool HasUpgraded(int curIndex) => curIndex == GetLastIndex(GetStage(curIndex));

    /// <summary>One before the stage in which the user starts; -1 if there is no such stage.</summary>
    public int GetIndexByBucket() =>
        stageData.Find(entry => entry.stage.Equals(DataSystem.Bucket, StringComparison.OrdinalIgnoreCase)) is { } start
            ? start.startIndex - 1
            : -1;

    /// <summary>The next position when going round and round the child's stage.</summary>
    public int GetIndex(string curStage, int curIndex)
    {
        var stage = curIndex < 1 ? stageData.FirstOrDefault()?.stage : Holding(curIndex);
        if (stage == curStage && curIndex < GetLastIndex(curStage))
            return curIndex + 1;
        Log.Info(
            stage == curStage ? "<color=red>PB reached last index</color>" : "<color=red>PB reached new stage</color>"
        );
        return GetStartIndex(curStage);
    }

    string Holding(int index) =>
        stageData.Find(entry => entry.startIndex <= index && index <= entry.endIndex)?.stage ?? "";

    StageData? Named(string stage) => stageData.Find(entry => entry.stage == stage);
}

/// <summary>A stage with its first and its last position.</summary>
public sealed class StageData
{
    public string stage = "";
    public int startIndex;
    public int endIndex;
}
