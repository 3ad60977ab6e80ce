using SkiaSharp;

namespace Corvanta.Stage;

// Reading and writing. To the game, row 0 is at the bottom and colours are not premultiplied.
public sealed unsafe partial class Texture
{
    /// <summary>One pixel, counted from the lower left. Beyond the edges all is clear, and writing does nothing.</summary>
    public Rgba this[int x, int y]
    {
        get
        {
            using var use = Reading();
            var pixel = Has(x, y) ? Pixels[(Height - 1 - y) * Width + x] : 0;
            float alpha = pixel >> 24;
            return alpha == 0
                ? Rgba.Clear
                : new Rgba((byte)pixel / alpha, (byte)(pixel >> 8) / alpha, (byte)(pixel >> 16) / alpha, alpha / 255);
        }
        set
        {
            using var use = Writing();
            if (Has(x, y))
                Pixels[(Height - 1 - y) * Width + x] = Premultiplied(value);
        }
    }

    /// <summary>Red, green, blue and alpha of every pixel, the bottom row first.</summary>
    public byte[] ReadPixels()
    {
        using var use = Reading();
        using var own = Pixmap();
        var bytes = new byte[Info.BytesSize];
        fixed (byte* plain = bytes)
            own.ReadPixels(Info.WithAlphaType(SKAlphaType.Unpremul), (nint)plain, Info.RowBytes);
        TurnOver(bytes);
        return bytes;
    }

    /// <summary>Replaces all pixels with bytes in the order of <see cref="ReadPixels"/>.</summary>
    public void WritePixels(ReadOnlySpan<byte> bytes)
    {
        ArgumentOutOfRangeException.ThrowIfNotEqual(bytes.Length, Info.BytesSize);
        using var use = Writing();
        fixed (byte* plain = bytes)
        {
            using var given = new SKPixmap(Info.WithAlphaType(SKAlphaType.Unpremul), (nint)plain);
            given.ReadPixels(Info, (nint)Pixels, Info.RowBytes);
        }
        TurnOver(new Span<byte>(Pixels, bytes.Length));
    }

    /// <summary>Draws over what is there. A canvas counts pixels from the upper left.</summary>
    public void Draw(Action<SKCanvas> draw)
    {
        using var use = Writing();
        using var surface = SKSurface.Create(Info, (nint)Pixels);
        draw(surface.Canvas);
    }

    /// <summary>A new texture of a part of this one, which is counted from the upper left.</summary>
    public Texture Copy(SKRectI part)
    {
        using var use = Reading();
        using var own = Pixmap();
        var copy = new Texture(part.Width, part.Height, Name);
        own.ReadPixels(copy.Info, (nint)copy.Pixels, copy.Info.RowBytes, part.Left, part.Top);
        return copy;
    }

    /// <summary>Takes over a part of another one, which lies within both, to this corner.</summary>
    internal void CopyFrom(Texture other, SKRectI part, SKPointI corner)
    {
        using var use = Writing();
        using var otherUse = other.Reading();
        for (var row = 0; row < part.Height; row++)
            new ReadOnlySpan<uint>(other.Pixels + (part.Top + row) * other.Width + part.Left, part.Width).CopyTo(
                new Span<uint>(Pixels + (corner.Y + row) * Width + corner.X, part.Width)
            );
    }

    /// <summary>Counted from the upper left; 0 beyond the edges, and once the pixels are gone.</summary>
    internal byte AlphaAt(int column, int row)
    {
        if (!Has(column, row) || !TryUse())
            return 0;
        using var use = new Use(this);
        return (byte)(Pixels[row * Width + column] >> 24);
    }

    internal static uint Premultiplied(Rgba colour)
    {
        var alpha = Math.Clamp(colour.A, 0, 1);
        return Channel(colour.R) | Channel(colour.G) << 8 | Channel(colour.B) << 16 | Channel(1) << 24;

        uint Channel(float share) => Rgba.ToByte(Math.Min(share, 1) * alpha);
    }

    bool Has(int x, int y) => (uint)x < Width && (uint)y < Height;

    SKPixmap Pixmap() => new(Info, (nint)Pixels);

    void TurnOver(Span<byte> bytes)
    {
        var length = Info.RowBytes;
        Span<byte> spare = new byte[length];
        for (var row = 0; row < Height / 2; row++)
        {
            var upper = bytes.Slice(row * length, length);
            var lower = bytes.Slice((Height - 1 - row) * length, length);
            upper.CopyTo(spare);
            lower.CopyTo(upper);
            spare.CopyTo(lower);
        }
    }
}
