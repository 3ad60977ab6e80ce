using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>What a region is filled with. It lies evenly, with a bright rim towards the lamp and a dark one away from it.</summary>
public sealed class Pigment(float grain, float wide, float high, byte depth)
{
    const int GrainSide = 192;

    readonly SKShader light = Grain(3, wide, high, grain);
    readonly SKShader dark = Grain(8, wide, high, grain);

    /// <summary>Heaped in a thick layer.</summary>
    public static Pigment Powder { get; } = new(0.62f, 1.5f, 1.5f, 120);

    /// <summary>Brushed onto reeds, which shimmer through.</summary>
    public static Pigment Wash { get; } = new(0.5f, 9, 1.3f, 60);

    /// <summary>Counted from the picture's middle.</summary>
    public void Fill(SKCanvas canvas, SKPath shape, string colour)
    {
        using var paint = new SKPaint { Color = Rgb(colour), IsAntialias = true };
        canvas.DrawPath(shape, paint);
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, antialias: true);
        Cover(Tone(colour, 0.45f), light);
        Cover(Tone(colour, -0.4f), dark);
        Rim(new SKColor(255, 247, 222, depth), 2.2f);
        Rim(new SKColor(43, 22, 70, depth), -2.2f);
        canvas.Restore();

        void Cover(string tone, SKShader grains)
        {
            (paint.Color, paint.Shader) = (Rgb(tone), grains);
            canvas.DrawPaint(paint);
            paint.Shader = null;
        }

        void Rim(SKColor tone, float off)
        {
            using var around = new SKPath(shape) { FillType = SKPathFillType.InverseWinding };
            paint.Color = tone;
            canvas.Save();
            canvas.Translate(0.52f * off, 0.85f * off);
            canvas.DrawPath(around, paint);
            canvas.Restore();
        }
    }

    public static void Wipe(SKCanvas canvas, SKPath shape)
    {
        using var nothing = new SKPaint { BlendMode = SKBlendMode.Clear, IsAntialias = true };
        canvas.DrawPath(shape, nothing);
    }

    static SKShader Grain(int seed, float wide, float high, float share)
    {
        var dice = new Random(seed);
        var grains = new byte[GrainSide * GrainSide];
        for (var i = 0; i < grains.Length; i++)
            grains[i] = (byte)(dice.NextSingle() < share * 0.3f ? dice.Next(40, 190) : 0);
        using var image = SKImage.FromPixelCopy(new SKImageInfo(GrainSide, GrainSide, SKColorType.Alpha8), grains);
        return image.ToShader(
            SKShaderTileMode.Repeat,
            SKShaderTileMode.Repeat,
            new SKSamplingOptions(SKFilterMode.Linear),
            SKMatrix.CreateScale(wide, high)
        );
    }
}
