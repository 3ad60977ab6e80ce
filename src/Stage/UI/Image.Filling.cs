namespace Corvanta.Stage;

// A part of the picture, as of a bar or a clock. It is stretched, never sliced, and casts no shadow.
public sealed partial class Image
{
    // The centre, both ends and all corners in between.
    const int MostCorners = 7;

    /// <summary>How much of it shows, from 0 to 1.</summary>
    public float Amount
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    } = 1;

    public Filling Filling { get; set; }

    /// <summary>Where a round filling begins: degrees anticlockwise from the right.</summary>
    public float FillsFrom { get; set; } = 90;

    static ReadOnlySpan<ushort> Fan => [0, 1, 2, 0, 2, 3, 0, 3, 4, 0, 4, 5, 0, 5, 6];

    void DrawShare(Batch batch, Box area, in Matrix3x2 place)
    {
        Span<Vector2> shares = stackalloc Vector2[MostCorners];
        Span<MeshCorner> corners = stackalloc MeshCorner[MostCorners];
        var count = Filling is Filling.Clockwise or Filling.Anticlockwise ? Sweep(shares) : Slide(shares);
        var cutout = Sprite?.Cutout;
        for (var i = 0; i < count; i++)
        {
            var texel = cutout?.TexelAt(cutout.Bounds.Min + shares[i] * cutout.Bounds.Size) ?? default;
            corners[i] = new MeshCorner(area.Min + shares[i] * area.Size, texel, Colour);
        }
        batch.Mesh(cutout?.Texture, corners[..count], Fan[..(3 * (count - 2))], place);
    }

    int Slide(Span<Vector2> shares)
    {
        var (low, high) = Filling switch
        {
            Filling.Rightwards => (Vector2.Zero, new Vector2(Amount, 1)),
            Filling.Leftwards => (new Vector2(1 - Amount, 0), Vector2.One),
            Filling.Upwards => (Vector2.Zero, new Vector2(1, Amount)),
            _ => (new Vector2(0, 1 - Amount), Vector2.One),
        };
        (shares[0], shares[1], shares[2], shares[3]) = (low, low with { X = high.X }, high, low with { Y = high.Y });
        return 4;
    }

    int Sweep(Span<Vector2> shares)
    {
        var from = Filling == Filling.Clockwise ? FillsFrom - 360 * Amount : FillsFrom;
        var (to, count) = (from + 360 * Amount, 2);
        (shares[0], shares[1]) = (new Vector2(0.5f), OnEdge(from));
        for (var corner = MathF.Floor((from + 45) / 90) * 90 + 45; corner < to && count < MostCorners - 1; corner += 90)
            shares[count++] = OnEdge(corner);
        shares[count++] = OnEdge(to);
        return count;

        static Vector2 OnEdge(float degrees)
        {
            var way = Angles.Direction(degrees);
            return new Vector2(0.5f) + way / (2 * Math.Max(Math.Abs(way.X), Math.Abs(way.Y)));
        }
    }
}
