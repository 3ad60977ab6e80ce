namespace Corvanta.Stage;

/// <summary>Finds what a pointer would touch: what is drawn in front, and controls before any collider.</summary>
public static class Picking
{
    internal static Roster<RayCaster> Casters => Theatre.Keep<Desk>().Casters;

    /// <summary>Under a point of the virtual screen, leaving out one object and all below it.</summary>
    public static Hit? Front(Vector2 at, StageObject? except = null)
    {
        var hits = Theatre.Keep<Desk>().Hits;
        Hit? front = null;
        foreach (var caster in Casters)
        {
            if (caster is ColliderCaster)
                continue;
            caster.Cast(at, hits);
            if (
                TakeFirst(hits, except) is { } hit
                && (front is not { } best || DrawOrder.Compare(hit.Object, best.Object) > 0)
            )
                front = hit;
        }
        if (front != null)
            return front;
        ColliderCaster.CastAll(at, hits);
        return TakeFirst(hits, except);
    }

    /// <summary>A point of the virtual screen in the world in which an object is seen; none if no camera shows it.</summary>
    public static Vector2? ToWorld(Vector2 at, StageObject seen) =>
        DrawOrder.ViewOf(seen) is { } view && Matrix3x2.Invert(view, out var back) ? Vector2.Transform(at, back) : null;

    static Hit? TakeFirst(List<Hit> hits, StageObject? except)
    {
        Hit? first = null;
        foreach (var hit in hits)
            if (except == null || !hit.Object.IsWithin(except))
                first ??= hit;
        hits.Clear();
        return first;
    }

    sealed class Desk
    {
        public Roster<RayCaster> Casters { get; } = new();
        public List<Hit> Hits { get; } = [];
    }
}
