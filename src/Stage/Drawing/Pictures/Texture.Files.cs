using SkiaSharp;

namespace Corvanta.Stage;

// PNG, JPG and WebP in, PNG and JPG out. All of it takes time and belongs on a worker.
public sealed unsafe partial class Texture
{
    // What graphics cards take; it also keeps a broken header from asking for gigabytes.
    const int LongestSide = 8192;
    const int SmallestHalf = 32;

    /// <summary>The picture could not be read, and this is a blank card in its place.</summary>
    public bool IsStandIn { get; private set; }

    /// <summary>Named after the file. A missing or broken one gives a warning and a stand-in.</summary>
    public static Texture Load(string path)
    {
        var name = Path.GetFileNameWithoutExtension(path);
        try
        {
            return Decode(File.ReadAllBytes(path), name);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return StandIn(name, error.Message);
        }
    }

    /// <summary>Broken bytes give a warning and a stand-in.</summary>
    public static Texture Decode(ReadOnlySpan<byte> encoded, string name = "")
    {
        using var data = SKData.CreateCopy(encoded);
        using var codec = SKCodec.Create(data);
        if (codec is not { Info: { Width: <= LongestSide, Height: <= LongestSide } })
            return StandIn(name, "It is no picture, or too large a one.");
        var texture = new Texture(codec.Info.Width, codec.Info.Height, name);
        if (codec.GetPixels(texture.Info, (nint)texture.Pixels) != SKCodecResult.Success)
        {
            texture.Dispose();
            return StandIn(name, "It is damaged.");
        }
        texture.Halve();
        return texture;
    }

    public byte[] ToPng() => Encode(SKEncodedImageFormat.Png, 100, Info.AlphaType);

    /// <summary>Of a picture through which nothing shines.</summary>
    public byte[] ToOpaquePng() => Encode(SKEncodedImageFormat.Png, 100, SKAlphaType.Opaque);

    public byte[] ToJpg(int quality = 85) => Encode(SKEncodedImageFormat.Jpeg, quality, Info.AlphaType);

    /// <summary>A copy for Skia to draw with.</summary>
    public SKImage ToImage()
    {
        using var use = Reading();
        return SKImage.FromPixelCopy(Info, (nint)Pixels);
    }

    static Texture StandIn(string name, string reason)
    {
        Log.Warning($"The picture \"{name}\" cannot be read. {reason}");
        using var paper = new SKPaint { Color = new SKColor(0xF3, 0xD9, 0xAC), IsAntialias = true };
        var card = Drawn(256, 256, canvas => canvas.DrawRoundRect(8, 8, 240, 240, 28, 28, paper), name);
        card.IsStandIn = true;
        return card;
    }

    byte[] Encode(SKEncodedImageFormat format, int quality, SKAlphaType alpha)
    {
        using var use = Reading();
        using var own = new SKPixmap(Info.WithAlphaType(alpha), (nint)Pixels);
        using var data = own.Encode(format, quality) ?? throw new IOException($"{Name} cannot be written as {format}.");
        return data.ToArray();
    }

    void Halve()
    {
        if (Math.Min(Width, Height) < 2 * SmallestHalf)
            return;
        Half = new Texture(Width / 2, Height / 2, Name);
        using var own = Pixmap();
        using var half = Half.Pixmap();
        own.ScalePixels(half, new SKSamplingOptions(SKFilterMode.Linear));
        Half.Halve();
    }
}
