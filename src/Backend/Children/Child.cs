namespace Corvanta.Backend.Children;

/// <summary>A child's profile as it stood when it was looked up.</summary>
sealed class Child(JsonObject row)
{
    public const string NewerHalf = "Dovodizudud";
    public const string ClassicHalf = "Zadarid";

    static readonly string[] Unlisted = ["position", "id", "parent", "data_updated_at", "HeroPointData"];

    public string Id => row.Text("id");
    public string Name => row.Text("name");
    public string Half => row.Text("CurrentPlatform");
    public string StartingStage => row.Text("InitialStageAssigned");
    public long World => row.Number("world");
    public long WorldLevel => row.Number("world_level");
    public string GameLevels => row.Text("StemGameData");
    public long ProgressionLevel => row.Number("progression_level");

    /// <summary>In the classic half. After the last one, 15 or 30, it begins anew at 2.</summary>
    public long Grade => row.Number("level");
    public string DataId => row.Text("data_id");
    public string DataUpdatedAt => row.Text("data_updated_at");

    /// <summary>The profile as the list of children shows it.</summary>
    public JsonNode Describe()
    {
        // The game expects a list of stories, though no call reports one as read.
        var profile = new JsonObject { ["profID"] = Id, ["readStories"] = new JsonArray() };
        foreach (var (column, value) in row.Where(cell => !Unlisted.Contains(cell.Key)))
            profile[column] = value?.DeepClone();
        return profile;
    }
}
