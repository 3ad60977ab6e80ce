namespace Corvanta.Stage;

public enum BodyKind
{
    /// <summary>Moved by code, tweens or animators. Colliders without a body count as this.</summary>
    Moved,

    /// <summary>Part of the scenery: two of these never set each other's triggers off.</summary>
    Fixed,
}

/// <summary>
/// Makes one thing of the colliders on and below its object: they do not set each other off, and its object hears of
/// their triggers too.
/// </summary>
public sealed class Body(BodyKind kind = BodyKind.Moved) : Component
{
    public BodyKind Kind { get; set; } = kind;
}
