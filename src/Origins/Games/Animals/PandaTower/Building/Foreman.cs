namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>Knows how to go on with any tower. He shows it to a child that asks for help, and tries out every level.</summary>
public static class Foreman
{
    // Who has thought about so many towers gives up.
    const int Patience = 1500;

    // So many half cells further aside he rather goes than to stand between two cells.
    const float OutOfLine = 1.1f;

    /// <summary>What to put down, one after the other, until the leaves are reached; none if these blocks don't do it.</summary>
    public static List<Placed>? Plan(
        TowerLevel level,
        IReadOnlyList<Placed> pile,
        IReadOnlyDictionary<BlockKind, int> stock
    )
    {
        var (patience, seen) = (Patience, new HashSet<string>());
        List<Placed> steps = [];
        return Go([.. pile], new(stock)) ? steps : null;

        bool Go(List<Placed> now, Dictionary<BlockKind, int> left)
        {
            if (now.Exists(block => Reaches(level, block)))
                return true;
            if (patience-- < 0 || !seen.Add(string.Join(' ', now.Select(block => $"{block}").Order())))
                return false;
            foreach (var step in Steps(level, now, left))
            {
                var next = With(now, step);
                if (!Balance.Stands(next))
                    continue;
                left[step.Kind]--;
                steps.Add(step);
                if (Go(next, left))
                    return true;
                steps.RemoveAt(steps.Count - 1);
                left[step.Kind]++;
            }
            return false;
        }
    }

    /// <summary>The panda can eat from there.</summary>
    public static bool Reaches(TowerLevel level, Placed block) => Lookouts(level, block, underLeaves: true).Any();

    /// <summary>It touches the upper edge of the grid.</summary>
    public static bool IsOnTop(TowerLevel level, Placed block) => Lookouts(level, block, underLeaves: false).Any();

    /// <summary>Where on this block the panda can stand at the upper edge of the grid. A slanted side is no place for that.</summary>
    public static IEnumerable<(int Column, int Row)> Lookouts(TowerLevel level, Placed block, bool underLeaves) =>
        block.Cells.Where(cell =>
            cell.Row == level.Height * Placed.Halves - 1
            && (!underLeaves || level.Leaves.Contains(cell.Column / Placed.Halves))
        );

    /// <summary>Two halves become one.</summary>
    public static List<Placed> With(IReadOnlyList<Placed> pile, Placed added) =>
        pile.FirstOrDefault(added.Completes) is { } half
            ? [.. pile.Where(block => block != half), added with { Kind = added.Kind.Whole }]
            : [.. pile, added];

    /// <summary>Where it comes down, straight below.</summary>
    public static Placed Fall(IEnumerable<Placed> pile, Placed block) =>
        block with
        {
            Row = pile.Where(other =>
                    other.Top <= block.Row && other.Column < block.Right && other.Right > block.Column
                )
                .Select(other => other.Top)
                .DefaultIfEmpty(0)
                .Max(),
        };

    /// <summary>It lies inside the grid, on nothing else and on no lantern.</summary>
    public static bool IsFree(TowerLevel level, IReadOnlyList<Placed> pile, Placed block) =>
        block is { Column: >= 0, Row: >= 0 }
        && block.Right <= level.Width * Placed.Halves
        && block.Top <= level.Height * Placed.Halves
        && !MeetsLantern(level, block)
        && pile.All(other => block.Completes(other) || !block.Overlaps(other));

    public static bool MeetsLantern(TowerLevel level, Placed block) =>
        block.Cells.Any(cell => level.Lanterns.Contains((cell.Column / Placed.Halves, cell.Row / Placed.Halves)));

    // The likeliest first: in the middle under the leaves, wide ones below, and in line with the cells.
    static List<Placed> Steps(TowerLevel level, List<Placed> pile, Dictionary<BlockKind, int> left)
    {
        var height = pile.Select(block => block.Top).DefaultIfEmpty(0).Max();
        var goal = (float)level.Leaves.Average(column => column + 0.5f) * Placed.Halves;
        List<Placed> steps = [];
        foreach (var (kind, count) in left)
        {
            if (count < 1)
                continue;
            steps.AddRange(pile.Select(half => half with { Kind = kind }).Where(step => pile.Exists(step.Completes)));
            if (kind.IsUpperHalf)
                continue;
            for (var column = 0; column <= (level.Width - kind.Width) * Placed.Halves; column++)
            {
                var step = Fall(pile, new Placed(kind, column, int.MaxValue));
                if (step.Top > height)
                    steps.Add(step);
            }
        }
        return steps
            .Where(step => IsFree(level, pile, step))
            .OrderBy(step =>
                Math.Abs(step.Centre - goal)
                - step.Kind.Width * 1.5f
                + (step.Kind.IsTriangle ? 3 : 0)
                + (step == step.InLine() ? 0 : OutOfLine)
            )
            .ToList();
    }
}
