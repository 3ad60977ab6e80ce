namespace Corvanta.Stage;

public enum BodyKind
{
    /// <summary>Moved by code, tweens or animators. Colliders without a body count as this to triggers.</summary>
    Moved,

    /// <summary>Part of the scenery: two of these never set each other's triggers off.</summary>
    Fixed,

    /// <summary>Falls, rolls and bumps by itself. Putting it somewhere by code works at any time.</summary>
    Free,
}

[Flags]
public enum BodyAxes
{
    None = 0,
    X = 1,
    Y = 2,
    Turn = 4,
    All = X | Y | Turn,
}

/// <summary>
/// Makes one thing of the colliders on and below its object: they do not set each other off, and its object hears of
/// their triggers too. Those that are no triggers are solid to other bodies, as soon as one of the two is free:
/// <c>Put("Ball", new SpriteRenderer(ball), new CircleCollider(0.4f), new Body(BodyKind.Free))</c>.
/// </summary>
public sealed class Body(BodyKind kind = BodyKind.Moved) : Component
{
    /// <summary>Set free, it flies on as it was moved last.</summary>
    public BodyKind Kind { get; set; } = kind;

    /// <summary>In units a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>In degrees a second, anticlockwise.</summary>
    public float Spin { get; set; }

    public float Mass
    {
        get;
        set
        {
            ArgumentOutOfRangeException.ThrowIfNegativeOrZero(value);
            field = value;
        }
    } = 1;

    /// <summary>How much of <see cref="Bodies.Gravity"/> it feels; 0 lets it float.</summary>
    public float GravityScale { get; set; } = 1;

    /// <summary>The share of its speed that it loses in a second, at first.</summary>
    public float Drag { get; set; }

    /// <inheritdoc cref="Drag"/>
    public float SpinDrag { get; set; }

    public float Friction { get; set; } = 0.4f;

    /// <summary>The share of its speed that it keeps when it bumps, from 0 to 1.</summary>
    public float Bounce { get; set; }

    /// <summary>What nothing can move.</summary>
    public BodyAxes Frozen { get; set; }

    internal BodyDouble? Double { get; set; }

    /// <summary>With a force that acts for one <see cref="Clock.FixedDelta"/>.</summary>
    public void Push(Vector2 force) => Velocity += force * Clock.FixedDelta / Mass;

    protected override void OnEnabled() => Geometry.Space.Add(this);

    protected override void OnDisabled() => Geometry.Space.Remove(this);
}
