using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>A part of a picture that takes one colour: often several pieces that mirror each other.</summary>
/// <param name="Name">It is stored under this.</param>
/// <param name="Pieces">Counted from the picture's middle, like its sketch.</param>
public sealed record Region(string Name, params SKPath[] Pieces)
{
    // Small fingers land beside small petals.
    const float Reach = 26;
    const float BetweenPoints = 4;

    // Of each piece.
    readonly Lazy<Vector2[][]> outlines = new(() => Array.ConvertAll(Pieces, OutlineOf));

    public static Region? At(IEnumerable<Region> regions, Vector2 place)
    {
        Region? nearest = null;
        var least = Reach;
        // What lies on top was drawn last.
        foreach (var region in regions.Reverse())
        foreach (var (piece, outline) in region.Pieces.Zip(region.outlines.Value))
        {
            if (piece.Contains(place.X, place.Y))
                return region;
            if (SKRect.Inflate(piece.Bounds, Reach, Reach).Contains(place.X, place.Y))
                foreach (var point in outline)
                    if (Vector2.Distance(point, place) is var distance && distance < least)
                        (nearest, least) = (region, distance);
        }
        return nearest;
    }

    /// <summary>A point where a finger finds it, and not what lies on top of it.</summary>
    public Vector2 SpotAmong(IReadOnlyList<Region> regions)
    {
        const int Steps = 14;
        var piece = Pieces[0].Bounds;
        var middle = new Vector2(piece.MidX, piece.MidY);
        return Enumerable
            .Range(0, Steps * Steps)
            .Select(i => new Vector2(
                piece.Left + piece.Width * (i % Steps + 0.5f) / Steps,
                piece.Top + piece.Height * (i / Steps + 0.5f) / Steps
            ))
            .Where(spot => Pieces[0].Contains(spot.X, spot.Y) && At(regions, spot) == this)
            .OrderBy(spot => Vector2.DistanceSquared(spot, middle))
            .FirstOrDefault(middle);
    }

    static Vector2[] OutlineOf(SKPath piece)
    {
        List<Vector2> points = [];
        using var line = new SKPathMeasure(piece, forceClosed: true);
        do for (var way = 0f; way < line.Length; way += BetweenPoints)
            points.Add(line.GetPosition(way) is var point ? new(point.X, point.Y) : default);
        while (line.NextContour());
        return [.. points];
    }
}
