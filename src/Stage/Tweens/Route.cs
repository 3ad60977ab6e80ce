namespace Corvanta.Stage;

/// <summary>
/// A way, measured so that it can be travelled at an even pace:
/// <c>bird.MoveAlong(Route.Bezier(nest, up, down, hat), 2)</c>. Shares are of its length.
/// </summary>
public sealed class Route
{
    const int StepsPerLeg = 32;

    // A joint, two handles, a joint, and so on.
    readonly Vector3[] points;
    readonly Vector3[] places;
    readonly float[] travelled;

    Route(Vector3[] points)
    {
        this.points = points;
        places = new Vector3[(Joints - 1) * StepsPerLeg + 1];
        travelled = new float[places.Length];
        for (var step = 0; step < places.Length; step++)
            places[step] = AtStep(step);
        for (var step = 1; step < places.Length; step++)
            travelled[step] = travelled[step - 1] + Vector3.Distance(places[step - 1], places[step]);
    }

    public float Length => travelled[^1];

    /// <summary>How many places it was made to pass through, with both ends.</summary>
    internal int Joints => (points.Length + 2) / 3;

    /// <summary>Smoothly through all waypoints.</summary>
    public static Route Through(params Vector3[] waypoints)
    {
        return Joined(waypoints, Slope);

        Vector3 Slope(int at, int leg) =>
            at == 0 || at == waypoints.Length - 1
                ? waypoints[leg + 1] - waypoints[leg]
                : (waypoints[at + 1] - waypoints[at - 1]) / 2;
    }

    /// <summary>From corner to corner.</summary>
    public static Route Straight(params Vector3[] corners) =>
        Joined(corners, (_, leg) => corners[leg + 1] - corners[leg]);

    /// <summary>A chain of cubic curves.</summary>
    /// <param name="points">Joint, handle, handle, joint, and so on: three for each curve and one more.</param>
    public static Route Bezier(params Vector3[] points) =>
        points.Length % 3 == 1
            ? new Route(points)
            : throw new ArgumentException($"{points.Length} points make no whole curves.");

    /// <summary>The place at a share of the way; outside 0 to 1, its ends.</summary>
    public Vector3 At(float share) => AtStep(StepAt(share));

    /// <summary>Which way it leads there, as a unit vector; nowhere if it has no length.</summary>
    public Vector3 DirectionAt(float share)
    {
        var step = StepAt(share);
        var way = AtStep(Math.Min(step + 0.5f, places.Length - 1)) - AtStep(Math.Max(step - 0.5f, 0));
        return way == default ? default : Vector3.Normalize(way);
    }

    /// <summary>The share of the way at which it comes nearest to a place.</summary>
    public float ShareNear(Vector3 place)
    {
        var (nearest, least) = (0f, Vector3.DistanceSquared(place, places[0]));
        for (var step = 1; step < places.Length; step++)
        {
            var (from, span) = (places[step - 1], places[step] - places[step - 1]);
            var along = span == default ? 0 : Math.Clamp(Vector3.Dot(place - from, span) / span.LengthSquared(), 0, 1);
            if (Vector3.DistanceSquared(place, from + span * along) is var distance && distance < least)
                (nearest, least) = (float.Lerp(travelled[step - 1], travelled[step], along), distance);
        }
        return Length == 0 ? 0 : nearest / Length;
    }

    /// <summary>The share of the way at which a joint lies.</summary>
    internal float ShareAt(int joint) => Length == 0 ? 1 : travelled[joint * StepsPerLeg] / Length;

    static Route Joined(Vector3[] joints, Func<int, int, Vector3> slope)
    {
        ArgumentOutOfRangeException.ThrowIfZero(joints.Length);
        var points = new Vector3[3 * joints.Length - 2];
        points[0] = joints[0];
        for (var leg = 0; leg < joints.Length - 1; leg++)
        {
            points[3 * leg + 1] = joints[leg] + slope(leg, leg) / 3;
            points[3 * leg + 2] = joints[leg + 1] - slope(leg + 1, leg) / 3;
            points[3 * leg + 3] = joints[leg + 1];
        }
        return new Route(points);
    }

    float StepAt(float share)
    {
        if (share >= 1 || Length == 0)
            return places.Length - 1;
        var distance = Math.Max(0, share) * Length;
        var next = Array.BinarySearch(travelled, distance);
        if (next >= 0)
            return next;
        var step = ~next - 1;
        return step + (distance - travelled[step]) / (travelled[step + 1] - travelled[step]);
    }

    Vector3 AtStep(float step)
    {
        var leg = Math.Min((int)(step / StepsPerLeg), Joints - 2);
        if (leg < 0)
            return points[0];
        var first = 3 * leg;
        var share = step / StepsPerLeg - leg;
        return Stage.Bezier.At(points[first], points[first + 1], points[first + 2], points[first + 3], share);
    }
}
