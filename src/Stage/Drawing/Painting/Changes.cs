using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>
/// Finds out where a frame differs from the one before. Each tile of the window has a mark, mixed from all that is drawn
/// on it in its order: where the marks are equal, so are the pictures.
/// </summary>
sealed class Changes
{
    TileGrid grid;
    ulong[] before = [];
    ulong[] marks = [];
    uint frame;
    int marking;
    bool isForgotten;

    /// <summary>The numbers of the tiles that have changed.</summary>
    public List<int> Tiles { get; } = [];

    /// <summary>The same as a few rectangles.</summary>
    public List<SKRectI> Areas { get; } = [];

    /// <summary>What lies behind opaque paper is no change.</summary>
    public Hidden Hidden { get; } = new();

    /// <summary>The next frame will count as changed all over.</summary>
    public void Forget() => isForgotten = true;

    public void Find(DrawList list, TileGrid window)
    {
        if (window != grid)
            (grid, before, marks, isForgotten) = (window, new ulong[window.Count], new ulong[window.Count], true);
        (before, marks) = (marks, before);
        Array.Clear(marks);
        frame++;
        Hidden.Find(list, grid);
        for (marking = 0; marking < list.Calls.Length; marking++)
            Mark(list, list.Calls[marking]);
        Tiles.Clear();
        for (var tile = 0; tile < marks.Length; tile++)
            if (isForgotten || marks[tile] != before[tile])
                Tiles.Add(tile);
        grid.Join(Tiles, Areas);
        isForgotten = false;
    }

    void Mark(DrawList list, in DrawCall call)
    {
        var (texture, area) = (call.Texture, call.Area);
        var mark = (ulong)
            HashCode.Combine((int)call.Kind, call.Clip, texture?.Id, texture?.Version, call.Styling, call.IsSolid);
        if (call.Kind == CallKind.Triangles)
            MarkTriangles(list, call, mark);
        else if (call.Kind == CallKind.Canvas)
            // Nobody knows what it is going to draw.
            Mark(area, Mix(mark, frame));
        else
            Mark(area, Mix(mark, (ulong)HashCode.Combine(area, call.Colour, (int)call.Masking)));
    }

    void MarkTriangles(DrawList list, in DrawCall call, ulong callsMark)
    {
        var indices = list.Indices.AsSpan(call.FirstIndex, call.Indices);
        for (var i = 0; i < indices.Length; i += 3)
        {
            var mark = callsMark;
            var (low, high) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
            foreach (var index in indices.Slice(i, 3))
            {
                var corner = call.FirstCorner + index;
                var position = list.Positions[corner];
                (low, high) = (Vector2.MinNative(low, position), Vector2.MaxNative(high, position));
                mark = Mix(mark, Unsafe.BitCast<Vector2, ulong>(position));
                mark = Mix(mark, Unsafe.BitCast<Vector2, ulong>(list.Texels[corner]));
                mark = Mix(mark, (uint)list.Colours[corner]);
            }
            Mark(DrawCall.AreaOf(new Box(low, high), call.Clip), mark);
        }
    }

    void Mark(SKRectI area, ulong mark)
    {
        var right = (area.Right + TileGrid.Side - 1) / TileGrid.Side;
        for (var top = area.Top / TileGrid.Side * TileGrid.Side; top < area.Bottom; top += TileGrid.Side)
        for (var column = area.Left / TileGrid.Side; column < right; column++)
        {
            var tile = top / TileGrid.Side * grid.Columns + column;
            if (marking >= Hidden.Before(tile))
                marks[tile] = Mix(marks[tile], mark);
        }
    }

    static ulong Mix(ulong mark, ulong more)
    {
        var high = Math.BigMul(mark ^ more ^ 0x9E3779B97F4A7C15, 0xD6E8FEB86659FD93, out var low);
        return high ^ low;
    }
}
