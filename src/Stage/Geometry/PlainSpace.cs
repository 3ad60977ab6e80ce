namespace Corvanta.Stage;

/// <summary>Looks at every collider each time: a scene has few, and no index can fall behind their moves.</summary>
sealed class PlainSpace : ISpace
{
    readonly Roster<Collider> colliders = new();
    readonly Roster<Body> bodies = new();
    readonly LayerPairs ignoredLayers = new();
    BodyWorld? world;

    public PlainSpace()
    {
        Theatre.Current.On(FrameStage.Contacts, new Triggers(colliders, ignoredLayers).Check);
        Theatre.Current.On(FrameStage.Bodies, MoveBodies);
    }

    public Roster<Collider> Colliders => colliders;

    public void Add(Collider collider) => colliders.Add(collider);

    public void Remove(Collider collider)
    {
        colliders.Remove(collider);
        collider.Solid?.Leave();
    }

    public void Add(Body body) => bodies.Add(body);

    public void Remove(Body body)
    {
        bodies.Remove(body);
        body.Double?.Leave();
        body.Double = null;
        if (bodies.Count == 0)
            world = null;
    }

    public void Ignore(int layer, int otherLayer, bool ignored) => ignoredLayers.Set(layer, otherLayer, ignored);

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

    void MoveBodies()
    {
        var seconds = Clock.Delta * Bodies.Pace;
        if (seconds > 0 && (world != null || HasLooseBody()))
            (world ??= new BodyWorld(bodies, colliders, ignoredLayers)).Move(seconds);
    }

    // What is carried may be thrown next, and then flies as fast as it was moved.
    bool HasLooseBody()
    {
        foreach (var body in bodies)
            if (body.Kind != BodyKind.Fixed)
                return true;
        return false;
    }
}
