namespace Corvanta.Stage;

// Where it stands. World units: x to the right, y up, z away from the child; angles in degrees, anticlockwise.
public sealed partial class StageObject
{
    Matrix4x4 toWorld;
    bool stale = true;

    public Vector3 LocalPosition
    {
        get;
        set
        {
            field = value;
            Moved();
        }
    }

    public Quaternion LocalRotation
    {
        get;
        set
        {
            field = value;
            Moved();
        }
    } = Quaternion.Identity;

    /// <summary>A negative axis mirrors it and all below it.</summary>
    public Vector3 LocalScale
    {
        get;
        set
        {
            field = value;
            Moved();
        }
    } = Vector3.One;

    /// <summary>Its turn in the plane of the screen, from 0 to 360.</summary>
    public float LocalAngle
    {
        get => Angles.Of(LocalRotation);
        set => LocalRotation = Angles.Turn(value);
    }

    public Vector3 Position
    {
        get => Parent == null ? LocalPosition : LocalToWorld.Translation;
        set => LocalPosition = Parent?.ToLocal(value) ?? value;
    }

    /// <summary>Under a mirrored parent a local turn goes the other way round; this is the turn that is seen.</summary>
    public Quaternion Rotation
    {
        get => Parent == null ? LocalRotation : Parent.Rotation * Mirror(LocalRotation, Parent.Scale);
        set =>
            LocalRotation = Parent == null ? value : Mirror(Quaternion.Inverse(Parent.Rotation) * value, Parent.Scale);
    }

    /// <inheritdoc cref="LocalAngle"/>
    public float Angle
    {
        get => Angles.Of(Rotation);
        set => Rotation = Angles.Turn(value);
    }

    /// <summary>Its scale times its parents', axis by axis.</summary>
    public Vector3 Scale
    {
        get => LocalScale * (Parent?.Scale ?? Vector3.One);
        set
        {
            var above = Parent?.Scale ?? Vector3.One;
            LocalScale = Vector3.ConditionalSelect(Vector3.Equals(above, Vector3.Zero), LocalScale, value / above);
        }
    }

    public Matrix4x4 LocalToWorld
    {
        get
        {
            if (!stale)
                return toWorld;
            toWorld = Matrix4x4.CreateScale(LocalScale) * Matrix4x4.CreateFromQuaternion(LocalRotation);
            toWorld.Translation = LocalPosition;
            if (Parent != null)
                toWorld *= Parent.LocalToWorld;
            stale = false;
            return toWorld;
        }
    }

    /// <summary><see cref="LocalToWorld"/> as seen from the front, without depth.</summary>
    public Matrix3x2 LocalToPlane
    {
        get
        {
            var world = LocalToWorld;
            return new Matrix3x2(world.M11, world.M12, world.M21, world.M22, world.M41, world.M42);
        }
    }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, LocalToWorld);

    /// <summary>Along an axis that is scaled to nothing, every point lies at 0.</summary>
    public Vector3 ToLocal(Vector3 world)
    {
        var inParent = Parent?.ToLocal(world) ?? world;
        var turned = Vector3.Transform(inParent - LocalPosition, Quaternion.Inverse(LocalRotation));
        return Vector3.ConditionalSelect(Vector3.Equals(LocalScale, Vector3.Zero), Vector3.Zero, turned / LocalScale);
    }

    // Whatever is below a stale object is stale already.
    void Moved()
    {
        if (stale)
            return;
        stale = true;
        foreach (var child in children)
            child.Moved();
    }

    static Quaternion Mirror(Quaternion turn, Vector3 scale)
    {
        var sign = Vector3.CopySign(Vector3.One, scale);
        return new Quaternion(turn.X * sign.Y * sign.Z, turn.Y * sign.X * sign.Z, turn.Z * sign.X * sign.Y, turn.W);
    }
}
