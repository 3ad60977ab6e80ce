namespace Corvanta.Stage;

/// <summary>Turns in the plane of the screen: degrees, anticlockwise.</summary>
public static class Angles
{
    public static Quaternion Turn(float degrees) =>
        Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(degrees));

    /// <summary>From 0 to 360.</summary>
    public static float Of(Quaternion turn) =>
        Of(new Vector2(1 - 2 * (turn.X * turn.X + turn.Z * turn.Z), 2 * (turn.X * turn.Y + turn.Z * turn.W)));

    /// <summary>From 0, to the right, to 360.</summary>
    public static float Of(Vector2 direction) => Wrap(float.RadiansToDegrees(MathF.Atan2(direction.Y, direction.X)));

    public static Vector2 Direction(float degrees) => new(float.CosPi(degrees / 180), float.SinPi(degrees / 180));

    /// <summary>The same turn, from 0 to 360.</summary>
    public static float Wrap(float degrees) => (degrees % 360 + 360) % 360;

    /// <summary>The shortest way from one turn to another, from -180 to 180.</summary>
    public static float Between(float from, float to) => Wrap(to - from + 180) - 180;
}
