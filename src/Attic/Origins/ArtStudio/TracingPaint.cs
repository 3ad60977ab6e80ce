using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>A line drawing whose areas fill with colour wherever a finger slides over them.</summary>
/// <param name="maskPixels">The drawing, as large as the picture, in RGBA.</param>
public sealed class TracingPaint(PaintLayer page, byte[] maskPixels) : Component, IPressed
{
    // So much may a colour differ from the one under the finger.
    const int compareThreshold = 200;

    readonly Hands hands = new(page);
    readonly int width = page.Picture.Width;
    readonly int height = page.Picture.Height;

    public string Colour { get; set; } = Look.Paper.Colour.Coral;

    /// <summary>Takes back the last stroke.</summary>
    public void Undo() => page.TakeBack();

    public void ClearImage() => page.Paint(new(0, 0, width, height), canvas => canvas.Clear());

    public void OnPressed(Pointer pointer)
    {
        if (pointer.Touch is not { } finger)
            return;
        page.Remember();
        hands.Begin(finger, new Filling(this));
    }

    protected override void Update() => hands.Follow();

    // All that can be reached from a pixel without crossing a line, as a white shape.
    SKBitmap AreaAt(int start)
    {
        var area = new SKBitmap(new SKImageInfo(width, height, SKColorType.Alpha8));
        var reached = area.GetPixelSpan();
        var open = new Stack<int>([start]);
        while (open.TryPop(out var pixel))
        {
            if (reached[pixel] != 0 || !IsAlike(pixel, start))
                continue;
            reached[pixel] = byte.MaxValue;
            var column = pixel % width;
            if (column > 0)
                open.Push(pixel - 1);
            if (column < width - 1)
                open.Push(pixel + 1);
            if (pixel >= width)
                open.Push(pixel - width);
            if (pixel < width * (height - 1))
                open.Push(pixel + width);
        }
        return area;
    }

    void Pour(SKBitmap area)
    {
        using var paint = new SKPaint { Color = Craft.Rgb(Colour) };
        page.Paint(new(0, 0, width, height), canvas => canvas.DrawBitmap(area, 0, 0, SKSamplingOptions.Default, paint));
    }

    bool IsAlike(int one, int other)
    {
        for (var channel = 0; channel < 4; channel++)
            if (Math.Abs(maskPixels[4 * one + channel] - maskPixels[4 * other + channel]) > compareThreshold)
                return false;
        return true;
    }

    sealed class Filling(TracingPaint picture) : Stroke
    {
        SKBitmap? last;

        public override void MoveTo(Vector2 place)
        {
            var (x, y) = ((int)place.X, (int)place.Y);
            if (x < 0 || y < 0 || x >= picture.width || y >= picture.height || last?.GetPixel(x, y).Alpha > 0)
                return;
            last?.Dispose();
            last = picture.AreaAt(y * picture.width + x);
            picture.Pour(last);
        }

        public override void End(Vector2 place) => last?.Dispose();
    }
}
