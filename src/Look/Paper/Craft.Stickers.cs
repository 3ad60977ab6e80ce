using System.Collections.Concurrent;

namespace Corvanta.Look.Paper;

public static partial class Craft
{
    /// <summary>The side of a sticker's file, in pixels.</summary>
    public const int StickerSide = 512;

    /// <summary>The side of the drawing in its middle; the rest is room for the border.</summary>
    public const int StickerPrint = 440;

    static readonly ConcurrentDictionary<string, SKImage> stickers = new();

    /// <summary>A word's die-cut sticker around (x, y). size is the width of its drawing, without the border.</summary>
    public static void Sticker(
        this SKCanvas c,
        string name,
        float x,
        float y,
        float size,
        float rot = 0,
        float lift = 6
    ) => c.Sticker(stickers.GetOrAdd(name, LoadSticker), x, y, size, rot, lift);

    /// <summary>The same for a sticker already at hand. Its shadow is cast here, since it depends on tilt and lift.</summary>
    public static void Sticker(this SKCanvas c, SKImage sticker, float x, float y, float size, float rot, float lift)
    {
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(rot);
        var away = Dir(c);
        using var shadow = SKImageFilter.CreateDropShadow(
            away.X * lift,
            away.Y * lift,
            lift / 2,
            lift / 2,
            Shadow.WithAlpha(110)
        );
        using var paint = new SKPaint { ImageFilter = shadow };
        var half = size * StickerSide / StickerPrint / 2;
        var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        c.SaveLayer(new SKRect(-half, -half, half, half), paint);
        c.DrawImage(sticker, new SKRect(-half, -half, half, half), smooth);
        c.Restore();
        c.Restore();
    }

    /// <summary>For one that is drawn once and need not be kept: the caller disposes of it.</summary>
    public static SKImage LoadSticker(string name)
    {
        var file = ContentFolder.PathOf($"CurriculumImages/Flashcards/{name}.webp");
        return SKImage.FromEncodedData(file) ?? throw new FileNotFoundException($"No sticker shows \"{name}\".", file);
    }
}
