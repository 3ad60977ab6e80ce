using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>A glyph's white picture on a page of the <see cref="TypeCase"/>.</summary>
/// <param name="Area">Where it goes around the glyph's origin, at size 1.</param>
readonly record struct Stamp(TypePage Page, SKRect Source, Box Area);

/// <summary>How a glyph is cut into a stamp.</summary>
/// <param name="Pixels">To a size of 1.</param>
/// <param name="Spread">How far it is grown all round, at size 1.</param>
/// <param name="Blur">How far its edge is smeared, at size 1.</param>
/// <param name="IsHollow">Only what it has grown by is left.</param>
readonly record struct StampCut(float Pixels, float Spread, float Blur, bool IsHollow)
{
    const float FewestPixels = 16;
    const float MostPixels = 1400;
    const float FineBelow = 64;
    const float PixelsInBlur = 3;
    const float Steps = 256;

    /// <summary>One of a few, so that a text that grows is seldom cut anew, and never coarser than it is shown.</summary>
    public static StampCut For(float shownPixels, float spread = 0, float blur = 0, bool isHollow = false)
    {
        (spread, blur) = (MathF.Ceiling(spread * Steps) / Steps, MathF.Ceiling(blur * Steps) / Steps);
        // Small letters stay crisp between two pixels only if they are cut finer.
        var wanted = shownPixels < FineBelow ? shownPixels * 1.4f : Math.Max(shownPixels, FineBelow * 1.4f);
        wanted = Math.Clamp(Math.Min(wanted, PixelsInBlur / blur), FewestPixels, MostPixels);
        return new StampCut(float.Exp2(MathF.Ceiling(2 * float.Log2(wanted)) / 2), spread, blur, isHollow);
    }

    /// <summary>Around the glyph's origin, y down, with a clear rim.</summary>
    public SKRectI PixelsOf(Glyph glyph)
    {
        var ink = glyph.Ink.Grown(Spread + 2.5f * Blur + 1.5f / Pixels);
        var exact = new SKRect(ink.Min.X * Pixels, -ink.Max.Y * Pixels, ink.Max.X * Pixels, -ink.Min.Y * Pixels);
        return SKRectI.Ceiling(exact, outwards: true);
    }

    public void Draw(Glyph glyph, SKCanvas canvas)
    {
        using var path = glyph.ToPath(Pixels);
        using var blur = Blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Blur * Pixels) : null;
        using var paint = new SKPaint
        {
            Color = SKColors.White,
            IsAntialias = true,
            Style = Spread > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill,
            StrokeWidth = 2 * Spread * Pixels,
            StrokeJoin = SKStrokeJoin.Round,
            MaskFilter = blur,
        };
        canvas.DrawPath(path, paint);
        if (!IsHollow)
            return;
        (paint.Style, paint.MaskFilter, paint.BlendMode) = (SKPaintStyle.Fill, null, SKBlendMode.DstOut);
        canvas.DrawPath(path, paint);
    }
}
