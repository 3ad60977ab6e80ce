namespace Corvanta.Stage;

/// <summary>
/// Tells pointers what is under them. While it is switched off no new press reaches what it stands for; a press that
/// has begun still ends. Colliders have theirs in <see cref="ColliderCaster"/>; what any other kind hits hides them.
/// </summary>
public abstract class RayCaster : Component
{
    /// <summary>Adds all of its own that lies under a point of the virtual screen, the front-most first.</summary>
    protected internal abstract void Cast(Vector2 at, List<Hit> hits);

    protected sealed override void OnEnabled() => Picking.Casters.Add(this);

    protected sealed override void OnDisabled() => Picking.Casters.Remove(this);
}
