namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>The way up a tower, from block to block, over its half cells. Steps go straight or across corners.</summary>
static class Climb
{
    const int Straight = 10;
    const int Across = 14;

    /// <summary>The shortest way from the ground to one of these cells; empty if there is none.</summary>
    public static List<(int Column, int Row)> Find(HashSet<(int Column, int Row)> cells, HashSet<(int, int)> goals)
    {
        Dictionary<(int Column, int Row), (int Column, int Row)?> from = [];
        PriorityQueue<((int Column, int Row) Cell, (int Column, int Row)? From), int> open = new();
        foreach (var cell in cells.Where(cell => cell.Row == 0))
            open.Enqueue((cell, null), 0);
        while (open.TryDequeue(out var next, out var cost))
        {
            if (!from.TryAdd(next.Cell, next.From))
                continue;
            if (goals.Contains(next.Cell))
                return Back(next.Cell, from);
            for (var x = -1; x <= 1; x++)
            for (var y = -1; y <= 1; y++)
                if (
                    (next.Cell.Column + x, next.Cell.Row + y) is var cell
                    && cells.Contains(cell)
                    && !from.ContainsKey(cell)
                )
                    open.Enqueue((cell, next.Cell), cost + (x == 0 || y == 0 ? Straight : Across));
        }
        return [];
    }

    static List<(int, int)> Back(
        (int Column, int Row) goal,
        Dictionary<(int Column, int Row), (int Column, int Row)?> from
    )
    {
        List<(int, int)> way = [];
        for ((int, int)? cell = goal; cell is { } at; cell = from[at])
            way.Insert(0, at);
        return way;
    }
}
