using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Helps to draw pictures of regions.</summary>
static class RegionPictures
{
    /// <summary>The shape turned about the middle, so many times in all.</summary>
    public static SKPath[] Ring(int count, SKPath shape, float offset = 0) =>
        [.. Enumerable.Range(0, count).Select(i => Move(shape, 0, 0, 1, offset + i * 360f / count))];

    /// <summary>The shape and its mirror image.</summary>
    public static SKPath[] Twins(SKPath shape) => [shape, Move(shape, 0, 0, 1, 0, flip: true)];

    public static SKPath[] Twins(string svg) => Twins(D(svg));

    /// <summary>From now on, nothing is drawn where these lie.</summary>
    public static void CutOut(SKCanvas c, IEnumerable<Region> above)
    {
        foreach (var region in above)
        foreach (var piece in region.Pieces)
            c.ClipPath(piece, SKClipOperation.Difference, antialias: true);
    }

    /// <summary>Draws something along each piece, as far as nothing lies on top of it.</summary>
    public static void DrawAlong(SKCanvas c, IReadOnlyList<Region> regions, Action<SKPath> draw)
    {
        foreach (var (i, region) in regions.Index())
        {
            c.Save();
            CutOut(c, regions.Skip(i + 1));
            foreach (var piece in region.Pieces)
                draw(piece);
            c.Restore();
        }
    }

    /// <summary>As they wait for colour.</summary>
    public static void DrawEmpty(SKCanvas c, IEnumerable<Region> regions, string paper, float lift = 3)
    {
        foreach (var region in regions)
        foreach (var piece in region.Pieces)
            c.Cut(piece, paper, lift, wob: 0, shade: 0.7f);
    }
}
