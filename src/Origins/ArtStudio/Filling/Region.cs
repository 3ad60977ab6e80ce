using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>A part of a picture that takes one colour: often several pieces that mirror each other.</summary>
/// <param name="Name">It is stored under this.</param>
/// <param name="Pieces">Counted from the picture's middle, like its sketch.</param>
public sealed record Region(string Name, params SKPath[] Pieces)
{
    // Small fingers land beside small petals.
    const float Reach = 26;

    public static Region? At(IEnumerable<Region> regions, Vector2 place)
    {
        Region? nearest = null;
        var least = Reach;
        // What lies on top was drawn last.
        foreach (var region in regions.Reverse())
        foreach (var piece in region.Pieces)
        {
            if (piece.Contains(place.X, place.Y))
                return region;
            var bounds = new Box(
                new(piece.Bounds.Left, piece.Bounds.Top),
                new(piece.Bounds.Right, piece.Bounds.Bottom)
            );
            if (Vector2.Distance(bounds.Closest(place), place) is var distance && distance < least)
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
}
