namespace Corvanta.Stage;

/// <summary>
/// Any shape in the world, as segments with a radius around them: a circle is one point with a radius, an edge an open
/// line, a box or polygon closed loops. So one piece of arithmetic serves every pair of shapes.
/// </summary>
sealed class Contour : IOwnState
{
    // What lies on a line is on it, whatever rounding says.
    const float Hair = 1e-5f;

    readonly List<Segment> segments = [];
    Box core;
    bool filled;

    public float Radius { get; private set; }

    public IReadOnlyList<Segment> Segments => segments;

    /// <summary>Its lines are closed loops with something inside.</summary>
    public bool IsFilled => filled;

    public Box Bounds => core.Grown(Radius);

    public Contour Begin(float radius = 0)
    {
        segments.Clear();
        (core, filled, Radius) = (default, false, radius);
        return this;
    }

    public Contour AddPoint(Vector2 point) => Add(new Segment(point, point));

    public Contour AddBox(Box box, Matrix3x2 place) =>
        AddLoop([box.Min, new(box.Max.X, box.Min.Y), box.Max, new(box.Min.X, box.Max.Y)], place);

    public Contour AddLine(ReadOnlySpan<Vector2> points, Matrix3x2 place)
    {
        for (var i = 1; i < points.Length; i++)
            Add(new Segment(Vector2.Transform(points[i - 1], place), Vector2.Transform(points[i], place)));
        return this;
    }

    /// <summary>A loop within a loop is a hole.</summary>
    public Contour AddLoops(IReadOnlyList<Vector2[]> loops, Matrix3x2 place)
    {
        for (var i = 0; i < loops.Count; i++)
            AddLoop(loops[i], place);
        return this;
    }

    public bool Contains(Vector2 point) =>
        Bounds.Grown(Hair).Contains(point) && (Encloses(point) || Nearest(point).Distance <= Radius + Hair);

    /// <summary>A point inside is its own closest.</summary>
    public Vector2 Closest(Vector2 point)
    {
        if (segments.Count == 0 || Contains(point))
            return point;
        var (nearest, distance) = Nearest(point);
        return Vector2.Lerp(nearest, point, Radius / distance);
    }

    public bool Overlaps(Contour other)
    {
        if (!Bounds.Grown(Hair).Overlaps(other.Bounds))
            return false;
        foreach (var own in segments)
        {
            if (other.Encloses(own.From))
                return true;
            foreach (var theirs in other.segments)
                if (own.DistanceTo(theirs) <= Radius + other.Radius + Hair)
                    return true;
        }
        foreach (var theirs in other.segments)
            if (Encloses(theirs.From))
                return true;
        return false;
    }

    /// <summary>How far a circle goes along a unit direction until it touches; infinite if it never does.</summary>
    public float Approach(Vector2 start, Vector2 direction, float radius)
    {
        if (Encloses(start) || Nearest(start).Distance <= Radius + radius + Hair)
            return 0;
        var least = float.PositiveInfinity;
        if (direction != default)
            foreach (var segment in segments)
                least = Math.Min(least, segment.Approach(start, direction, Radius + radius + Hair));
        return least;
    }

    Contour AddLoop(ReadOnlySpan<Vector2> points, Matrix3x2 place)
    {
        filled = true;
        return points.IsEmpty ? this : AddLine(points, place).AddLine([points[^1], points[0]], place);
    }

    Contour Add(Segment segment)
    {
        var around = new Box(Vector2.Min(segment.From, segment.To), Vector2.Max(segment.From, segment.To));
        core = segments.Count == 0 ? around : core.Including(around);
        segments.Add(segment);
        return this;
    }

    bool Encloses(Vector2 point)
    {
        if (!filled || !core.Contains(point))
            return false;
        var inside = false;
        foreach (var segment in segments)
            inside ^= segment.PassesRightOf(point);
        return inside;
    }

    (Vector2 Point, float Distance) Nearest(Vector2 point)
    {
        var nearest = (Point: point, Distance: float.PositiveInfinity);
        foreach (var segment in segments)
            if (segment.DistanceTo(point) is var distance && distance < nearest.Distance)
                nearest = (segment.Closest(point), distance);
        return nearest;
    }
}
