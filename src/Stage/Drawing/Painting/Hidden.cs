using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>Knows how much of a frame lies behind opaque paper: clouds, say, that hide a whole room.</summary>
sealed class Hidden
{
    // A tile is looked at in eight times eight blocks, with a bit for each.
    const int Blocks = 8;
    const int Side = TileGrid.Side / Blocks;
    const ulong EachRow = 0x0101010101010101;

    int[] firstSeen = [];

    /// <summary>On this tile, nothing of the calls before this one can be seen.</summary>
    public int Before(int tile) => firstSeen[tile];

    public void Find(DrawList list, TileGrid grid)
    {
        if (firstSeen.Length != grid.Count)
            firstSeen = new int[grid.Count];
        for (var tile = 0; tile < firstSeen.Length; tile++)
            firstSeen[tile] = FirstSeen(list.Opaque, grid[tile]);
    }

    // From the front to the back, until nothing shines through.
    static int FirstSeen(List<(SKRectI Area, int Call)> opaque, SKRectI tile)
    {
        var covered = 0ul;
        for (var i = opaque.Count - 1; i >= 0; i--)
        {
            covered |= BlocksUnder(opaque[i].Area, tile);
            if (covered == ulong.MaxValue)
                return opaque[i].Call;
        }
        return 0;
    }

    // A tile at the window's edge may be smaller: what it lacks is covered, too.
    static ulong BlocksUnder(SKRectI area, SKRectI tile)
    {
        var (left, right) = Between(area.Left, area.Right, tile.Left, tile.Right);
        var (top, bottom) = Between(area.Top, area.Bottom, tile.Top, tile.Bottom);
        if (left >= right || top >= bottom)
            return 0;
        var row = 0xFFul >> (Blocks - (right - left)) << left;
        return row * EachRow & ulong.MaxValue >> Blocks * (Blocks - (bottom - top)) << Blocks * top;
    }

    static (int First, int End) Between(int from, int to, int start, int end) =>
        (from <= start ? 0 : (from - start + Side - 1) / Side, to >= end ? Blocks : (to - start) / Side);
}
