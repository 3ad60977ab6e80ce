namespace Corvanta.Dovodizudud.BotSystem;

/// <summary>The arcs along which bots fly, as points. The start is never among them; the end is the last.</summary>
public sealed class Curve(BotConfig config)
{
    Vector3 controlPoint1;
    Vector3 controlPoint2;

    // The distance is divided by it to give the arc's rise.
    float curveDrama = 1;

    /// <summary>A hop of random height; a long one is flat.</summary>
    public List<Vector3> GetPath_2(Vector3 start, Vector3 end) => GetPath(start, end, config.segments);

    public List<Vector3> GetPath(Vector3 start, Vector3 end, int segments)
    {
        var distance = Vector3.Distance(start, end);
        var height = config.curveHeight.Random();
        curveDrama = distance > config.flatCurveDistance ? config.flatCurveHeight : distance / height;
        SetControlPointsY(start, end);
        return Sample(start, end, segments);
    }

    /// <summary>The swerving flight into a pouch.</summary>
    public List<Vector3> GetPath_3(Vector3 start, Vector3 end, float drama)
    {
        curveDrama = drama;
        SetControlPointsXY(start, end);
        return Sample(start, end, config.segments);
    }

    /// <summary>A zigzag, as wild as the last hop was high.</summary>
    public List<Vector3> GetPathMultiControlPoints(Vector3 start, Vector3 end)
    {
        SetMultipleControlPoints(start, end);
        return Sample(start, end, config.segments);
    }

    public void SetControlPointsY(Vector3 start, Vector3 end) => BendThrough(Peak(start, end), start, end);

    public void SetControlPointsXY(Vector3 start, Vector3 end)
    {
        var (bend, rise) = ((start + end) / config.curveControlPointFactor, Rise(start, end));
        if (config.isCurveForPouchXOnly || config.isCurveForPouchXY)
            bend.X += config.isRandomCurveForPouch && RandomGenerator.Range(0, 2) == 1 ? -rise : rise;
        if (config.isCurveForPouchYOnly || config.isCurveForPouchXY)
            bend.Y += rise;
        BendThrough(bend, start, end);
    }

    /// <summary>One control point is mirrored through the origin.</summary>
    public void SetMultipleControlPoints(Vector3 start, Vector3 end)
    {
        var damping = Chance.Range(1, curveDrama) * (RandomGenerator.Range(0, 2) == 1 ? 1 : -1);
        SetControlPointsY(start, end);
        (controlPoint1, controlPoint2) = (controlPoint1 / damping, controlPoint2 / -damping);
    }

    public static Vector3 CalculateCubicBezierPoint(float t, Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3) =>
        Bezier.At(p0, p1, p2, p3, t);

    float Rise(Vector3 start, Vector3 end) => curveDrama > 0 ? Vector3.Distance(start, end) / curveDrama : 0;

    Vector3 Peak(Vector3 start, Vector3 end) => (start + end) / 2 + Rise(start, end) * Vector3.UnitY;

    void BendThrough(Vector3 bend, Vector3 start, Vector3 end) =>
        (controlPoint1, controlPoint2) = ((start + bend) / 2, (end + bend) / 2);

    List<Vector3> Sample(Vector3 start, Vector3 end, int segments) =>
        [
            .. Enumerable
                .Range(1, segments)
                .Select(j => CalculateCubicBezierPoint((float)j / segments, start, controlPoint1, controlPoint2, end)),
        ];
}
