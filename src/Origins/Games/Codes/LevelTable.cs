namespace Corvanta.Games.Codes;

/// <summary>A row of a table with the levels of a game.</summary>
interface ILevelRow
{
    int Level { get; }
}

/// <summary>The levels of this shelf's games, made by hand.</summary>
static class LevelTable
{
    /// <summary>The rows of a level. One that has none, such as those above the last, plays the level below it.</summary>
    public static List<T> RowsOf<T>(IEnumerable<T> rows, int level)
        where T : ILevelRow =>
        [
            .. rows.Where(row => row.Level <= level).GroupBy(row => row.Level).MaxBy(rows => rows.Key)
                ?? Enumerable.Empty<T>(),
        ];

    public static T Read<T>(string name)
        where T : new() =>
        GeneralJson.Read<T>(File.ReadAllText(ContentFolder.PathOf($"Common/Json/{name}.json"))) ?? new();
}
