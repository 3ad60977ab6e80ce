namespace Corvanta.Stage;

/// <summary>A place on a <see cref="Sphere"/>, in degrees: to the east and to the north of the middle of its map.</summary>
public readonly record struct GlobePlace(float Longitude, float Latitude)
{
    /// <summary>The way there from the centre of a ball that shows the middle of its map.</summary>
    public Vector3 Direction
    {
        get
        {
            var (east, north) = (Angles.Direction(Longitude), Angles.Direction(Latitude));
            return new Vector3(north.X * east.Y, north.Y, -north.X * east.X);
        }
    }

    /// <summary>How a ball is turned that shows it in front, north up.</summary>
    public Quaternion InFront =>
        Quaternion.CreateFromAxisAngle(Vector3.UnitX, -float.DegreesToRadians(Latitude))
        * Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(Longitude));

    public static GlobePlace Of(Vector3 direction) =>
        new(
            float.RadiansToDegrees(MathF.Atan2(direction.X, -direction.Z)),
            float.RadiansToDegrees(MathF.Asin(Math.Clamp(direction.Y / direction.Length(), -1, 1)))
        );
}

// Places on it.
public sealed partial class Sphere
{
    /// <summary>Adds an object to the ball that lies flat on it, for a marker: <c>globe.Mark("Kenya", kenya).Add(dot)</c>.</summary>
    public StageObject Mark(string name, GlobePlace place, float height = 0) =>
        new(name, Ball)
        {
            Layer = Object.Layer,
            LocalPosition = place.Direction * (Radius + height),
            LocalRotation = Quaternion.Inverse(place.InFront),
        };

    /// <summary>Turns the ball the shortest way until it shows a place in front.</summary>
    public Tween Show(GlobePlace place, float seconds)
    {
        var from = Ball.LocalRotation;
        return Tween.Over(Ball, seconds, share => Ball.LocalRotation = Quaternion.Slerp(from, place.InFront, share));
    }

    /// <summary>The place under a point of the virtual screen; none beside the ball.</summary>
    public GlobePlace? PlaceAt(Vector2 screen)
    {
        if (Picking.ToWorld(screen, Object) is not { } seen)
            return null;
        var at = new Vector3(seen, Object.Position.Z);
        var ray = Vector3.Normalize(eye is { } from ? at - from : Vector3.UnitZ);
        var toCentre = Ball.Position - at;
        var (along, radius) = (Vector3.Dot(toCentre, ray), Radius * Object.Scale.X);
        var inside = radius * radius - (toCentre - ray * along).LengthSquared();
        return inside < 0 ? null : GlobePlace.Of(Ball.ToLocal(at + ray * (along - MathF.Sqrt(inside))));
    }
}
