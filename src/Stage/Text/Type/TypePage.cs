using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>A texture that is filled with stamps, row by row.</summary>
sealed class TypePage(int width, int height)
{
    SKPointI next;
    int rowBottom;

    public Texture Texture { get; } = new(width, height, "letters");

    /// <summary>The frame in which it was last drawn from.</summary>
    public long UsedAt { get; set; }

    public SKRectI? Reserve(SKSizeI size)
    {
        var place = SKRectI.Create(next.X + size.Width <= width ? next : new SKPointI(0, rowBottom), size);
        if (place.Bottom > height)
            return null;
        (next, rowBottom) = (new SKPointI(place.Right, place.Top), Math.Max(rowBottom, place.Bottom));
        return place;
    }
}
