using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>Where a sprite's pixels lie, for as long as they are loaded. Making one looks them over: use a worker.</summary>
/// <param name="source">In the texture's pixels, from the upper left.</param>
/// <param name="bounds">In units around the pivot, y up.</param>
public sealed class Cutout(Texture texture, SKRect source, Box bounds)
{
    public Texture Texture => texture;
    public SKRect Source => source;
    public Box Bounds => bounds;

    /// <summary>The blurred white shape of a loose paper part. On the same texture it costs no call of its own.</summary>
    public Cutout? Shadow { get; init; }

    internal Coverage? Coverage { get; } = Coverage.Survey(texture, source);

    /// <summary>The place in the texture of a point given in units around the pivot.</summary>
    public Vector2 TexelAt(Vector2 point)
    {
        var share = (point - bounds.Min) / bounds.Size;
        return new Vector2(source.Left + share.X * source.Width, source.Bottom - share.Y * source.Height);
    }

    internal byte AlphaAt(Vector2 point)
    {
        var texel = TexelAt(point);
        return source.Contains(texel.X, texel.Y) ? texture.AlphaAt((int)texel.X, (int)texel.Y) : (byte)0;
    }
}
