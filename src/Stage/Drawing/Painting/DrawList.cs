using System.Runtime.InteropServices;
using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>One frame as plain data: what the game thread hands to whoever fills the pixels.</summary>
sealed class DrawList
{
    readonly List<DrawCall> calls = [];
    readonly Stack<(int Begin, int Shapes)> masked = new();
    int corners;
    int indices;

    public Vector2[] Positions = new Vector2[4096];
    public Vector2[] Texels = new Vector2[4096];
    public SKColor[] Colours = new SKColor[4096];

    /// <summary>Counted from the first corner of their call.</summary>
    public ushort[] Indices = new ushort[6144];

    public Span<DrawCall> Calls => CollectionsMarshal.AsSpan(calls);

    /// <summary>Where nothing shines through, each with the number of the call that paints it.</summary>
    public List<(SKRectI Area, int Call)> Opaque { get; } = [];

    /// <summary>Held while somebody draws on a canvas, so that no two do at once.</summary>
    public Lock Turn { get; } = new();

    /// <summary>What went wrong while it was painted, on whichever thread, for the game thread to log.</summary>
    public Exception? Failure { get; set; }

    /// <summary>Lets go of the textures too.</summary>
    public void Clear()
    {
        foreach (ref var call in Calls)
            call.Texture?.LetGo();
        calls.Clear();
        Opaque.Clear();
        masked.Clear();
        corners = indices = 0;
        Failure = null;
    }

    public void Add(in DrawCall call) => calls.Add(call);

    /// <summary>
    /// Joins triangles to the last call if they can be, and answers where their corners are to be written; -1 if the
    /// texture is gone.
    /// </summary>
    public int AddTriangles(
        Texture texture,
        in Styling? styling,
        bool solid,
        SKRectI clip,
        Box bounds,
        int cornerCount,
        ReadOnlySpan<ushort> triangles
    )
    {
        if (calls.Count == 0 || !Continues(Calls[^1], texture, styling, solid, clip, cornerCount))
        {
            if (!texture.TryUse())
                return -1;
            calls.Add(
                new DrawCall
                {
                    Kind = CallKind.Triangles,
                    Texture = texture,
                    Styling = styling,
                    IsSolid = solid,
                    Clip = clip,
                    Bounds = bounds,
                    FirstCorner = corners,
                    FirstIndex = indices,
                }
            );
        }
        MakeRoom(cornerCount, triangles.Length);
        ref var call = ref Calls[^1];
        foreach (var index in triangles)
            Indices[indices++] = (ushort)(call.Corners + index);
        call.Bounds = call.Bounds.Including(bounds);
        call.Indices += triangles.Length;
        call.Corners += cornerCount;
        corners += cornerCount;
        return corners - cornerCount;
    }

    /// <summary>The last call fills every pixel whose centre lies in this rectangle.</summary>
    public void NoteOpaque(Box area, SKRectI clip)
    {
        // Skia puts a corner on the nearest 64th of a pixel.
        const float doubt = 0.05f;
        if (masked.Count > 0 || calls.Count == 0 || !calls[^1].IsSolid)
            return;
        var (low, high) = (area.Min + new Vector2(doubt - 0.5f), area.Max - new Vector2(doubt + 0.5f));
        var pixels = SKRectI.Ceiling(new SKRect(low.X, low.Y, high.X, high.Y));
        Opaque.Add((SKRectI.Intersect(pixels, clip), calls.Count - 1));
    }

    public void BeginMasked(SKRectI clip)
    {
        masked.Push((calls.Count, 0));
        calls.Add(new DrawCall { Kind = CallKind.BeginMasked, Clip = clip });
    }

    public void BeginShapes(Masking masking)
    {
        masked.Push(masked.Pop() with { Shapes = calls.Count });
        calls.Add(new DrawCall { Kind = CallKind.BeginShapes, Masking = masking });
    }

    /// <summary>Only now is it known how little needs to be drawn aside.</summary>
    public void EndMasked()
    {
        var (begin, shapes) = masked.Pop();
        var bounds = BoundsOf(Calls[(begin + 1)..shapes]);
        if (Calls[shapes].Masking == Masking.Inside)
        {
            var window = BoundsOf(Calls[(shapes + 1)..]);
            bounds = new Box(Vector2.Max(bounds.Min, window.Min), Vector2.Min(bounds.Max, window.Max));
        }
        bounds = bounds is { Width: > 0, Height: > 0 } ? bounds : default;
        Calls[begin].Length = calls.Count - begin;
        calls.Add(new DrawCall { Kind = CallKind.EndMasked });
        foreach (var part in (ReadOnlySpan<int>)[begin, shapes, calls.Count - 1])
            (Calls[part].Bounds, Calls[part].Clip) = (bounds, Calls[begin].Clip);
        var area = Calls[begin].Area;
        foreach (ref var part in Calls[begin..])
            part.Clip = SKRectI.Intersect(part.Clip, area);
    }

    static bool Continues(in DrawCall last, Texture texture, in Styling? styling, bool solid, SKRectI clip, int more) =>
        last.Texture == texture
        && last.IsSolid == solid
        && last.Clip == clip
        && last.Styling == styling
        && last.Corners + more <= ushort.MaxValue;

    static Box BoundsOf(ReadOnlySpan<DrawCall> some)
    {
        Box? bounds = null;
        foreach (ref readonly var call in some)
            if (call.Kind is CallKind.Triangles or CallKind.Canvas)
                bounds = bounds?.Including(call.Bounds) ?? call.Bounds;
        return bounds ?? default;
    }

    void MakeRoom(int moreCorners, int moreIndices)
    {
        if (indices + moreIndices > Indices.Length)
            Array.Resize(ref Indices, 2 * (indices + moreIndices));
        if (corners + moreCorners <= Positions.Length)
            return;
        Array.Resize(ref Positions, 2 * (corners + moreCorners));
        Array.Resize(ref Texels, Positions.Length);
        Array.Resize(ref Colours, Positions.Length);
    }
}
