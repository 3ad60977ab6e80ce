namespace Corvanta.Stage;

/// <summary>
/// A ball with a map around it, for a camera in perspective that looks straight at it: <c>Put("Globe", new Sphere(map, 3))</c>.
/// What is put on its <see cref="Ball"/> turns with it, and is hidden and out of reach on the far side.
/// </summary>
/// <remarks>
/// Its object stands in the plane of the horizon, before the ball's centre. So whatever can be seen of the ball is
/// nearer than the object, and the usual order of drawing and touching does the rest.
/// </remarks>
/// <param name="map">All the way round and from pole to pole, twice as wide as high. Its middle is in front.</param>
/// <param name="radius">In the units of its object.</param>
public sealed partial class Sphere(Sprite map, float radius) : Renderer
{
    CircleCollider disc = null!;
    Vector3? eye;

    public Sprite Map { get; set; } = map;

    public float Radius { get; set; } = radius;

    /// <summary>Turn this, and hang things on it.</summary>
    public StageObject Ball { get; private set; } = null!;

    public override Box LocalBounds => new Box().Grown(disc.Radius);

    internal override void OnAttached()
    {
        Ball = new StageObject("Ball", Object);
        disc = Object.Add(new CircleCollider(Radius));
        Settle();
    }

    protected override void LateUpdate()
    {
        Settle();
        ShrinkMap();
    }

    // From nearby one sees less than half of a ball.
    void Settle()
    {
        var (back, seen) = (0f, Radius);
        var camera = Theatre.Keep<Cameras>().Of(Object.Layer);
        eye = camera is { Projection: Projection.Perspective } ? camera.Object.Position : null;
        if (Object.Position.Z - eye?.Z is > 0 and var distance)
        {
            distance /= Object.Scale.X;
            var toCentre = (distance + MathF.Sqrt(distance * distance + 4 * Radius * Radius)) / 2;
            back = toCentre - distance;
            seen = Radius * MathF.Sqrt(1 - Radius / toCentre * (Radius / toCentre));
        }
        Ball.Layer = Object.Layer;
        if (Ball.LocalPosition.Z != back)
            Ball.LocalPosition = Ball.LocalPosition with { Z = back };
        if (disc.Radius != seen)
            disc.Radius = seen;
    }
}
