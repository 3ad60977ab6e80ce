using System.Collections.Concurrent;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>What a region is filled with. It lies evenly, with a bright rim towards the lamp and a dark one away from it.</summary>
public sealed class Pigment(float grain, float wide, float high, byte depth)
{
    const int GrainSide = 192;

    readonly ConcurrentDictionary<string, SKShader> layers = [];

    /// <summary>Heaped in a thick layer.</summary>
    public static Pigment Powder { get; } = new(0.62f, 1.5f, 1.5f, 120);

    /// <summary>Brushed onto reeds, which shimmer through.</summary>
    public static Pigment Wash { get; } = new(0.5f, 9, 1.3f, 60);

    /// <summary>Counted from the picture's middle.</summary>
    public void Fill(SKCanvas canvas, SKPath shape, string colour)
    {
        using var paint = new SKPaint { IsAntialias = true, Shader = layers.GetOrAdd(colour, LayerOf) };
        canvas.DrawPath(shape, paint);
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, antialias: true);
        Rim(new SKColor(255, 247, 222, depth), 2.2f);
        Rim(new SKColor(43, 22, 70, depth), -2.2f);
        canvas.Restore();

        // Of a line around the shape, the half that lies within it.
        void Rim(SKColor tone, float off)
        {
            using var edge = new SKPaint
            {
                Color = tone,
                IsAntialias = true,
                IsStroke = true,
                StrokeWidth = 4,
            };
            canvas.Save();
            canvas.Translate(0.52f * off, 0.85f * off);
            canvas.DrawPath(shape, edge);
            canvas.Restore();
        }
    }

    public static void Wipe(SKCanvas canvas, SKPath shape)
    {
        using var nothing = new SKPaint { BlendMode = SKBlendMode.Clear, IsAntialias = true };
        canvas.DrawPath(shape, nothing);
    }

    SKShader LayerOf(string colour)
    {
        var (even, bright, dull) = (Rgb(colour), Rgb(Tone(colour, 0.45f)), Rgb(Tone(colour, -0.4f)));
        var dice = new Random(3);
        var grains = new SKColor[GrainSide * GrainSide];
        for (var i = 0; i < grains.Length; i++)
        {
            grains[i] = even;
            foreach (var tone in new[] { bright, dull })
                if (dice.NextSingle() < grain * 0.3f)
                    grains[i] = Mix(grains[i], tone, dice.Next(40, 190) / 255f);
        }
        using var tile = new SKBitmap(GrainSide, GrainSide) { Pixels = grains };
        using var image = SKImage.FromBitmap(tile);
        return image.ToShader(
            SKShaderTileMode.Repeat,
            SKShaderTileMode.Repeat,
            new SKSamplingOptions(SKFilterMode.Linear),
            SKMatrix.CreateScale(wide, high)
        );
    }

    static SKColor Mix(SKColor one, SKColor other, float share) =>
        new(
            (byte)float.Lerp(one.Red, other.Red, share),
            (byte)float.Lerp(one.Green, other.Green, share),
            (byte)float.Lerp(one.Blue, other.Blue, share)
        );
}
