/*
 * Searches a set of cells for the cheapest way from any start to any goal, spreading outwards by
 * cost. Each settled cell remembers the one it was reached from, and the way is read back from the
 * goal along these links.
 */
using Cell = (int Column, int Row);

namespace Corvanta.Zadarid;

/// <summary>Ways from cell to cell. Steps go straight or across corners.</summary>
public static class CellPaths
{
    /// <summary>
    /// Whole numbers near 1 to 1.4: one step across costs 14, the two straight ones round the
    /// corner 20.
    /// </summary>
    const int Straight = 10;
    const int Across = 14;

    /// <summary>The shortest way over these cells, with both its ends; empty if there is none.</summary>
    public static List<Cell> Find(HashSet<Cell> cells, IEnumerable<Cell> starts, HashSet<Cell> goals)
    {
        Dictionary<Cell, Cell?> from = [];
        PriorityQueue<(Cell Cell, Cell? From), int> open = new();
        foreach (var cell in starts.Where(cells.Contains))
            open.Enqueue((cell, null), 0);
        while (open.TryDequeue(out var next, out var cost))
        {
            // A cell may be queued several times. Its cheapest entry comes out first and settles
            // it; later ones are dropped here.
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

    static List<Cell> Back(Cell goal, Dictionary<Cell, Cell?> from)
    {
        List<Cell> way = [];
        // A start has no predecessor, which ends the loop; a start that is also a goal gives a way
        // of one cell.
        for (Cell? cell = goal; cell is { } at; cell = from[at])
            way.Insert(0, at);
        return way;
    }
}
