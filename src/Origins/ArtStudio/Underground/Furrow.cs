using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>
/// Fingers drawn through mud: each pushes up a ridge around itself, and leaves a smooth hollow. The lamp stands at the upper
/// left, whichever way the finger goes.
/// </summary>
/// <param name="fingers">Where they are, across the way that they go.</param>
/// <param name="width">Of one finger.</param>
public sealed class Furrow(string colour, float width, params float[] fingers) : IPaint
{
    const int Headings = 32;

    static readonly Vector2 lamp = Vector2.Normalize(new(-0.52f, -0.85f));

    readonly SKImage?[] tips = new SKImage?[Headings];
    readonly SKPaint mud = new() { IsAntialias = true };
    readonly SKPaint shadow = new() { Color = new SKColor(42, 22, 34, 40), BlendMode = SKBlendMode.DstOver };
    readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    public float Step { get; } = Math.Clamp(width / 6, 3, 9);
    public float Reach { get; } = fingers.Max(MathF.Abs) + width + 8;

    public void Lay(SKCanvas canvas, in Dab dab)
    {
        var turn = MathF.Atan2(dab.Heading.X, -dab.Heading.Y);
        foreach (var finger in fingers)
        {
            var middle = dab.Place + dab.Side * finger;
            canvas.Save();
            canvas.Translate(middle.X, middle.Y);
            canvas.RotateRadians(turn);
            Press(canvas, TipOf(turn), dab);
            canvas.Restore();
            if (dab.Dice(3) < 0.14f)
                DropCrumb(canvas, middle + dab.Side * (0.45f * width * dab.Lean(4)), dab);
            if (dab.Number % 3 == 0)
                canvas.DrawCircle(middle.X + 5, middle.Y + 8, width * 0.52f, shadow);
        }
    }

    // What the tip of the finger pushes up is covered by its next step; behind it, only a slice remains to be seen.
    void Press(SKCanvas canvas, SKImage tip, in Dab dab)
    {
        var swell = dab.Seed % 7 + dab.Number * 0.17f;
        var half = width / 2 * (1 + 0.05f * MathF.Sin(swell) + 0.04f * MathF.Sin(2.7f * swell));
        var (side, core) = (tip.Width, tip.Height / 2);
        canvas.DrawImage(tip, new SKRect(0, 0, side, core), new SKRect(-half, -half, half, 0), smooth, mud);
        if (dab.Number == 0)
            canvas.DrawImage(tip, new SKRect(0, core, side, side), new SKRect(-half, 0, half, half), smooth, mud);
        else
            canvas.DrawImage(
                tip,
                new SKRect(0, core - 0.5f, side, core + 0.5f),
                new SKRect(-half, -1, half, Step + width * 0.12f),
                smooth,
                mud
            );
    }

    void DropCrumb(SKCanvas canvas, Vector2 at, in Dab dab)
    {
        using var crumb = new SKPaint { Color = Shade(0.26f * dab.Lean(5)), IsAntialias = true };
        canvas.DrawCircle(at.X, at.Y, 1.2f + 2 * dab.Dice(6), crumb);
    }

    SKImage TipOf(float turn)
    {
        var heading = ((int)MathF.Round(turn / MathF.Tau * Headings) + Headings) % Headings;
        return tips[heading] ??= DrawTip(heading * MathF.Tau / Headings);
    }

    // The same lump for every heading, lit from another side.
    SKImage DrawTip(float turn)
    {
        var side = 2 * (int)MathF.Ceiling(width / 2);
        var (sin, cos) = MathF.SinCos(-turn);
        var light = new Vector2(lamp.X * cos - lamp.Y * sin, lamp.X * sin + lamp.Y * cos);
        var pixels = new SKColor[side * side];
        for (var i = 0; i < pixels.Length; i++)
        {
            var place = new Vector2(i % side + 0.5f, i / side + 0.5f) / side * 2 - Vector2.One;
            var far = Math.Max(place.Length(), 0.001f);
            var slope = (HeightAt(far + 0.02f) - HeightAt(far - 0.02f)) / 0.04f;
            var shine = -slope * Vector2.Dot(place / far, light) * 0.13f + (HeightAt(far) - 0.5f) * 0.2f;
            pixels[i] = Shade(shine).WithAlpha((byte)(255 * Math.Clamp((1 - far) * side / 2 + 0.5f, 0, 1)));
        }
        using var bitmap = new SKBitmap(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        bitmap.Pixels = pixels;
        return SKImage.FromBitmap(bitmap);
    }

    // A hollow with the lines of a fingertip, and a ridge around it.
    static float HeightAt(float far) =>
        far > 0.74f
            ? MathF.Sqrt(Math.Max(0, 1 - MathF.Pow((far - 0.74f) / 0.28f, 2)))
            : 0.3f + 0.7f * MathF.Exp(-MathF.Pow((far - 0.74f) / 0.2f, 2)) + 0.03f * MathF.Sin(far * 30);

    SKColor Shade(float light) => Craft.Rgb(Craft.Tone(colour, Math.Clamp(light, -0.5f, 0.5f)));
}
