using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Contacts;
using Metres = nkast.Aether.Physics2D.Common.Vector2;
using Rigid = nkast.Aether.Physics2D.Dynamics.Body;

namespace Corvanta.Stage;

/// <summary>Stands for a body in the physics library. It knows when somebody else has moved the body, or pushed it.</summary>
sealed class BodyDouble
{
    // What jumps further in a frame was put there: it pushes nobody on its way.
    const float Leap = 1;

    // How much of a moved body's velocity is that of the last frame: a finger halts for one before it lets go.
    const float Freshness = 0.3f;

    readonly Body body;
    readonly World world;
    readonly Rigid rigid = new();
    Matrix3x2 seenAt;
    (Vector2 Velocity, float Spin) led;
    (Vector2 Gravity, BodyAxes Frozen) felt;
    (float Mass, BodyType Type, BodyAxes Frozen, int Shapes) weighed;
    Metres held;
    int shapes;

    public BodyDouble(Body body, World world)
    {
        (this.body, this.world) = (body, world);
        world.Add(rigid);
        Jump();
    }

    /// <summary>From the world to the body's own place and turn, without its size.</summary>
    public Matrix3x2 FromWorld =>
        Matrix3x2.CreateTranslation(-body.Object.Position.AsVector2())
        * Matrix3x2.CreateRotation(-float.DegreesToRadians(body.Object.Angle));

    public ContactEdge? Contacts => rigid.ContactList;

    BodyType Type =>
        body switch
        {
            { Kind: BodyKind.Fixed } or { Kind: BodyKind.Free, Frozen: BodyAxes.All } => BodyType.Static,
            { Kind: BodyKind.Free } => BodyType.Dynamic,
            _ => BodyType.Kinematic,
        };

    /// <summary>Takes over what has been done to the body since the last frame.</summary>
    public void Follow(float seconds)
    {
        (rigid.BodyType, rigid.FixedRotation) = (Type, IsFrozen(BodyAxes.Turn));
        (rigid.LinearDamping, rigid.AngularDamping) = (body.Drag, body.SpinDrag);
        if (body.Kind == BodyKind.Moved)
            Chase(seconds);
        else if (body.Object.LocalToPlane != seenAt)
            Jump();
        if (body.Kind == BodyKind.Free && (body.Velocity, body.Spin) != led)
            (rigid.LinearVelocity, rigid.AngularVelocity) = (In(body.Velocity), float.DegreesToRadians(body.Spin));
    }

    public Fixture Add(Shape shape)
    {
        shapes++;
        return rigid.CreateFixture(shape);
    }

    public void Remove(Fixture fixture)
    {
        shapes++;
        if (rigid.World != null)
            rigid.Remove(fixture);
    }

    /// <summary>Gives it the body's mass, spread over its shapes.</summary>
    public void Weigh()
    {
        var now = (body.Mass, rigid.BodyType, body.Frozen, shapes);
        if (now == weighed)
            return;
        weighed = now;
        rigid.ResetMassData();
        var inertia = rigid.Inertia * body.Mass / rigid.Mass;
        rigid.Mass = body.Mass;
        rigid.Inertia = inertia;
    }

    /// <summary>Gravity does its work, which also wakes what has come to rest under another one.</summary>
    public void Fall(Vector2 gravity, float seconds)
    {
        if (rigid.BodyType != BodyType.Dynamic)
            return;
        var pull = (gravity * body.GravityScale, body.Frozen);
        rigid.Awake |= pull != felt;
        felt = pull;
        held = rigid.Position;
        if (rigid.Awake)
            rigid.LinearVelocity = Free(rigid.LinearVelocity + In(felt.Gravity * seconds), default);
    }

    /// <summary>Undoes what the step has done along frozen axes.</summary>
    public void Hold()
    {
        if (rigid.BodyType != BodyType.Dynamic || !IsFrozen(BodyAxes.X | BodyAxes.Y))
            return;
        var place = Free(rigid.Position, held);
        rigid.SetTransformIgnoreContacts(ref place, rigid.Rotation);
        rigid.LinearVelocity = Free(rigid.LinearVelocity, default);
    }

    /// <summary>Takes the body where it has come to.</summary>
    public void Lead()
    {
        if (body.Kind != BodyKind.Free || (!rigid.Awake && led == default))
            return;
        var thing = body.Object;
        thing.Position = new Vector3(rigid.Position.X, rigid.Position.Y, thing.Position.Z);
        thing.Angle = float.RadiansToDegrees(rigid.Rotation);
        led = (Out(rigid.LinearVelocity), float.RadiansToDegrees(rigid.AngularVelocity));
        (body.Velocity, body.Spin) = led;
        seenAt = body.Object.LocalToPlane;
    }

    public void Leave() => world.Remove(rigid);

    static Metres In(Vector2 vector) => new(vector.X, vector.Y);

    static Vector2 Out(Metres vector) => new(vector.X, vector.Y);

    /// <summary>Goes where the body was moved to, so that it pushes what is in its way.</summary>
    void Chase(float seconds)
    {
        var way = body.Object.Position.AsVector2() - Out(rigid.Position);
        var turn = Angles.Between(float.RadiansToDegrees(rigid.Rotation), body.Object.Angle);
        if (way.Length() > Leap)
        {
            Jump();
            (way, turn) = (default, 0);
        }
        // Rounding alone would keep its neighbours awake.
        if (way.Length() < 0.0001f && Math.Abs(turn) < 0.01f)
            (way, turn) = (default, 0);
        rigid.LinearVelocity = In(way / seconds);
        rigid.AngularVelocity = float.DegreesToRadians(turn / seconds);
        body.Velocity = Vector2.Lerp(body.Velocity, way / seconds, Freshness);
        body.Spin = float.Lerp(body.Spin, turn / seconds, Freshness);
        seenAt = body.Object.LocalToPlane;
    }

    void Jump()
    {
        var place = In(body.Object.Position.AsVector2());
        rigid.SetTransformIgnoreContacts(ref place, float.DegreesToRadians(body.Object.Angle));
        rigid.Awake = true;
        for (var edge = Contacts; edge != null; edge = edge.Next)
            edge.Other.Awake = true;
        seenAt = body.Object.LocalToPlane;
    }

    Metres Free(Metres now, Metres frozen) =>
        new(IsFrozen(BodyAxes.X) ? frozen.X : now.X, IsFrozen(BodyAxes.Y) ? frozen.Y : now.Y);

    bool IsFrozen(BodyAxes axes) => (body.Frozen & axes) != 0;
}
