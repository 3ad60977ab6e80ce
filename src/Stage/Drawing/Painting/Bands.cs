using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>Rows of a window's pixels in memory; the address is that of the window's top row.</summary>
readonly record struct PixelRows(nint Address, int RowBytes, int Top, int Bottom, int Width)
{
    public SKRectI Area => new(0, Top, Width, Bottom);

    public unsafe uint* Row(int y) => (uint*)(Address + (nint)y * RowBytes);
}

/// <summary>Paints a frame into memory in horizontal bands, which the game thread and the pool's take one by one.</summary>
sealed class Bands : IThreadPoolWorkItem, IDisposable
{
    // Low enough to stay in a processor's cache through all the layers of a frame.
    const int RowsInBand = 32;

    readonly SemaphoreSlim done = new(0);
    (PixelRows Rows, SKSurface Surface)[] bands = [];
    PixelRows cutFrom;
    DrawList list = null!;
    int untaken;
    int unfinished;

    public void Paint(DrawList frame, PixelRows window)
    {
        if (window != cutFrom)
            Cut(window);
        if (bands.Length == 0)
            return;
        (list, unfinished) = (frame, bands.Length);
        Volatile.Write(ref untaken, bands.Length);
        for (var others = Math.Min(Environment.ProcessorCount, bands.Length) - 1; others > 0; others--)
            ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
        Execute();
        done.Wait();
    }

    // One who comes late finds nothing left, or joins the next frame.
    public void Execute()
    {
        while (Interlocked.Decrement(ref untaken) is >= 0 and var band)
        {
            var (rows, surface) = bands[band];
            try
            {
                Replay.OnCanvas(list, surface.Canvas, rows.Area, rows);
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
        Array.ForEach(bands, band => band.Surface.Dispose());
        (bands, cutFrom) = ([], default);
    }

    unsafe void Cut(PixelRows window)
    {
        Dispose();
        cutFrom = window;
        bands = new (PixelRows, SKSurface)[window.Width > 0 ? (window.Bottom + RowsInBand - 1) / RowsInBand : 0];
        for (var i = 0; i < bands.Length; i++)
        {
            var rows = window with { Top = i * RowsInBand, Bottom = Math.Min((i + 1) * RowsInBand, window.Bottom) };
            var info = new SKImageInfo(rows.Width, rows.Area.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
            bands[i] = (rows, SKSurface.Create(info, (nint)rows.Row(rows.Top), rows.RowBytes));
            bands[i].Surface.Canvas.Translate(0, -rows.Top);
        }
    }
}
