using System.Text.Json.Nodes;

namespace Corvanta.ProfileToGameFlow;

/// <summary>The level that each child of the family has reached in each of the classic activity games.</summary>
public static class StemGameTable
{
    const string Beginning =
        "{ DiviDeduruduv : 1 , GameDuzOzo : 1 , GameDivAdo : 1 , ZoraZovezOdu : 1 , GameShopping_UK : 1 , GameShopping_USA : 1 }";

    /// <summary>By the child's id; the levels are texts.</summary>
    public static Dictionary<string, JsonObject> Children => Theatre.Keep<State>().Children;

    /// <summary>Starts the table anew from what the server has said.</summary>
    public static void SaveStemGameData(IUserDataService family)
    {
        Children.Clear();
        foreach (var child in family.UserData.AllChildProfiles)
            Children[child.profID] = Read(child.StemGameData) is { Count: > 0 } levels ? levels : Read(Beginning);
    }

    static JsonObject Read(string? record)
    {
        var levels = new JsonObject();
        foreach (var entry in (record ?? "").Split(['{', '}', ',']))
            if (entry.Split(':', StringSplitOptions.TrimEntries) is [var game, var level, ..])
                levels[game] = level;
        return levels;
    }

    sealed class State
    {
        public Dictionary<string, JsonObject> Children { get; } = [];
    }
}
