using static Corvanta.MapRoom.Math3DUtility;

namespace Corvanta.MapRoom;

/// <summary>A way over a ball whose centre is at 0 and whose north is up, as a row of points on its <see cref="PathRendererSettings.pathHeight"/>.</summary>
public static class GlobeArc
{
    // The middle of a way never comes quite to its ends.
    const float Most = 0.99f;

    public static Vector3[] Between(Vector3 start, Vector3 end, PathRendererSettings settings)
    {
        var height = settings.pathHeight;
        var (first, last) = (Normalised(start) * height, Normalised(end) * height);
        var centre = settings.restrictPoleTravel ? CentreAwayFromPoles(first, last, settings) : Vector3.Zero;
        var (from, to) = (first - centre, last - centre);
        var points = new Vector3[
            settings.minimumSegmentCount
                + (int)(Vector3.Distance(first, last) * (height / from.Length()) * settings.segmentCountModifier)
        ];
        var axis = GetDirection(first, last);
        for (var i = 0; i < points.Length; i++)
        {
            var share = (float)i / (points.Length - 1);
            var bend = float.DegreesToRadians(settings.skewAmplitude * SkewAt(share, settings));
            var point = Vector3.Transform(centre + Slerp(from, to, share), Quaternion.CreateFromAxisAngle(axis, bend));
            points[i] = Normalised(point) * height;
        }
        return points;
    }

    static float SkewAt(float share, PathRendererSettings settings) =>
        settings.skewType switch
        {
            SKEWTYPES.PARABOLA => LerpUnitParabola(share),
            SKEWTYPES.SINE_SINGLE => MathF.Sin(MathF.PI * share),
            SKEWTYPES.SINE_WAVE => MathF.Sin(MathF.Tau * share),
            SKEWTYPES.CUSTOM => settings.customSkewCurve?.At(share) ?? 0,
            _ => 0,
        };

    // The way then runs on a circle that leans: the centre of that is what is answered.
    static Vector3 CentreAwayFromPoles(Vector3 first, Vector3 last, PathRendererSettings settings)
    {
        var middle = (first + last) / 2;
        var level = middle with { Y = 0 };
        var latitude = Angle(middle, level);
        if (latitude <= settings.restrictionMinimumAngle)
            return Vector3.Zero;
        var push = Math.Clamp(
            latitude / (90 - settings.restrictionMinimumAngle) * (1 - settings.restrictionForgiveness),
            -1,
            1
        );
        var turn = float.DegreesToRadians(Angle(first, last) / 2 * Most * push);
        var axis = GetDirection(first, last);
        var pushed = new[] { turn, -turn }
            .Select(angle => Vector3.Transform(middle, Quaternion.CreateFromAxisAngle(axis, angle)))
            .MinBy(way => Angle(level, way));
        return CircleCenterFrom3Points(first, Normalised(pushed) * settings.pathHeight, last);
    }

    static Vector3 Normalised(Vector3 way) => CenterToSurfaceVector(way, Vector3.Zero, 1);
}
