using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>What ribbons are cut from, in a few thicknesses: white paper with a faint grain, and its soft shadow.</summary>
static class RibbonPaper
{
    const int Finest = 8;
    const int Thicknesses = 6;
    const float Grain = 0.09f;
    const float SoftPartOfShadow = 0.3f;

    static readonly Lazy<Texture>[] papers = AllOf(PaperAt);
    static readonly Lazy<Texture>[] shadows = AllOf(ShadowAt);

    /// <summary>The one whose height comes nearest to a width in window pixels.</summary>
    public static Texture For(float pixels, bool isShadow = false)
    {
        var thickness = Math.Clamp(MathF.Round(MathF.Log2(Math.Max(1, pixels) / Finest)), 0, Thicknesses - 1);
        return (isShadow ? shadows : papers)[(int)thickness].Value;
    }

    static Lazy<Texture>[] AllOf(Func<int, int, int, SKColor> colour) =>
        [.. Enumerable.Range(0, Thicknesses).Select(i => new Lazy<Texture>(() => Make(Finest << i, colour)))];

    static unsafe Texture Make(int height, Func<int, int, int, SKColor> colour)
    {
        var paper = new Texture((int)(Ribbon.Length * height), height, "ribbon");
        for (var y = 1; y < height - 1; y++)
        for (var x = 0; x < paper.Width; x++)
            paper.Pixels[y * paper.Width + x] = (uint)colour(x, y, height);
        return paper;
    }

    // Faded into its own beginning, so that no seam shows where it repeats.
    static SKColor PaperAt(int x, int y, int height)
    {
        var period = Ribbon.Period * height;
        var along = x % period;
        var light = (byte)(255 * (1 - Grain * float.Lerp(Fibres(along, y), Fibres(along - period, y), along / period)));
        return new SKColor(light, light, light);
    }

    static SKColor ShadowAt(int x, int y, int height)
    {
        var inside = Math.Min(1, Math.Min(y, height - 1 - y) / (SoftPartOfShadow * height));
        var share = (byte)(255 * inside * inside * (3 - 2 * inside));
        return new SKColor(share, share, share, share);
    }

    static float Fibres(float x, float y) =>
        0.5f * Noise.At(x / 3.1f, y / 3.1f) + 0.5f * Noise.At(x / 17, y / 9, seed: 1);
}
