namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>A place in the maze, counted from where the bug sets out.</summary>
readonly record struct Cell(int X, int Y)
{
    /// <summary>How far apart two neighbours lie, in units.</summary>
    public const float Size = 2.5f;

    public static readonly Cell Up = new(0, 1);
    public static readonly Cell Left = new(-1, 0);
    public static readonly Cell Right = new(1, 0);
    public static readonly Cell[] Directions = [Up, Right, new(0, -1), Left];

    public Vector2 Place => new Vector2(X, Y) * Size;

    public static Cell operator +(Cell a, Cell b) => new(a.X + b.X, a.Y + b.Y);

    public static Cell operator -(Cell a, Cell b) => new(a.X - b.X, a.Y - b.Y);
}
