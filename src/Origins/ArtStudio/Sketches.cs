using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>
/// The five pictures of a course as they wait for a child. They are drawn from -512 to 512 both ways, which are the
/// pixels of the paint that comes on them.
/// </summary>
public sealed class Sketches
{
    public const int Count = 5;
    public const int Side = 1024;

    /// <summary>The part of its size at which a picture stands on an easel.</summary>
    public const float OnEasel = 0.42f;

    /// <summary>The area of a picture.</summary>
    public static readonly SKRect Whole = new(-Side / 2f, -Side / 2f, Side / 2f, Side / 2f);

    const float Rim = 30;

    // So far from the rim hardly anything is cut off.
    const float Inset = 60;

    static readonly SKRect small = new(
        -Side * OnEasel / 2,
        -Side * OnEasel / 2,
        Side * OnEasel / 2,
        Side * OnEasel / 2
    );

    // It is written after each stroke.
    static readonly SKPngEncoderOptions quick = new(SKPngEncoderFilterFlags.Sub, 1);

    readonly Sprite[] grounds;
    readonly Sprite[]? fronts;
    readonly Sprite[] easels;

    /// <param name="mount">The colour behind a picture that does not fill its square.</param>
    /// <param name="ground">What lies under the paint, by the number of the picture.</param>
    /// <param name="front">What lies on it: eyes, say, that no child should lose.</param>
    /// <param name="example">What can become of an empty one. It is seen on the easel, until the child has begun.</param>
    public Sketches(
        string name,
        string mount,
        Action<SKCanvas, int> ground,
        Action<SKCanvas, int>? front = null,
        Action<SKCanvas, int>? example = null
    )
    {
        Mount = mount;
        (Sheet, Small) = (new Sheet($"art {name}"), new Sheet($"art {name} small"));
        grounds = Draw(Sheet, "ground", Whole, ground);
        fronts = front == null ? null : Draw(Sheet, "front", Whole, front);
        easels = DrawSmall("easel", ground);
        Fronts = front == null ? null : DrawSmall("easel front", front);
        Examples = example == null ? null : DrawSmall("example", example);

        Sprite[] DrawSmall(string name, Action<SKCanvas, int> draw) =>
            Draw(
                Small,
                name,
                small,
                (c, activity) =>
                {
                    using var _ = c.At(0, 0, OnEasel);
                    draw(c, activity);
                }
            );
    }

    public string Mount { get; }

    public Sheet Sheet { get; }

    public Sheet Small { get; }

    /// <summary>For the easels.</summary>
    public Sprite[]? Fronts { get; }

    /// <inheritdoc cref="Fronts"/>
    public Sprite[]? Examples { get; }

    public Sprite Ground(int activity) => grounds[activity - 1];

    public Sprite? Front(int activity) => fronts?[activity - 1];

    public Sprite Easel(int activity) => easels[activity - 1];

    /// <summary>The paint of a picture as it looks on an easel, as a PNG. The large one is disposed of.</summary>
    public static byte[] Shrink(Texture page)
    {
        var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        using var whole = page.ToImage();
        page.Dispose();
        var side = (int)(Side * OnEasel);
        using var small = SKSurface.Create(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul));
        small.Canvas.DrawImage(whole, new SKRect(0, 0, side, side), smooth);
        using var pixels = small.PeekPixels();
        using var png = pixels.Encode(quick);
        return png!.ToArray();
    }

    /// <summary>Whether a pixel lies on the picture.</summary>
    public static bool Contains(Vector2 pixel) => pixel is { X: >= 0 and < Side, Y: >= 0 and < Side };

    /// <summary>Where something lies that is let go there. From the paper's rim it slips onto the picture.</summary>
    public static Vector2? Onto(Vector2 pixel)
    {
        if (Contains(pixel))
            return pixel;
        var nearest = Vector2.Clamp(pixel, Vector2.Zero, new(Side - 1));
        return Vector2.Distance(pixel, nearest) < Rim ? Vector2.Clamp(pixel, new(Inset), new(Side - Inset)) : null;
    }

    /// <summary>Land across a whole picture, under a line through these points.</summary>
    public static SKPath Hill(params float[] top) => Blob([-700, top[1], .. top, 700, top[^1], 700, 760, -700, 760]);

    static Sprite[] Draw(Sheet sheet, string name, SKRect area, Action<SKCanvas, int> draw) =>
        [
            .. Enumerable
                .Range(1, Count)
                .Select(n => sheet.Add($"{name} {n}", c => DrawWithin(c, area, draw, n), area: area)),
        ];

    static void DrawWithin(SKCanvas c, SKRect area, Action<SKCanvas, int> draw, int activity)
    {
        c.Save();
        c.ClipRect(area);
        draw(c, activity);
        c.Restore();
    }
}
