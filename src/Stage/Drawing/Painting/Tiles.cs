using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>A part of a window's pixels in memory; the address is that of the window's upper left one.</summary>
readonly record struct PixelArea(nint Address, int RowBytes, SKRectI Area)
{
    public unsafe uint* Row(int y) => (uint*)(Address + (nint)y * RowBytes);
}

/// <summary>
/// Paints a frame into memory in tiles, which the game thread and the pool's take one by one. A tile is always painted
/// whole, so it looks the same whichever others are painted with it.
/// </summary>
sealed class Tiles : IThreadPoolWorkItem, IDisposable
{
    // For fewer it is not worth waking another processor.
    const int ForEachThread = 8;

    readonly SemaphoreSlim done = new(0);
    (PixelArea Pixels, SKSurface Surface)[] tiles = [];
    PixelArea cutFrom;
    DrawList list = null!;
    List<int> wanted = [];
    Hidden hidden = null!;
    int untaken;
    int unfinished;

    /// <param name="numbers">Of the tiles to paint, as in a <see cref="TileGrid"/> over the window.</param>
    public void Paint(DrawList frame, PixelArea window, List<int> numbers, Hidden behind)
    {
        if (window != cutFrom)
            Cut(window);
        if (numbers.Count == 0)
            return;
        (list, wanted, hidden, unfinished) = (frame, numbers, behind, numbers.Count);
        Volatile.Write(ref untaken, numbers.Count);
        for (
            var others = Math.Min(Environment.ProcessorCount - 1, (numbers.Count - 1) / ForEachThread);
            others > 0;
            others--
        )
            ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
        Execute();
        done.Wait();
    }

    // One who comes late finds nothing left, or joins the next frame.
    public void Execute()
    {
        while (Interlocked.Decrement(ref untaken) is >= 0 and var next)
        {
            var (pixels, surface) = tiles[wanted[next]];
            try
            {
                Replay.OnCanvas(list, surface.Canvas, pixels.Area, pixels, hidden.Before(wanted[next]));
            }
            catch (Exception error)
            {
                list.Failure = error;
            }
            if (Interlocked.Decrement(ref unfinished) == 0)
                done.Release();
        }
    }

    public void Dispose()
    {
        Array.ForEach(tiles, tile => tile.Surface.Dispose());
        (tiles, cutFrom) = ([], default);
    }

    unsafe void Cut(PixelArea window)
    {
        Dispose();
        cutFrom = window;
        var grid = new TileGrid(window.Area.Width, window.Area.Height);
        tiles = new (PixelArea, SKSurface)[grid.Count];
        for (var i = 0; i < tiles.Length; i++)
        {
            var area = grid[i];
            var info = new SKImageInfo(area.Width, area.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
            var corner = (nint)(window.Row(area.Top) + area.Left);
            tiles[i] = (window with { Area = area }, SKSurface.Create(info, corner, window.RowBytes));
            tiles[i].Surface.Canvas.Translate(-area.Left, -area.Top);
        }
    }
}
