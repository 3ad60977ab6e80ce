using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvanta.Games.Codes;

/// <summary>A row of a table with the levels of a game.</summary>
interface ILevelRow
{
    int Level { get; }
}

/// <summary>The levels of this shelf's games, made by hand.</summary>
static class LevelTable
{
    /// <summary>
    /// The rows of a level. One that has none plays the level below it, and after the last one the first comes again.
    /// </summary>
    public static List<T> Read<T>(string name, int level)
        where T : class, ILevelRow
    {
        var levels = Read(name, row => GeneralJson.Read<T>(row.ToJsonString())!).ToLookup(row => row.Level);
        var last = levels.Select(rows => rows.Key).DefaultIfEmpty(1).Max();
        var now = (level - 1) % last + 1;
        return [.. levels.Where(rows => rows.Key <= now).MaxBy(rows => rows.Key) ?? Enumerable.Empty<T>()];
    }

    /// <summary>All rows of a table, which is shorter by what is damaged.</summary>
    public static IEnumerable<T> Read<T>(string name, Func<JsonObject, T> read)
        where T : class
    {
        var table = JsonNode.Parse(File.ReadAllText(ContentFolder.PathOf($"Common/Json/{name}.json")));
        // Most of them stand in an object, under a name of their own.
        var rows = table as JsonArray ?? table?.AsObject().Select(list => list.Value).OfType<JsonArray>().First();
        return rows!.OfType<JsonObject>().Select(TryToRead).OfType<T>();

        T? TryToRead(JsonObject row)
        {
            try
            {
                return read(row);
            }
            catch (Exception error)
                when (error is FormatException or InvalidOperationException or IndexOutOfRangeException or JsonException
                )
            {
                Log.Warning($"A row of the table \"{name}\" cannot be read: {error.Message}");
                return null;
            }
        }
    }
}
