using System.Runtime.InteropServices;
using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>A corner of the net around a ball: where it is seen, what of the map lies there, and in which light.</summary>
readonly record struct NetCorner(Vector2 Position, GlobePlace Place, Rgba Colour);

/// <summary>Pieces with four corners, all cut from one copy of a map.</summary>
sealed class Patches : IOwnState
{
    readonly List<MeshCorner> corners = [];
    readonly List<ushort> triangles = [];
    Texture map = null!;
    SKRect source;

    public void Begin(Texture copy, SKRect part)
    {
        corners.Clear();
        triangles.Clear();
        (map, source) = (copy, part);
    }

    public void Add(in NetCorner a, in NetCorner b, in NetCorner c, in NetCorner d)
    {
        var first = corners.Count;
        foreach (var corner in (ReadOnlySpan<int>)[0, 1, 3, 0, 3, 2])
            triangles.Add((ushort)(first + corner));
        foreach (ref readonly var corner in (ReadOnlySpan<NetCorner>)[a, b, c, d])
            corners.Add(new MeshCorner(corner.Position, TexelOf(corner.Place), corner.Colour));
    }

    public void Draw(Batch batch) =>
        batch.Mesh(map, CollectionsMarshal.AsSpan(corners), CollectionsMarshal.AsSpan(triangles), Matrix3x2.Identity);

    // Half a texel short of the map's neighbours on its sheet.
    Vector2 TexelOf(GlobePlace place) =>
        new(
            float.Lerp(source.Left + 0.5f, source.Right - 0.5f, Math.Clamp(place.Longitude / 360 + 0.5f, 0, 1)),
            float.Lerp(source.Top + 0.5f, source.Bottom - 0.5f, Math.Clamp(0.5f - place.Latitude / 180, 0, 1))
        );
}
