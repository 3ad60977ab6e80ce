namespace Corvanta.Tools;

/// <summary>A free body to be dragged about and thrown. It bumps into things in the child's hand too.</summary>
sealed class Flung : Touchable, IPressed, IDragged, IReleased
{
    const float Pull = 15;

    Vector2? finger;

    void IPressed.OnPressed(Pointer pointer)
    {
        finger = pointer.InWorld;
        pointer.Sparkle();
        Accept();
    }

    void IDragged.OnDragged(Pointer pointer) => finger = pointer.InWorld;

    void IReleased.OnReleased(Pointer pointer) => finger = null;

    protected override void Update()
    {
        if (finger is { } goal)
            Object.Need<Body>().Velocity = (goal - Object.Position.AsVector2()) * Pull;
    }
}
