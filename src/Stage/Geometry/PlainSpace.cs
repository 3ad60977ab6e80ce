namespace Corvanta.Stage;

/// <summary>Looks at every collider each time: a scene has few, and no index can fall behind their moves.</summary>
sealed class PlainSpace : ISpace
{
    readonly Roster<Collider> colliders = new();
    readonly Triggers triggers;

    public PlainSpace()
    {
        triggers = new Triggers(colliders);
        Theatre.Current.On(FrameStage.Contacts, triggers.Check);
    }

    public Roster<Collider> Colliders => colliders;

    public void Add(Collider collider) => colliders.Add(collider);

    public void Remove(Collider collider) => colliders.Remove(collider);

    public void Ignore(int layer, int otherLayer, bool ignored) => triggers.Ignore(layer, otherLayer, ignored);

    public void FindOverlaps(Contour shape, ColliderFilter filter, List<Collider> found)
    {
        foreach (var collider in colliders)
            if (filter.Lets(collider) && collider.Contour.Overlaps(shape))
                found.Add(collider);
    }

    public void Cast(
        Vector2 from,
        float radius,
        Vector2 direction,
        float distance,
        ColliderFilter filter,
        List<Touchdown> found
    )
    {
        foreach (var collider in colliders)
        {
            var way = filter.Lets(collider)
                ? collider.Contour.Approach(from, direction, radius)
                : float.PositiveInfinity;
            if (float.IsFinite(way) && way <= distance)
                found.Add(new Touchdown(collider, collider.Closest(from + direction * way), way));
        }
    }
}
