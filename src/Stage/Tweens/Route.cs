namespace Corvanta.Stage;

/// <summary>A Catmull-Rom curve through waypoints, measured so that it can be travelled at an even pace.</summary>
public sealed class Route
{
    const int StepsPerLeg = 32;

    readonly Vector3[] points;
    readonly float[] travelled;

    public Route(IEnumerable<Vector3> waypoints)
    {
        points = [.. waypoints];
        ArgumentOutOfRangeException.ThrowIfZero(points.Length, nameof(waypoints));
        travelled = new float[(points.Length - 1) * StepsPerLeg + 1];
        for (var step = 1; step < travelled.Length; step++)
            travelled[step] = travelled[step - 1] + Vector3.Distance(AtStep(step - 1), AtStep(step));
    }

    public float Length => travelled[^1];

    /// <summary>The place at a share of its length; outside 0 to 1, its ends.</summary>
    public Vector3 At(float share)
    {
        if (share >= 1 || Length == 0)
            return points[^1];
        var distance = Math.Max(0, share) * Length;
        var next = Array.BinarySearch(travelled, distance);
        if (next >= 0)
            return AtStep(next);
        var step = ~next - 1;
        return AtStep(step + (distance - travelled[step]) / (travelled[step + 1] - travelled[step]));
    }

    /// <summary>The share of its length at which a waypoint lies.</summary>
    public float ShareAt(int waypoint) => Length == 0 ? 1 : travelled[waypoint * StepsPerLeg] / Length;

    Vector3 AtStep(float step)
    {
        var leg = Math.Min((int)(step / StepsPerLeg), points.Length - 2);
        var share = step / StepsPerLeg - leg;
        var (from, to) = (points[leg], points[leg + 1]);
        var leaving = leg > 0 ? (to - points[leg - 1]) / 2 : to - from;
        var arriving = leg + 2 < points.Length ? (points[leg + 2] - from) / 2 : to - from;
        var bend = share * (1 - share) * ((1 - share) * leaving - share * arriving);
        return from + (to - from) * (share * share * (3 - 2 * share)) + bend;
    }
}
