using System.Runtime.InteropServices;

namespace Corvanta.Look;

/// <summary>One drawn picture on its way onto a sheet.</summary>
sealed class Scrap : IDisposable
{
    readonly float scale;
    SKBitmap bitmap;
    SKPointI corner;

    /// <summary>Its area grows to whole pixels, so that a part at rest is as sharp as a live drawing.</summary>
    public Scrap(SKRect area, float scale, Action<SKCanvas> draw)
    {
        const float rounding = 0.01f;
        var scaled = SKMatrix.CreateScale(scale, scale).MapRect(area);
        var pixels = SKRectI.Ceiling(SKRect.Inflate(scaled, -rounding, -rounding), outwards: true);
        (corner, this.scale) = (pixels.Location, scale);
        var (width, height) = (Math.Max(1, pixels.Width), Math.Max(1, pixels.Height));
        bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Translate(-corner.X, -corner.Y);
        canvas.Scale(scale);
        draw(canvas);
    }

    public SKSizeI Size => bitmap.Info.Size;

    /// <summary>In the drawing's pixels.</summary>
    public SKRect Area =>
        SKRect.Create(corner.X / scale, corner.Y / scale, bitmap.Width / scale, bitmap.Height / scale);

    public ReadOnlySpan<uint> Row(int row) =>
        MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()).Slice(row * bitmap.Width, bitmap.Width);

    /// <summary>Cuts off what is empty, but for one pixel that keeps a turned edge smooth. False if all is.</summary>
    public bool Crop()
    {
        var used = new SKRectI(int.MaxValue, int.MaxValue, 0, 0);
        for (var y = 0; y < bitmap.Height; y++)
        {
            var row = Row(y);
            if (row.IndexOfAnyExcept(0u) is >= 0 and var first)
                used = new SKRectI(
                    Math.Min(used.Left, first),
                    Math.Min(used.Top, y),
                    Math.Max(used.Right, row.LastIndexOfAnyExcept(0u) + 1),
                    y + 1
                );
        }
        Keep(
            used.Bottom == 0 ? SKRectI.Create(1, 1) : SKRectI.Intersect(bitmap.Info.Rect, SKRectI.Inflate(used, 1, 1))
        );
        return used.Bottom > 0;
    }

    public void Dispose() => bitmap.Dispose();

    // What is cut off goes at once: a scrap waits until its whole sheet is drawn.
    void Keep(SKRectI part)
    {
        using var whole = bitmap;
        using var window = new SKBitmap();
        whole.ExtractSubset(window, part);
        (bitmap, corner) = (window.Copy(), corner + part.Location);
    }
}
