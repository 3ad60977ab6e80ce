using SkiaSharp;

namespace Corvanta;

/// <summary>
/// White copies of pictures' shapes, which their caller disposes of. To show one, <see cref="Silhouettes"/> is cheaper.
/// </summary>
public static class TextureModifier
{
    public static Texture CreateSilhouette(this Texture texture) =>
        Recoloured(texture, new SKRectI(0, 0, texture.Width, texture.Height), static (_, _, _) => byte.MaxValue);

    public static Sprite TextureToSprite(this Texture texture, Vector2? pivot = null) => Sprite.Of(texture, pivot);

    public static Sprite GetSilhouette(this Texture texture) => texture.CreateSilhouette().TextureToSprite();

    /// <summary>A part of a texture in shades of grey, with its own alpha.</summary>
    internal static Texture Recoloured(Texture texture, SKRectI part, Func<byte, byte, byte, byte> shade)
    {
        var copy = texture.Copy(part);
        var bytes = copy.ReadPixels();
        for (var i = 0; i < bytes.Length; i += 4)
            bytes.AsSpan(i, 3).Fill(shade(bytes[i], bytes[i + 1], bytes[i + 2]));
        copy.WritePixels(bytes);
        return copy;
    }
}
