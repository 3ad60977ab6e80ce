using SkiaSharp;

namespace Corvanta.Stage;

enum Cover : byte
{
    Partly,
    Empty,
    Solid,
}

/// <summary>
/// A large picture in cells. Filling pixels is what a frame costs: empty cells are left out, and solid ones are drawn
/// without blending.
/// </summary>
sealed class Coverage
{
    const int LargeSide = 384;
    const int CellSide = 48;
    const int MostCells = 16;
    const uint Opaque = 0xFF000000;

    readonly Cover[] cells;

    Coverage(Texture texture, SKRect source)
    {
        Columns = Math.Clamp((int)source.Width / CellSide, 1, MostCells);
        Rows = Math.Clamp((int)source.Height / CellSide, 1, MostCells);
        Version = texture.Version;
        cells = new Cover[Columns * Rows];
        var whole = SKRectI.Intersect(SKRectI.Ceiling(source, outwards: true), texture.Info.Rect);
        var size = new SKSize(source.Width / Columns, source.Height / Rows);
        for (var cell = 0; cell < cells.Length; cell++)
        {
            var corner = source.Location + new SKPoint(cell % Columns * size.Width, cell / Columns * size.Height);
            // Filtering reaches into the neighbours.
            var reach = SKRectI.Ceiling(SKRect.Inflate(SKRect.Create(corner, size), 1, 1), outwards: true);
            cells[cell] = Look(texture, SKRectI.Intersect(reach, whole));
        }
    }

    public int Columns { get; }
    public int Rows { get; }

    /// <summary>The texture's version when it was looked over.</summary>
    public int Version { get; }

    /// <summary>Counted from the upper left.</summary>
    public Cover this[int column, int row] => cells[row * Columns + column];

    /// <summary>None for a small picture.</summary>
    public static Coverage? Survey(Texture texture, SKRect source)
    {
        if (Math.Max(source.Width, source.Height) < LargeSide || !texture.TryUse())
            return null;
        var coverage = new Coverage(texture, source);
        texture.LetGo();
        return coverage;
    }

    static unsafe Cover Look(Texture texture, SKRectI cell)
    {
        var (empty, solid) = (true, true);
        for (var row = cell.Top; row < cell.Bottom && (empty || solid); row++)
        {
            var pixels = new ReadOnlySpan<uint>(texture.Pixels + row * texture.Width + cell.Left, cell.Width);
            empty = empty && !pixels.ContainsAnyExcept(0u);
            solid = solid && !pixels.ContainsAnyExceptInRange(Opaque, uint.MaxValue);
        }
        return empty ? Cover.Empty
            : solid ? Cover.Solid
            : Cover.Partly;
    }
}
