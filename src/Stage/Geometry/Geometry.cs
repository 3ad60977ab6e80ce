namespace Corvanta.Stage;

/// <summary>
/// Finds running colliders by where they are in the world, right after any move and also while time stands still.
/// Whoever asks in every frame hands in a list, which is emptied, filled and answered.
/// </summary>
public static class Geometry
{
    internal static ISpace Space => Theatre.Keep<PlainSpace>();

    static Contour Probe => Theatre.Keep<Scratch>().Probe;

    /// <summary>The one at a point that is drawn in front. Controls and ray casters have no say here.</summary>
    public static Collider? At(Vector2 point, ColliderFilter filter = default)
    {
        var found = AllAt(point, filter, Theatre.Keep<Scratch>().Found);
        var front = found.FirstOrDefault();
        found.Clear();
        return front;
    }

    /// <summary>The front-most first.</summary>
    public static List<Collider> AllAt(Vector2 point, ColliderFilter filter = default, List<Collider>? into = null)
    {
        var found = InCircle(point, 0, filter, into);
        found.Sort(static (a, b) => DrawOrder.Compare(b.Object, a.Object));
        return found;
    }

    public static List<Collider> InCircle(
        Vector2 centre,
        float radius,
        ColliderFilter filter = default,
        List<Collider>? into = null
    ) => Overlapping(Probe.Begin(radius).AddPoint(centre), filter, into);

    public static List<Collider> InBox(Box box, ColliderFilter filter = default, List<Collider>? into = null) =>
        Overlapping(Probe.Begin().AddBox(box, Matrix3x2.Identity), filter, into);

    /// <summary>All others that one overlaps, even if it is switched off itself.</summary>
    public static List<Collider> Overlapping(
        Collider shape,
        ColliderFilter filter = default,
        List<Collider>? into = null
    )
    {
        var found = Overlapping(shape.Contour, filter, into);
        found.Remove(shape);
        return found;
    }

    /// <summary>All that a circle touches on a straight way, the nearest first. Without a radius it is a ray.</summary>
    public static List<Touchdown> Cast(
        Vector2 from,
        Vector2 direction,
        float radius = 0,
        float distance = float.PositiveInfinity,
        ColliderFilter filter = default,
        List<Touchdown>? into = null
    )
    {
        (into ??= []).Clear();
        Space.Cast(from, radius, direction == default ? default : Vector2.Normalize(direction), distance, filter, into);
        into.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
        return into;
    }

    /// <summary>Colliders of these two layers no longer hit each other or set triggers off, or do so again.</summary>
    public static void Ignore(int layer, int otherLayer, bool ignored = true) =>
        Space.Ignore(layer, otherLayer, ignored);

    static List<Collider> Overlapping(Contour shape, ColliderFilter filter, List<Collider>? into)
    {
        (into ??= []).Clear();
        Space.FindOverlaps(shape, filter, into);
        return into;
    }

    sealed class Scratch
    {
        public Contour Probe { get; } = new();
        public List<Collider> Found { get; } = [];
    }
}
