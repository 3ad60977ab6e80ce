namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>The grid on which a level is built, as large as the stage allows.</summary>
sealed class Site
{
    const float MostHeight = 7.05f;
    const float MostWidth = 6.1f;
    const float LargestCell = 1.4f;

    // A finger may stray so far beside the grid.
    const float Margin = 0.8f;

    public Site(TowerLevel level)
    {
        Level = level;
        Cell = Math.Min(LargestCell, Math.Min(MostHeight / level.Height, MostWidth / level.Width));
        Corner = Grove.Board - new Vector2(level.Width * Cell / 2, 0);
    }

    public TowerLevel Level { get; }

    /// <summary>The side of a cell.</summary>
    public float Cell { get; }

    public float Half => Cell / Placed.Halves;

    /// <summary>The lower left one.</summary>
    public Vector2 Corner { get; }

    public Vector2 MiddleOf(int column, int row) => Corner + new Vector2(column + 0.5f, row + 0.5f) * Cell;

    public Vector2 MiddleOf(Placed block) =>
        Corner + new Vector2(block.Column + block.Kind.Width, block.Row + block.Kind.Height) * Half;

    public bool IsNear(Vector2 place) =>
        new Box(Corner, Corner + new Vector2(Level.Width, Level.Height) * Cell).Grown(Margin).Contains(place);

    /// <summary>The nearest place on the grid for a block whose middle is here.</summary>
    public Placed Nearest(BlockKind kind, Vector2 middle)
    {
        var at = (middle - Corner) / Half - new Vector2(kind.Width, kind.Height);
        return new(
            kind,
            Math.Clamp((int)MathF.Round(at.X), 0, Placed.Halves * (Level.Width - kind.Width)),
            Math.Clamp((int)MathF.Round(at.Y), 0, Placed.Halves * (Level.Height - kind.Height))
        );
    }
}
