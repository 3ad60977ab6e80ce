using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>What a region is filled with. It lies evenly, with a bright rim towards the lamp and a dark one away from it.</summary>
public sealed class Pigment(float grain, float wide, float high, byte depth)
{
    const int GrainsOfTile = 190;
    const float WidestTile = 1080;

    // So wide is the rim on the side towards the lamp, and on the other.
    static readonly Vector2 rim = new(2.2f, 3.6f);

    static readonly SKColor bright = new(255, 247, 222);
    static readonly SKColor dark = new(43, 22, 70);

    readonly ConcurrentDictionary<string, SKShader> layers = [];

    // Cut out once: clipping to a shape costs more than all else.
    readonly ConditionalWeakTable<SKPath, SKPath[]> rims = [];

    /// <summary>Heaped in a thick layer.</summary>
    public static Pigment Powder { get; } = new(0.62f, 1.5f, 1.5f, 120);

    /// <summary>Brushed onto reeds, which shimmer through.</summary>
    public static Pigment Wash { get; } = new(0.5f, 9, 1.3f, 60);

    /// <summary>Counted from the picture's middle.</summary>
    public void Fill(SKCanvas canvas, SKPath shape, string colour)
    {
        using var paint = new SKPaint { IsAntialias = true, Shader = layers.GetOrAdd(colour, LayerOf) };
        canvas.DrawPath(shape, paint);
        var edges = rims.GetValue(shape, static whole => [RimOf(whole, rim), RimOf(whole, -rim)]);
        foreach (var (edge, tone) in edges.Zip([bright, dark]))
        {
            using var light = new SKPaint { Color = tone.WithAlpha(depth), IsAntialias = true };
            canvas.DrawPath(edge, light);
        }
    }

    public static void Wipe(SKCanvas canvas, SKPath shape)
    {
        using var nothing = new SKPaint { BlendMode = SKBlendMode.Clear, IsAntialias = true };
        canvas.DrawPath(shape, nothing);
    }

    // Where two curves nearly touch, the difference now and then is the whole shape, which would lie dark on its colour.
    static SKPath RimOf(SKPath shape, Vector2 away)
    {
        for (var width = 1f; ; width += 0.1f)
        {
            var moved = Move(shape, width * away.X, width * away.Y);
            var rim = Minus(shape, moved);
            if (width > 2 || !Share(rim, moved))
                return rim;
        }
    }

    // Whether some place well within lies in both.
    static bool Share(SKPath one, SKPath other)
    {
        const int Steps = 24;
        var area = one.Bounds;
        for (var i = 0; i < Steps * Steps; i++)
        {
            var (x, y) = (
                area.Left + area.Width * (i % Steps + 0.5f) / Steps,
                area.Top + area.Height * (i / Steps + 0.5f) / Steps
            );
            if (one.Contains(x, y) && other.Contains(x, y) && other.Contains(x + 1, y) && other.Contains(x, y + 1))
                return true;
        }
        return false;
    }

    SKShader LayerOf(string colour)
    {
        var (even, bright, dull) = (Rgb(colour), Rgb(Tone(colour, 0.45f)), Rgb(Tone(colour, -0.4f)));
        var dice = new Random(3);
        var columns = (int)Math.Min(GrainsOfTile, WidestTile / wide);
        var grains = new SKColor[columns * GrainsOfTile];
        for (var i = 0; i < grains.Length; i++)
        {
            grains[i] = even;
            foreach (var tone in new[] { bright, dull })
                if (dice.NextSingle() < grain * 0.3f)
                    grains[i] = Mix(grains[i], tone, dice.Next(40, 190) / 255f);
        }
        using var small = new SKBitmap(columns, GrainsOfTile) { Pixels = grains };
        using var image = SKImage.FromBitmap(small);
        using var stretched = image.ToShader(
            SKShaderTileMode.Repeat,
            SKShaderTileMode.Repeat,
            new SKSamplingOptions(SKFilterMode.Linear),
            SKMatrix.CreateScale(wide, high)
        );
        // Stretched once, and not under every finger.
        using var paint = new SKPaint { Shader = stretched };
        using var tile = SKSurface.Create(new SKImageInfo((int)(columns * wide), (int)(GrainsOfTile * high)));
        tile.Canvas.DrawPaint(paint);
        using var layer = tile.Snapshot();
        return layer.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat);
    }

    static SKColor Mix(SKColor one, SKColor other, float share) =>
        new(
            (byte)float.Lerp(one.Red, other.Red, share),
            (byte)float.Lerp(one.Green, other.Green, share),
            (byte)float.Lerp(one.Blue, other.Blue, share)
        );
}
