namespace Corvanta;

// Places along it, and a target that travels them.
public sealed partial class Spline
{
    bool isReturning;

    public enum TravelModes
    {
        Once,
        Loop,
        PingPong,
    }

    public StageObject? Target { get; set; }

    /// <summary>The target's right side points the way.</summary>
    public bool FaceSplineDirection { get; set; }

    /// <summary>Seconds for one pass.</summary>
    public float TravelTime { get; set; } = 1;

    public TravelModes TravelMode { get; set; }

    /// <summary>It stays so at the end too, until it is stopped.</summary>
    public bool Travelling { get; private set; }

    /// <summary>From 0 to 1. A new start goes on from here.</summary>
    public float PathProgress { get; set; }

    public static Vector3 GetPoint(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t) =>
        Bezier.At(p0, p1, p2, p3, Math.Clamp(t, 0, 1));

    public static Vector3 GetFirstDerivative(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t) =>
        Bezier.Slope(p0, p1, p2, p3, Math.Clamp(t, 0, 1));

    /// <summary>In the world. Each curve takes an equal share of the progress.</summary>
    public Vector3 GetPoint(float t)
    {
        var (i, share) = CurveAt(t);
        return Object.ToWorld(GetPoint(points[i], points[i + 1], points[i + 2], points[i + 3], share));
    }

    public Vector3 GetVelocity(float t)
    {
        var (i, share) = CurveAt(t);
        var velocity = GetFirstDerivative(points[i], points[i + 1], points[i + 2], points[i + 3], share);
        return Vector3.TransformNormal(velocity, Object.LocalToWorld);
    }

    public Vector3 GetDirection(float t) => Normalised(GetVelocity(t));

    public void StartTravelling() => Travelling = true;

    public void StopTravelling() => Travelling = false;

    protected override void Update()
    {
        if (!Travelling || !Target.IsAlive())
            return;
        Advance(TravelTime > 0 ? Math.Min(1, Clock.Delta / TravelTime) : 1);
        Target.Position = GetPoint(PathProgress);
        if (FaceSplineDirection && GetDirection(PathProgress).AsVector2() is var way && way != Vector2.Zero)
            Target.Angle = Angles.Of(way);
    }

    (int FirstPoint, float Share) CurveAt(float t)
    {
        var along = Math.Clamp(t, 0, 1) * CurveCount;
        var curve = Math.Min((int)along, CurveCount - 1);
        return (3 * curve, along - curve);
    }

    void Advance(float step)
    {
        var next = PathProgress + (isReturning ? -step : step);
        (PathProgress, isReturning) = (next, TravelMode) switch
        {
            (< 0, _) => (-next, false),
            (> 1, TravelModes.Loop) => (next - 1, false),
            (> 1, TravelModes.PingPong) => (2 - next, true),
            _ => (Math.Min(next, 1), isReturning),
        };
    }
}
