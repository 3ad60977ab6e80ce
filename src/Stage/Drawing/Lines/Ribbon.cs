using System.Runtime.InteropServices;

namespace Corvanta.Stage;

/// <summary>A strip of paper along a way, as triangles. Its texels count in widths: along it, and from 0 to 1 across.</summary>
sealed class Ribbon : IOwnState
{
    /// <summary>After so many widths its paper repeats.</summary>
    public const float Period = 4;

    /// <summary>No texel lies farther along than this.</summary>
    public const float Length = Period + 2;

    const float GentleTurn = 0.4f;
    const float TurnOfAPiece = 0.2f;
    const int MostPiecesInACurve = 12;

    readonly List<MeshCorner> corners = [];
    readonly List<ushort> triangles = [];
    (Vector2 At, Vector2 Heading, float Width) start;
    Vector2 at;
    Vector2? heading;
    float width;
    bool isOnSeam;

    public ReadOnlySpan<MeshCorner> Corners => CollectionsMarshal.AsSpan(corners);
    public ReadOnlySpan<ushort> Triangles => CollectionsMarshal.AsSpan(triangles);

    public RibbonPrint Print { get; } = new();
    public RibbonPrint ShadowPrint { get; } = new();

    public Box Bounds { get; private set; }

    /// <summary>How far its paper has come, in widths.</summary>
    public float Along { get; private set; }

    /// <param name="seam">Where the ribbon was heading of which this is the next one.</param>
    public void Begin(Vector2 place, float wide, Vector2? seam = null, float along = 0)
    {
        corners.Clear();
        triangles.Clear();
        Print.Clear();
        ShadowPrint.Clear();
        (at, width, heading, Along, isOnSeam) = (place, wide, seam, along, seam != null);
        Bounds = new Box(place, place).Grown(wide / 2);
        if (seam is { } direction)
            AddPair(direction);
    }

    public void LineTo(Vector2 end, float wide)
    {
        var way = end - at;
        var length = way.Length();
        if (length < 1e-5f)
            return;
        Turn(way / length);
        var pieces = Math.Max(1, MathF.Ceiling(length / Math.Max(width, wide)));
        var (from, before) = (at, width);
        for (var piece = 1; piece <= pieces; piece++)
            Extend(from + way * (piece / pieces), float.Lerp(before, wide, piece / pieces));
    }

    /// <summary>Sets off towards the bend and arrives from there.</summary>
    public void CurveTo(Vector2 bend, Vector2 end, float wide)
    {
        var (from, before) = (at, width);
        var turn = MathF.Abs(AngleBetween(bend - from, end - bend));
        var pieces = Math.Clamp(MathF.Ceiling(turn / TurnOfAPiece), 1, MostPiecesInACurve);
        for (var piece = 1; piece <= pieces; piece++)
        {
            var share = piece / pieces;
            var next = Vector2.Lerp(Vector2.Lerp(from, bend, share), Vector2.Lerp(bend, end, share), share);
            LineTo(next, float.Lerp(before, wide, share));
        }
    }

    /// <summary>Ends it so that another can go on from there.</summary>
    public void EndOnSeam(Vector2 direction) => TurnPair(Left(direction) * (width / 2));

    public void RoundStart()
    {
        if (heading != null)
            Fan(start.At, start.Width, Left(start.Heading), MathF.PI);
    }

    /// <summary>If it has gone nowhere, it is a dot.</summary>
    public void RoundEnd() =>
        Fan(at, width, -Left(heading ?? Vector2.UnitX), heading == null ? 2 * MathF.PI : MathF.PI);

    static Vector2 Left(Vector2 direction) => new(-direction.Y, direction.X);

    static float AngleBetween(Vector2 a, Vector2 b) => MathF.Atan2(a.X * b.Y - a.Y * b.X, Vector2.Dot(a, b));

    // At a gentle turn both pieces share a slanted edge. At a sharp one a fan fills the gap on the outside.
    void Turn(Vector2 next)
    {
        if (heading is not { } last)
        {
            start = (at, next, width);
            AddPair(next);
        }
        else if (!isOnSeam && AngleBetween(last, next) is var turn)
        {
            if (MathF.Abs(turn) > GentleTurn)
            {
                Fan(at, width, turn > 0 ? -Left(last) : Left(last), turn);
                AddPair(next);
            }
            else
                TurnPair(Left(Vector2.Normalize(last + next)) * (width / 2 / MathF.Cos(turn / 2)));
        }
        (heading, isOnSeam) = (next, false);
    }

    void Extend(Vector2 place, float wide)
    {
        if (Along >= Period)
        {
            Along -= Period;
            var (left, right) = (corners[^2].Position, corners[^1].Position);
            Add(left, new Vector2(Along, 0));
            Add(right, new Vector2(Along, 1));
        }
        Along += Vector2.Distance(at, place) / Math.Max(width, wide);
        (at, width) = (place, wide);
        AddPair(heading!.Value);
        var end = corners.Count;
        AddTriangle(end - 4, end - 3, end - 1);
        AddTriangle(end - 4, end - 1, end - 2);
    }

    void AddPair(Vector2 direction)
    {
        var side = Left(direction) * (width / 2);
        Add(at + side, new Vector2(Along, 0));
        Add(at - side, new Vector2(Along, 1));
    }

    void TurnPair(Vector2 side)
    {
        corners[^2] = corners[^2] with { Position = at + side };
        corners[^1] = corners[^1] with { Position = at - side };
    }

    void Fan(Vector2 centre, float wide, Vector2 from, float angle)
    {
        var hub = corners.Count;
        var pieces = (int)MathF.Ceiling(MathF.Abs(angle) / (1.5f * TurnOfAPiece));
        Add(centre, new Vector2(Along, 0.5f));
        for (var piece = 0; piece <= pieces; piece++)
        {
            var (sine, cosine) = MathF.SinCos(angle * piece / pieces);
            var to = new Vector2(from.X * cosine - from.Y * sine, from.X * sine + from.Y * cosine);
            Add(centre + to * (wide / 2), new Vector2(Along + (float)piece / pieces, 0));
            if (piece > 0)
                AddTriangle(hub, hub + piece, hub + piece + 1);
        }
    }

    void Add(Vector2 place, Vector2 texel)
    {
        corners.Add(new MeshCorner(place, texel, Rgba.White));
        Bounds = Bounds.Including(new Box(place, place));
    }

    void AddTriangle(int a, int b, int c)
    {
        triangles.Add((ushort)a);
        triangles.Add((ushort)b);
        triangles.Add((ushort)c);
    }
}
