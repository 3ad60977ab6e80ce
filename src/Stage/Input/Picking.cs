namespace Corvanta.Stage;

/// <summary>Finds what a pointer would touch.</summary>
public static class Picking
{
    internal static Roster<RayCaster> Casters => Theatre.Keep<Desk>().Casters;

    /// <summary>The front-most thing under a point of the virtual screen, leaving out one object and all below it.</summary>
    public static Hit? Front(Vector2 at, StageObject? except = null)
    {
        var hits = Theatre.Keep<Desk>().Hits;
        foreach (var caster in Casters)
        {
            hits.Clear();
            caster.Cast(at, hits);
            foreach (var hit in hits)
                if (except == null || !hit.Object.IsWithin(except))
                    return hit;
        }
        return null;
    }

    sealed class Desk
    {
        public Roster<RayCaster> Casters { get; } = new();
        public List<Hit> Hits { get; } = [];
    }
}
