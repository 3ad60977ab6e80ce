using Corvanta.Look.Games.PuzzleBot;
using SkiaSharp;

namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>A piece before it is cut out of the picture.</summary>
/// <param name="Outline">In pixels of the board, from its upper left.</param>
/// <param name="Shape">Pieces of the same shape fit into each other's places.</param>
/// <param name="Label">Is written on it.</param>
sealed record Blank(SKPath Outline, string Shape, string Label = "")
{
    /// <summary>Of the board, in pixels: 6 units.</summary>
    public const float Board = 720;

    /// <summary>How much of its cell a loose shape fills.</summary>
    const float Filling = 0.78f;

    const int MostLoose = 9;

    /// <summary>Square cells with knobs.</summary>
    public static List<Blank> Jigsaw(int pieces)
    {
        var side = (int)MathF.Round(MathF.Sqrt(Math.Clamp(pieces, 4, 16)));
        var cell = Board / side;
        return [.. Enumerable.Range(0, side * side).Select(Cell)];

        Blank Cell(int i)
        {
            var outline = PuzzleParts.Shape(i, side, side, cell, cell);
            using var alone = Craft.Move(outline, -i % side * cell, -i / side * cell);
            return new(outline, string.Join(' ', alone.Points.Select(point => $"{point.X:0},{point.Y:0}")));
        }
    }

    /// <summary>Shapes that lie loose on the board, each somewhere else in every game.</summary>
    public static List<Blank> Loose(IReadOnlyList<string> shapes)
    {
        var side = shapes.Count <= 4 ? 2 : 3;
        var cell = Board / side;
        var cells = GameUtils.ShuffleList(Enumerable.Range(0, side * side));
        return [.. shapes.Take(cells.Count).Select((shape, i) => new Blank(Place(shape, cells[i]), shape))];

        SKPath Place(string shape, int at)
        {
            using var plain = ShapeOutlines.Of(shape);
            var (bounds, size) = (plain.TightBounds, cell / 200 * Filling);
            return Craft.Move(
                plain,
                (at % side + 0.5f) * cell - bounds.MidX * size,
                (at / side + 0.5f) * cell - bounds.MidY * size,
                size
            );
        }
    }

    /// <summary>So many shapes, of which only a few are different.</summary>
    public static List<string> Draw(int shapes, int different)
    {
        var kinds = GameUtils.ShuffleList(ShapeOutlines.Names).Take(Math.Max(1, different)).ToList();
        return [.. kinds.SelectMany(kind => Enumerable.Repeat(kind, Math.Min(shapes, MostLoose) / kinds.Count))];
    }
}
