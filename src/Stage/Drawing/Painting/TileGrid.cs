using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>A window cut into tiles, which are numbered row by row from the upper left.</summary>
readonly record struct TileGrid(int Width, int Height)
{
    /// <summary>Small enough to stay in a processor's cache through all the layers of a frame.</summary>
    public const int Side = 64;

    public int Columns => (Width + Side - 1) / Side;

    public int Count => Columns * ((Height + Side - 1) / Side);

    /// <summary>A tile's pixels.</summary>
    public SKRectI this[int tile]
    {
        get
        {
            var (left, top) = (tile % Columns * Side, tile / Columns * Side);
            return new SKRectI(left, top, Math.Min(left + Side, Width), Math.Min(top + Side, Height));
        }
    }

    /// <summary>Neighbours in a row become one rectangle, and so do equally wide ones below each other.</summary>
    public void Join(List<int> tiles, List<SKRectI> areas)
    {
        areas.Clear();
        foreach (var tile in tiles)
        {
            var area = this[tile];
            if (areas.Count > 0 && areas[^1] is var last && last.Right == area.Left && last.Top == area.Top)
                areas[^1] = SKRectI.Union(last, area);
            else
                areas.Add(area);
        }
        for (var i = areas.Count - 1; i > 0; i--)
        for (var above = i - 1; above >= 0; above--)
            if (
                areas[above] is var upper
                && upper.Bottom == areas[i].Top
                && upper.Left == areas[i].Left
                && upper.Right == areas[i].Right
            )
            {
                areas[above] = SKRectI.Union(upper, areas[i]);
                areas.RemoveAt(i);
                break;
            }
    }
}
