using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.Decomposition;
using Metres = nkast.Aether.Physics2D.Common.Vector2;

namespace Corvanta.Stage;

/// <summary>What the physics library can handle: circles, lines and small polygons without dents. Holes are filled up.</summary>
static class SolidShapes
{
    const float Density = 1;

    // What pops up from a scale of nothing has no shape yet.
    const float Least = 0.02f;

    public static IEnumerable<Shape> Of(Contour contour)
    {
        if (contour.Segments.Count == 0 || Math.Max(contour.Bounds.Width, contour.Bounds.Height) < Least)
            return [];
        if (contour.Radius > 0)
            return [new CircleShape(contour.Radius, Density) { Position = In(contour.Segments[0].From) }];
        var lines = Lines(contour.Segments);
        return contour.IsFilled
            ? lines.SelectMany(Polygons)
            : lines.Select(line => new ChainShape(line, createLoop: false));
    }

    static Metres In(System.Numerics.Vector2 point) => new(point.X, point.Y);

    static List<Vertices> Lines(IReadOnlyList<Segment> segments)
    {
        List<Vertices> lines = [];
        for (var i = 0; i < segments.Count; i++)
        {
            if (i == 0 || segments[i].From != segments[i - 1].To)
                lines.Add([In(segments[i].From)]);
            if (segments[i].From != segments[i].To)
                lines[^1].Add(In(segments[i].To));
        }
        return lines;
    }

    static IEnumerable<Shape> Polygons(Vertices loop)
    {
        // A loop ends where it began.
        loop.RemoveAt(loop.Count - 1);
        if (loop.Count < 3 || loop.GetArea() < Least * Least)
            return [];
        loop.ForceCounterClockWise();
        var parts =
            loop.Count <= 4 && loop.IsConvex()
                ? [loop]
                : Triangulate.ConvexPartition(loop, TriangulationAlgorithm.Bayazit);
        return parts.Select(part => new PolygonShape(part, Density));
    }
}
