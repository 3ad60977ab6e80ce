namespace Corvanta.Stage;

public enum Projection
{
    /// <summary>Depth only says who is in front.</summary>
    Flat,

    /// <summary>What is farther away looks smaller.</summary>
    Perspective,
}

/// <summary>Shows the world around its object on the whole virtual screen. A scene needs none of its own.</summary>
public sealed class Camera : Component
{
    public const string MainTag = "MainCamera";
    public const float UsualSize = 5;

    /// <summary>
    /// The running camera tagged <see cref="MainTag"/>, or else the hindmost. While none runs it is the house's, which
    /// stands at the centre and goes with the scene in which it was first asked for.
    /// </summary>
    public static Camera Main => Theatre.Keep<Cameras>().Main;

    /// <summary>Half the height of what it shows, in units.</summary>
    public float Size { get; set; } = UsualSize;

    /// <summary>One bit for each <see cref="StageObject.Layer"/> that it shows.</summary>
    public int Layers { get; set; } = ~0;

    /// <summary>A camera of higher order draws over the others.</summary>
    public int Order { get; set; }

    /// <summary>Drawn first, over what cameras behind it show. Without it, those shine through.</summary>
    public Rgba? Background { get; set; }

    /// <summary>The theatre's lamp: the far corners of the screen lie in a plum dusk.</summary>
    public bool HasLamp { get; set; } = true;

    public Projection Projection { get; set; }

    /// <summary>In perspective: degrees from the bottom of the screen to its top.</summary>
    public float FieldOfView { get; set; } = 60;

    /// <summary>The point of the virtual screen at which it looks straight ahead.</summary>
    public Vector2 Middle { get; set; } = Screen.Size / 2;

    /// <summary>The upright box around what it shows of the world.</summary>
    public Box View => Screen.Bounds.Transformed(ScreenToWorld(0));

    internal static Matrix3x2 UsualView { get; } = Centred(Screen.PixelsPerUnit, Screen.Size / 2);

    public bool Shows(int layer) => (Layers & 1 << layer) != 0;

    /// <summary>Where a point of the virtual screen lies in the world.</summary>
    public Vector2 ToWorld(Vector2 screen, float z = 0) => Vector2.Transform(screen, ScreenToWorld(z));

    /// <summary>Where a point of the world lies on the virtual screen.</summary>
    public Vector2 ToScreen(Vector2 world, float z = 0) => Vector2.Transform(world, WorldToScreen(z));

    /// <inheritdoc cref="ToScreen(Vector2, float)"/>
    public Vector2 ToScreen(Vector3 world) => ToScreen(world.AsVector2(), world.Z);

    /// <summary>For all that stands at one depth. In perspective, what is behind the camera shrinks to nothing.</summary>
    public Matrix3x2 WorldToScreen(float z = 0)
    {
        var at = Object.Position;
        var size = Projection == Projection.Flat ? Size : (z - at.Z) * float.TanPi(FieldOfView / 360);
        return Matrix3x2.CreateTranslation(-at.X, -at.Y)
            * Matrix3x2.CreateRotation(-float.DegreesToRadians(Object.Angle))
            * Centred(size > 0 ? Screen.Height / 2f / size : 0, Middle);
    }

    protected override void OnEnabled() => Theatre.Keep<Cameras>().Add(this);

    protected override void OnDisabled() => Theatre.Keep<Cameras>().Remove(this);

    static Matrix3x2 Centred(float scale, Vector2 middle) => new(scale, 0, 0, scale, middle.X, middle.Y);

    Matrix3x2 ScreenToWorld(float z) =>
        Matrix3x2.Invert(WorldToScreen(z), out var back)
            ? back
            : default(Matrix3x2) with
            {
                Translation = Object.Position.AsVector2(),
            };
}
