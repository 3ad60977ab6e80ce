using SkiaSharp;

namespace Corvanta.Stage;

enum CallKind : byte
{
    /// <summary>Fills its bounds with its colour.</summary>
    Wash,
    Triangles,
    Canvas,

    /// <summary>What follows is drawn aside...</summary>
    BeginMasked,

    /// <summary>...then the shapes that cut it...</summary>
    BeginShapes,

    /// <summary>...and what is left is put down.</summary>
    EndMasked,
}

/// <summary>One step of a <see cref="DrawList"/>. All places are window pixels.</summary>
struct DrawCall
{
    public CallKind Kind;
    public SKRectI Clip;

    /// <summary>Around all that it touches.</summary>
    public Box Bounds;

    /// <summary>The pixels that it can change.</summary>
    public readonly SKRectI Area => AreaOf(Bounds, Clip);

    public Texture? Texture;
    public Styling? Styling;

    /// <summary>Nothing shines through these triangles, so they need no blending.</summary>
    public bool IsSolid;
    public int FirstCorner;
    public int Corners;
    public int FirstIndex;
    public int Indices;

    public ICanvasDrawing? Drawing;
    public Matrix3x2 Place;
    public Rgba Colour;

    public Masking Masking;

    /// <summary>For the beginning of what is masked: how many calls after it belong to it.</summary>
    public int Length;

    /// <summary>Filled in by whoever replays the list.</summary>
    public SKPaint? Paint;

    public static SKRectI AreaOf(Box bounds, SKRectI clip)
    {
        var (low, high) = (bounds.Min, bounds.Max);
        return SKRectI.Ceiling(SKRect.Intersect(new SKRect(low.X, low.Y, high.X, high.Y), clip), outwards: true);
    }
}
