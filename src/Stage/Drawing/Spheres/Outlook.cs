namespace Corvanta.Stage;

/// <summary>How a ball is seen from where the camera stands. Ways lead from its centre, and are one unit long.</summary>
readonly struct Outlook
{
    readonly Vector3 centre;
    readonly Vector3? eye;
    readonly float radius;
    readonly float plane;
    readonly float horizon;
    readonly Matrix4x4 back;

    /// <param name="plane">The depth in which its picture lies.</param>
    public Outlook(StageObject ball, float radius, float plane, Vector3? eye)
    {
        (this.radius, this.plane, this.eye, centre) = (radius, plane, eye, ball.Position);
        Turn = Matrix4x4.CreateFromQuaternion(ball.Rotation);
        back = Matrix4x4.Transpose(Turn);
        var toEye = eye - centre ?? -Vector3.UnitZ;
        ToEye = Vector3.Normalize(toEye);
        horizon = eye == null ? 0 : Math.Min(1, radius / toEye.Length());
    }

    public Matrix4x4 Turn { get; }

    public Vector3 ToEye { get; }

    /// <summary>1 where it is seen straight, 0 at the horizon, and less beyond that.</summary>
    public float SlantOf(Vector3 way) => Vector3.Dot(way, ToEye) - horizon;

    /// <summary>The nearest point of the horizon.</summary>
    public Vector3 OnHorizon(Vector3 way)
    {
        var aside = way - ToEye * Vector3.Dot(way, ToEye);
        var length = aside.Length();
        return length < 1e-5f
            ? OnHorizon(way + new Vector3(0.01f, 0, 0))
            : ToEye * horizon + aside * (MathF.Sqrt(1 - horizon * horizon) / length);
    }

    public GlobePlace PlaceOf(Vector3 way) => GlobePlace.Of(Vector3.TransformNormal(way, back));

    /// <summary>Where it is seen in the plane of the picture.</summary>
    public Vector2 Project(Vector3 way)
    {
        var place = centre + way * radius;
        if (eye is not { } from)
            return place.AsVector2();
        var nearer = (plane - from.Z) / (place.Z - from.Z);
        return from.AsVector2() + (place - from).AsVector2() * nearer;
    }
}
