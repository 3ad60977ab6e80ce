namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>A block on the grid. Places are counted in half cells, from the lower left.</summary>
public sealed record Placed(BlockKind Kind, int Column, int Row)
{
    public const int Halves = 2;

    public int Right => Column + Halves * Kind.Width;

    public int Top => Row + Halves * Kind.Height;

    /// <summary>With its left side between two cells.</summary>
    public Placed InLine() => this with { Column = Column - Column % Halves };

    /// <summary>In half cells, of the middle of its weight.</summary>
    public float Centre => Column + Halves * Kind.Centre.X;

    /// <summary>The half cells that it fills, at least by half.</summary>
    public IEnumerable<(int Column, int Row)> Cells
    {
        get
        {
            var corners = Kind.Corners;
            for (var column = 0; column < Halves * Kind.Width; column++)
            for (var row = 0; row < Halves * Kind.Height; row++)
                if (
                    IsMiddleOfPyramid(column) || Holds(corners, (new Vector2(column, row) + new Vector2(0.5f)) / Halves)
                )
                    yield return (Column + column, Row + row);
        }
    }

    public (float From, float To)? Flat(int row) =>
        Kind.FlatAt((row - Row) / (float)Halves) is var (from, to)
            ? (Column + Halves * from, Column + Halves * to)
            : null;

    /// <summary>It is the missing half of the other, and lies right on it.</summary>
    public bool Completes(Placed other) =>
        Kind.IsTriangle && other.Kind == Kind.Partner && (other.Column, other.Row) == (Column, Row);

    public bool Overlaps(Placed other) => Cells.Intersect(other.Cells).Any();

    // Its point is too thin to fill a half cell, but one can sit there.
    bool IsMiddleOfPyramid(int column) => Kind.Shape == BlockShape.Pyramid && column is 1 or 2;

    // The corners go round anticlockwise.
    static bool Holds(Vector2[] corners, Vector2 point)
    {
        for (var i = 0; i < corners.Length; i++)
        {
            var (side, way) = (corners[(i + 1) % corners.Length] - corners[i], point - corners[i]);
            if (side.X * way.Y - side.Y * way.X < -0.001f)
                return false;
        }
        return true;
    }
}
