using System.Text.Json.Nodes;

namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>One level of the table: how large the grid is, where leaves hang and lanterns stand in the way, and the blocks.</summary>
/// <param name="Leaves">The columns under the leaves, in cells from the left.</param>
/// <param name="Lanterns">Cells that are taken.</param>
/// <param name="Stock">How many of each kind there are, in the order of the shelf.</param>
/// <param name="New">What the child sees here for the first time.</param>
public sealed record TowerLevel(
    int Number,
    int Width,
    int Height,
    string Pattern,
    IReadOnlyList<int> Leaves,
    IReadOnlyList<(int Column, int Row)> Lanterns,
    OrderedDictionary<BlockKind, int> Stock,
    BlockKind? New
)
{
    public const string Table = "divado";
    public const int Count = 40;

    const string None = "nil";

    public bool IsLeafyAllOver => Leaves.Count == Width;

    /// <summary>After the last level the first comes again. Of a damaged table, the nearest level is played.</summary>
    public static TowerLevel ForGrade(int grade)
    {
        var wanted = (Math.Max(1, grade) - 1) % Count + 1;
        return GameTables.Read(Table).Select(Read).OfType<TowerLevel>().MinBy(level => Math.Abs(level.Number - wanted))
            ?? throw new InvalidDataException($"The table {Table} has no level.");
    }

    static TowerLevel? Read(JsonObject? row)
    {
        try
        {
            return row == null ? null : Parse(row);
        }
        catch (Exception error) when (error is FormatException or IndexOutOfRangeException or ArgumentException)
        {
            Log.Warning($"The level {row!["level"]} of {Table} cannot be read: {error.Message}");
            return null;
        }
    }

    static TowerLevel Parse(JsonObject row)
    {
        var (width, height) = Pair(row.Text("gridSize"));
        var leaves = row.Text("leafClump");
        var shapes = Items(row.Text("shape"));
        var (sizes, turns) = (Items(row.Text("dimension")), Items(row.Text("orientation")));
        var counts = Items(row.Text("quantity"));
        OrderedDictionary<BlockKind, int> stock = [];
        BlockKind? news = null;
        foreach (var (i, shape) in shapes.Index())
        {
            var kind = KindOf(shape, Pair(sizes[i]), Pair(turns[i]));
            stock[kind] = stock.GetValueOrDefault(kind) + int.Parse(counts[i]);
            news = shape == row.Text("newBlock") ? kind : news;
        }
        return new(
            int.Parse(row.Text("level")),
            width,
            height,
            row.Text("pattern"),
            leaves is "" or None
                ? [.. Enumerable.Range(0, width)]
                : [.. leaves.Trim('[', ']').Split(',').Select(column => int.Parse(column) - 1)],
            [.. Items(row.Text("blockers")).Select(Pair).Select(cell => (cell.X - 1, cell.Y - 1))],
            stock,
            news
        );
    }

    static string[] Items(string text) => text is "" or None ? [] : text.Split('|');

    static (int X, int Y) Pair(string text) =>
        text.Trim('[', ']').Split(',') is [var x, var y, ..]
            ? (int.Parse(x), int.Parse(y))
            : throw new FormatException(text);

    static BlockKind KindOf(string text, (int X, int Y) size, (int X, int Y) turn)
    {
        BlockShape[] known = [BlockShape.Pyramid, BlockShape.Rectangle, BlockShape.Square, BlockShape.Trapezium];
        var shape = known
            .Where(each => text.Contains($"{each}", StringComparison.OrdinalIgnoreCase))
            .DefaultIfEmpty(BlockShape.Triangle)
            .First();
        return new(
            shape,
            size.X,
            size.Y,
            IsRight: shape == BlockShape.Triangle && turn.X < 0,
            IsUpturned: shape is BlockShape.Triangle or BlockShape.Trapezium && turn.Y < 0
        );
    }
}
