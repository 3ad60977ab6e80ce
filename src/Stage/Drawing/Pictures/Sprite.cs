using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>The rim that keeps its size when a sprite is sliced, in the sprite's pixels.</summary>
public readonly record struct Borders(float Left, float Bottom, float Right, float Top)
{
    public Borders(float all)
        : this(all, all, all, all) { }
}

/// <summary>
/// A picture with a name and a pivot. It can be declared long before its pixels are there: whoever loads them sets
/// its <see cref="Cutout"/>, and sets another when they are baked anew.
/// </summary>
public sealed class Sprite(string name)
{
    public const float UsualPixelsPerUnit = 100;

    // Lower, and the shadows that are baked into a picture would count as paper.
    internal const byte PaperAlpha = 128;

    volatile Cutout? cutout;
    Tracing? tracing;
    int missed;

    public string Name => name;

    /// <summary>Of the picture as it was drawn, whatever size it is baked at.</summary>
    public float PixelsPerUnit { get; init; } = UsualPixelsPerUnit;

    public Borders Borders { get; init; }

    /// <summary>How many of its pixels it floats above what is behind it: so far its shadow falls.</summary>
    public float Lift { get; init; }

    /// <summary>None while it is not loaded. Any thread may set it.</summary>
    public Cutout? Cutout
    {
        get => cutout;
        set => (cutout, tracing, IsComing) = (value, null, false);
    }

    public bool IsLoaded => cutout != null;

    /// <summary>It is known to be on its way: whoever shows it until then shows nothing, and that is no mistake.</summary>
    public bool IsComing { get; set; }

    public Texture? Texture => cutout?.Texture;

    /// <summary>In units around the pivot; empty while it is not loaded.</summary>
    public Box Bounds => cutout?.Bounds ?? default;

    /// <summary>From (0, 0) at its lower left to (1, 1) at its upper right.</summary>
    public Vector2 Pivot => cutout is { Bounds: var bounds } ? -bounds.Min / bounds.Size : new Vector2(0.5f);

    /// <summary>One polygon around each piece of paper, anticlockwise, in units around the pivot; the largest first.</summary>
    public IReadOnlyList<Vector2[]> Outlines
    {
        get
        {
            if (cutout is not { } now)
                return [];
            var known = tracing;
            if (known?.Cutout != now || known.Version != now.Texture.Version)
                tracing = known = new Tracing(now, now.Texture.Version, OutlineTracer.Trace(now));
            return known.Outlines;
        }
    }

    /// <summary>A sprite of a whole texture, or of a part counted in pixels from the lower left.</summary>
    /// <param name="pivot">As <see cref="Pivot"/>; the centre if none is given.</param>
    public static Sprite Of(
        Texture texture,
        Vector2? pivot = null,
        float pixelsPerUnit = UsualPixelsPerUnit,
        Box? part = null,
        Borders borders = default
    ) =>
        new(texture.Name)
        {
            PixelsPerUnit = pixelsPerUnit,
            Borders = borders,
            Cutout = Cut(texture, pivot, pixelsPerUnit, part),
        };

    /// <summary>Whether there is paper at a point given in units around the pivot.</summary>
    public bool HasPaperAt(Vector2 point) => cutout?.AlphaAt(point) >= PaperAlpha;

    public override string ToString() => name;

    internal static Cutout Cut(Texture texture, Vector2? pivot, float pixelsPerUnit, Box? part = null)
    {
        var pixels = part ?? new Box(Vector2.Zero, new Vector2(texture.Width, texture.Height));
        var source = SKRect.Create(pixels.Min.X, texture.Height - pixels.Max.Y, pixels.Width, pixels.Height);
        var size = pixels.Size / pixelsPerUnit;
        var corner = -size * (pivot ?? new Vector2(0.5f));
        return new Cutout(texture, source, new Box(corner, corner + size));
    }

    /// <summary>True only the first time that it is asked for while not loaded.</summary>
    internal bool NoteMiss() => !IsComing && Interlocked.Exchange(ref missed, 1) == 0;

    sealed record Tracing(Cutout Cutout, int Version, Vector2[][] Outlines);
}
