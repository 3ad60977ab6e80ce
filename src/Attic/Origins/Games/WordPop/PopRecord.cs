namespace Corvanta.Games.Town.WordPop;

/// <summary>A child's answers at each level, in a file of their own: "RevoVer/CHILD/RevoVer.json".</summary>
public sealed class PopRecord
{
    public List<PopLevelRecord> analyticsLevelData = [];

    /// <summary>With an entry for each level up to the child's own.</summary>
    public static PopRecord ProcessGameData(string appName)
    {
        var record = Files.Read(PathOf(appName), RecordJson.Read<PopRecord>) ?? new();
        var levels = record.analyticsLevelData;
        while (levels.Count < Constants.CURRENT_LEVEL)
            levels.Add(new());
        if (Constants.CURRENT_LEVEL > 0)
            levels[Constants.CURRENT_LEVEL - 1].currentLevel = Constants.CURRENT_LEVEL - 1;
        return record;
    }

    public void SaveGameData(string appName) => Files.Save(PathOf(appName), RecordJson.Write(this));

    static string PathOf(string appName) =>
        Path.Combine(Folders.Data, appName, $"{Constants.USER_CHILD_PROFILE_ID}", $"{appName}.json");
}

public sealed class PopLevelRecord
{
    public int currentLevel;
    public int correctAnswers;
    public int wrongAnswers;
    public int blankAnswers;
}
