namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>
/// A way that winds upwards past all right leaves. Side ways lead to the wrong ones: each leaves right before a right
/// leaf, so that the child has a choice there. The first leaf is for getting to know the bug.
/// </summary>
sealed class Maze
{
    const int BeforeFirstLeaf = 3;
    const int BetweenLeaves = 3;
    const int BehindLastLeaf = 3;
    const int BetweenTurns = 2;

    // As much of it is in sight as of the right way: the leaf alone tells.
    const int BranchLength = 3;
    const float TurnChance = 0.45f;

    // The bugs wait there to be chosen.
    const int LastRowOfLawn = 1;

    readonly List<Cell> way = [new(0, 0)];
    readonly List<Cell[]> branches = [];
    readonly HashSet<Cell> taken = [];
    readonly HashSet<Cell> closed = [];

    Maze(int leaves)
    {
        Leaves = [.. Enumerable.Range(0, leaves).Select(leaf => BeforeFirstLeaf + leaf * BetweenLeaves)];
        Wind(Leaves[^1] + BehindLastLeaf);
        taken.UnionWith(way);
    }

    public IReadOnlyList<Cell> Way => way;

    /// <summary>The steps of the way on which the right leaves lie.</summary>
    public IReadOnlyList<int> Leaves { get; }

    /// <summary>Each begins beside its junction, and there lies a wrong leaf.</summary>
    public IReadOnlyList<Cell[]> Branches => branches;

    /// <param name="branches">There are fewer, if there are not so many leaves to choose from.</param>
    public static Maze Of(int leaves, int branches)
    {
        while (true)
        {
            var maze = new Maze(leaves);
            if (Enumerable.Range(1, Math.Min(branches, leaves - 1)).All(leaf => maze.Branch(maze.Leaves[leaf] - 1)))
                return maze;
        }
    }

    public bool IsOpen(Cell cell) => taken.Contains(cell) && !closed.Contains(cell);

    public void Close(Cell cell) => closed.Add(cell);

    public int StepOf(Cell cell) => way.IndexOf(cell);

    /// <summary>Where a side way leaves the main one.</summary>
    public Cell JunctionOf(Cell branch) => way.First(cell => Cell.Directions.Contains(cell - branch));

    /// <summary>The steps from one cell to another, without the first.</summary>
    public List<Cell> GetPathToTile(Cell from, Cell to)
    {
        var before = new Dictionary<Cell, Cell> { [from] = from };
        var next = new Queue<Cell>([from]);
        while (next.TryDequeue(out var cell) && cell != to)
            foreach (var neighbour in Cell.Directions.Select(direction => cell + direction))
                if (IsOpen(neighbour) && before.TryAdd(neighbour, cell))
                    next.Enqueue(neighbour);
        List<Cell> route = [];
        for (var cell = to; before.ContainsKey(cell) && cell != from; cell = before[cell])
            route.Insert(0, cell);
        return route;
    }

    // It never turns down, and so never meets itself.
    void Wind(int steps)
    {
        var (direction, straight) = (Cell.Up, 0);
        while (way.Count <= steps)
        {
            if (way.Count > BetweenTurns && straight >= BetweenTurns && Chance.Value < TurnChance)
                (direction, straight) = (
                    direction != Cell.Up ? Cell.Up
                    : Chance.Value < 0.5f ? Cell.Left
                    : Cell.Right,
                    0
                );
            way.Add(way[^1] + direction);
            straight++;
        }
    }

    // It must touch nothing but its junction.
    bool Branch(int junction)
    {
        var start = way[junction];
        Cell[] directions = [.. Cell.Directions];
        directions.Shuffle();
        foreach (var direction in directions)
        {
            var cells = new Cell[BranchLength];
            for (var (i, cell) = (0, start); i < cells.Length; i++)
                cells[i] = cell += direction;
            if (!cells.All(cell => IsFree(cell, except: start)))
                continue;
            branches.Add(cells);
            taken.UnionWith(cells);
            return true;
        }
        return false;
    }

    bool IsFree(Cell cell, Cell except) =>
        cell.Y > LastRowOfLawn
        && !taken.Contains(cell)
        && Cell.Directions.All(direction => cell + direction == except || !taken.Contains(cell + direction));
}
