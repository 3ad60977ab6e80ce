namespace Corvanta.MapRoom;

/// <summary>What ways over a ball need to know of space.</summary>
public static class Math3DUtility
{
    const float Tiny = 1e-5f;

    /// <summary>One unit long; no way at all between points that all but touch.</summary>
    public static Vector3 GetDirection(Vector3 from, Vector3 to) => Normal(to - from);

    /// <summary>The way from a ball's centre through a point to its surface.</summary>
    public static Vector3 CenterToSurfaceVector(Vector3 outsidePoint, Vector3 sphereCenter, float radius) =>
        Normal(outsidePoint - sphereCenter) * radius;

    /// <summary>Of the circle through three points, which must not lie on one line.</summary>
    public static Vector3 CircleCenterFrom3Points(Vector3 p1, Vector3 p2, Vector3 p3)
    {
        var (a, b) = (p2 - p1, p3 - p1);
        var normal = Normal(Vector3.Cross(a, b));
        var (acrossA, acrossB) = (Normal(Vector3.Cross(a, normal)), Normal(Vector3.Cross(b, normal)));
        var half = (a - b) / 2;
        var height = half.Length() * MathF.Sin(Radians(half, acrossA)) / MathF.Sin(Radians(acrossA, acrossB));
        return p1 + b / 2 + acrossB * (Vector3.Dot(a, p3 - p2) > 0 ? -height : height);
    }

    /// <summary>An arch over the way from 0 to 1, half as high as it is long.</summary>
    public static float LerpUnitParabola(float t)
    {
        t = Math.Clamp(t, 0, 1);
        return 2 * t * (1 - t);
    }

    /// <summary>The shortest turn that carries one direction onto another.</summary>
    public static Quaternion AngleBetweenVectors(Vector3 from, Vector3 to)
    {
        var axis = Normal(Vector3.Cross(from, to));
        return axis == Vector3.Zero ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(axis, Radians(from, to));
    }

    /// <summary>In degrees, from 0 to 180.</summary>
    public static float Angle(Vector3 a, Vector3 b) => float.RadiansToDegrees(Radians(a, b));

    /// <summary>Round the ball from one way to another, and not through it.</summary>
    public static Vector3 Slerp(Vector3 from, Vector3 to, float t)
    {
        var axis = Normal(Vector3.Cross(from, to));
        // To the far side all ways are equally long.
        if (axis == Vector3.Zero)
            axis = Normal(Vector3.Cross(from, MathF.Abs(from.Y) < MathF.Abs(from.X) ? Vector3.UnitY : Vector3.UnitX));
        var turn = Quaternion.CreateFromAxisAngle(axis, Radians(from, to) * t);
        return Normal(Vector3.Transform(from, turn)) * float.Lerp(from.Length(), to.Length(), t);
    }

    static float Radians(Vector3 a, Vector3 b)
    {
        var lengths = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        return lengths < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / lengths, -1, 1));
    }

    static Vector3 Normal(Vector3 way) => way.Length() is > Tiny and var length ? way / length : Vector3.Zero;
}
