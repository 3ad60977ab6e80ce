namespace Corvanta.Look.Strokes;

/// <summary>One movement of the pencil. The font's size is 1, the base line is at 0, and y counts upwards.</summary>
public sealed class Stroke
{
    const float TableSize = 1000;
    const int StepsOfACurve = 24;

    // A turn of more than about 35 degrees from one step to the next.
    const float CornerCosine = .82f;

    readonly Vector2[] points;
    readonly float[] distances;

    /// <summary>Reads one line of the stroke table.</summary>
    public Stroke(string pathText)
    {
        using var path = SKPath.ParseSvgPathData(pathText) ?? throw new FormatException($"No path: {pathText}");
        points = [.. Flatten(path).Select(point => point / TableSize)];
        distances = new float[points.Length];
        for (var i = 1; i < points.Length; i++)
            distances[i] = distances[i - 1] + Vector2.Distance(points[i - 1], points[i]);
        if (points.Length < 2 || distances.Distinct().Count() < points.Length)
            throw new FormatException($"The pencil stands still: {pathText}");
    }

    public float Length => distances[^1];

    /// <summary>Where a hand is that has gone this share of the way, from 0 to 1.</summary>
    public Vector2 PointAt(float share)
    {
        var distance = Math.Clamp(share, 0, 1) * Length;
        var step = StepAt(distance);
        var part = (distance - distances[step]) / (distances[step + 1] - distances[step]);
        return Vector2.Lerp(points[step], points[step + 1], part);
    }

    /// <summary>Where that hand is heading, with length 1.</summary>
    public Vector2 DirectionAt(float share) => DirectionOf(StepAt(share * Length));

    /// <summary>So many points at equal steps, from the start to the end.</summary>
    public Vector2[] Points(int count) => [.. Enumerable.Range(0, count).Select(i => PointAt(i / (count - 1f)))];

    /// <summary>Tracing dots about this far apart, with one on each end and corner. The dot of an i gets one.</summary>
    public Vector2[] Dots(float spacing)
    {
        if (Length < spacing / 2)
            return [PointAt(.5f)];
        List<Vector2> dots = [points[0]];
        var from = 0f;
        foreach (var to in Corners().Append(Length))
        {
            var count = Math.Max(1, (int)MathF.Round((to - from) / spacing));
            for (var i = 1; i <= count; i++)
                dots.Add(PointAt(float.Lerp(from, to, (float)i / count) / Length));
            from = to;
        }
        return [.. dots];
    }

    IEnumerable<float> Corners() =>
        Enumerable
            .Range(1, points.Length - 2)
            .Where(i => Vector2.Dot(DirectionOf(i - 1), DirectionOf(i)) < CornerCosine)
            .Select(i => distances[i]);

    Vector2 DirectionOf(int step) => Vector2.Normalize(points[step + 1] - points[step]);

    int StepAt(float distance)
    {
        var found = Array.BinarySearch(distances, distance);
        return Math.Clamp(found >= 0 ? found : ~found - 1, 0, points.Length - 2);
    }

    static List<Vector2> Flatten(SKPath path)
    {
        List<Vector2> flat = [];
        var given = new SKPoint[4];
        using var pieces = path.CreateRawIterator();
        for (var verb = pieces.Next(given); verb != SKPathVerb.Done; verb = pieces.Next(given))
            flat.AddRange(
                verb switch
                {
                    SKPathVerb.Move when flat.Count == 0 => [given[0]],
                    SKPathVerb.Line => [given[1]],
                    SKPathVerb.Quad => Curve(given[..3]),
                    SKPathVerb.Cubic => Curve(given),
                    _ => throw new FormatException($"One M, then only L, H, V, Q and C: {path.ToSvgPathData()}"),
                }
            );
        return flat;
    }

    static IEnumerable<Vector2> Curve(SKPoint[] handles) =>
        Enumerable.Range(1, StepsOfACurve).Select(step => OnCurve(handles, (float)step / StepsOfACurve));

    static Vector2 OnCurve(ReadOnlySpan<SKPoint> handles, float share) =>
        handles.Length == 1
            ? handles[0]
            : Vector2.Lerp(OnCurve(handles[..^1], share), OnCurve(handles[1..], share), share);
}
