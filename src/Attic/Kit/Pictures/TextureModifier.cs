using SkiaSharp;

namespace Corvanta;

/// <summary>
/// White copies of pictures' shapes, and grey copies of pictures, which their caller disposes of. To show a shape,
/// <see cref="Silhouettes"/> is cheaper.
/// </summary>
public static class TextureModifier
{
    public static Texture CreateSilhouette(this Texture texture) =>
        Recoloured(texture, new SKRectI(0, 0, texture.Width, texture.Height), static (_, _, _) => byte.MaxValue);

    public static Sprite TextureToSprite(this Texture texture, Vector2? pivot = null) => Sprite.Of(texture, pivot);

    public static Sprite GetSilhouette(this Texture texture) => texture.CreateSilhouette().TextureToSprite();

    /// <summary>
    /// As large as the original, on a new texture that the caller disposes of; none if that is not loaded.
    /// <see cref="Effect.Grey"/> needs no copy.
    /// </summary>
    public static Sprite? Grayscale(this Sprite? sprite)
    {
        if (sprite?.Cutout is not { } cutout)
            return null;
        var grey = Recoloured(
            cutout.Texture,
            SKRectI.Round(cutout.Source),
            static (red, green, blue) => (byte)(0.3f * red + 0.59f * green + 0.11f * blue + 0.5f)
        );
        return Sprite.Of(grey, pixelsPerUnit: grey.Width / cutout.Bounds.Width);
    }

    /// <inheritdoc cref="Grayscale(Sprite)"/>
    public static Sprite? Grayscale(this SpriteRenderer picture) => picture.Sprite.Grayscale();

    /// <summary>A part of a texture in shades of grey, with its own alpha.</summary>
    static Texture Recoloured(Texture texture, SKRectI part, Func<byte, byte, byte, byte> shade)
    {
        var copy = texture.Copy(part);
        var bytes = copy.ReadPixels();
        for (var i = 0; i < bytes.Length; i += 4)
            bytes.AsSpan(i, 3).Fill(shade(bytes[i], bytes[i + 1], bytes[i + 2]));
        copy.WritePixels(bytes);
        return copy;
    }
}
