using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>
/// Fills plain textured triangles as a graphics card would, several times faster than Skia does without one. A pixel
/// belongs to the triangle that holds its centre, so neighbours neither overlap nor leave a gap.
/// </summary>
static unsafe class Rasteriser
{
    public static void Draw(DrawList list, in DrawCall call, in PixelArea pixels)
    {
        var clip = SKRectI.Intersect(call.Clip, pixels.Area);
        var positions = list.Positions.AsSpan(call.FirstCorner, call.Corners);
        var indices = list.Indices.AsSpan(call.FirstIndex, call.Indices);
        for (var i = 0; i < indices.Length; i += 3)
        {
            var (a, b, c) = (indices[i], indices[i + 1], indices[i + 2]);
            var low = Vector2.MinNative(positions[a], Vector2.MinNative(positions[b], positions[c]));
            var high = Vector2.MaxNative(positions[a], Vector2.MaxNative(positions[b], positions[c]));
            if (low.X > clip.Right || low.Y > clip.Bottom || high.X < clip.Left || high.Y < clip.Top)
                continue;
            if (positions[a].Y > positions[b].Y)
                (a, b) = (b, a);
            if (positions[b].Y > positions[c].Y)
                (b, c) = (c, b);
            if (positions[a].Y > positions[b].Y)
                (a, b) = (b, a);
            Fill(list, call, pixels, clip, call.FirstCorner + a, call.FirstCorner + b, call.FirstCorner + c);
        }
    }

    // The corners come from top to bottom.
    static void Fill(
        DrawList list,
        in DrawCall call,
        in PixelArea pixels,
        SKRectI clip,
        int top,
        int middle,
        int bottom
    )
    {
        var (a, b, c) = (list.Positions[top], list.Positions[middle], list.Positions[bottom]);
        var (toB, toC) = (b - a, c - a);
        var area = toB.X * toC.Y - toC.X * toB.Y;
        if (!float.IsNormal(area))
            return;
        var texel = new Slope(TexelOf(list, top), TexelOf(list, middle), TexelOf(list, bottom), toB / area, toC / area);
        var tint = new Slope(TintOf(list, top), TintOf(list, middle), TintOf(list, bottom), toB / area, toC / area);
        var filler = new RowFiller(call.Texture!, texel.Across.AsVector2(), tint.Across);
        var (whole, upper, lower) = (toC.X / toC.Y, toB.X / toB.Y, (c.X - b.X) / (c.Y - b.Y));
        for (int y = FirstPixel(a.Y, clip.Top, clip.Bottom), end = FirstPixel(c.Y, clip.Top, clip.Bottom); y < end; y++)
        {
            var centre = y + 0.5f;
            var one = a.X + (centre - a.Y) * whole;
            var other = centre < b.Y ? a.X + (centre - a.Y) * upper : b.X + (centre - b.Y) * lower;
            var left = FirstPixel(float.MinNative(one, other), clip.Left, clip.Right);
            var right = FirstPixel(float.MaxNative(one, other), clip.Left, clip.Right);
            var fromTop = new Vector2(left + 0.5f, centre) - a;
            if (left < right)
                filler.Fill(pixels.Row(y) + left, right - left, texel.At(fromTop).AsVector2(), tint.At(fromTop));
        }
    }

    static int FirstPixel(float edge, int least, int most) => Math.Clamp((int)MathF.Ceiling(edge - 0.5f), least, most);

    static Vector4 TexelOf(DrawList list, int corner) => new(list.Texels[corner], 0, 0);

    static Vector4 TintOf(DrawList list, int corner)
    {
        var colour = list.Colours[corner];
        return new Vector4(colour.Red, colour.Green, colour.Blue, 255) * (colour.Alpha / (255f * 255));
    }

    /// <summary>A value that changes evenly over a triangle.</summary>
    readonly struct Slope(Vector4 a, Vector4 b, Vector4 c, Vector2 toB, Vector2 toC)
    {
        readonly Vector4 down = (c - a) * toB.X - (b - a) * toC.X;
        readonly Vector4 start = a;

        public Vector4 Across { get; } = (b - a) * toC.Y - (c - a) * toB.Y;

        public Vector4 At(Vector2 fromFirst) => start + Across * fromFirst.X + down * fromFirst.Y;
    }
}
