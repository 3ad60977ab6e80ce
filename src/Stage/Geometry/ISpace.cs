namespace Corvanta.Stage;

/// <summary>Where the running colliders are kept and searched, and bodies move.</summary>
interface ISpace
{
    Roster<Collider> Colliders { get; }

    void Add(Collider collider);

    void Remove(Collider collider);

    void Add(Body body);

    void Remove(Body body);

    void Ignore(int layer, int otherLayer, bool ignored);

    /// <summary>Adds all that overlap a shape, the oldest first.</summary>
    void FindOverlaps(Contour shape, ColliderFilter filter, List<Collider> found);

    /// <summary>Adds all that a circle touches on its way along a unit direction, the oldest first.</summary>
    void Cast(
        Vector2 from,
        float radius,
        Vector2 direction,
        float distance,
        ColliderFilter filter,
        List<Touchdown> found
    );
}
