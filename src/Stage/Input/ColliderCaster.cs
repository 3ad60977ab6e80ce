namespace Corvanta.Stage;

/// <summary>
/// Lets pointers touch colliders; on a camera, those that it shows. A scene needs one only to switch it off or to
/// leave layers out: while there is none, every collider in sight can be touched.
/// </summary>
public sealed class ColliderCaster : RayCaster
{
    /// <summary>One bit for each <see cref="StageObject.Layer"/> that can be touched.</summary>
    public int Layers { get; set; } = ~0;

    static List<ColliderCaster> All => Theatre.Keep<List<ColliderCaster>>();

    int Reach => Layers & (Object.Get<Camera>()?.Layers ?? ~0);

    /// <summary>For all of them at once, or in their stead.</summary>
    internal static void CastAll(Vector2 at, List<Hit> hits)
    {
        int? layers = null;
        foreach (var caster in All)
            if (caster.Object.IsActive && !caster.IsDestroyed)
                layers = (layers ?? 0) | (caster.IsRunning ? caster.Reach : 0);
        Cast(at, layers ?? ~0, hits);
    }

    protected internal override void Cast(Vector2 at, List<Hit> hits) => Cast(at, Reach, hits);

    protected override void OnCreated() => All.Add(this);

    protected override void OnDestroyed() => All.Remove(this);

    static void Cast(Vector2 at, int layers, List<Hit> hits)
    {
        var filter = new ColliderFilter(SkippedLayers: ~layers);
        foreach (var collider in Geometry.Space.Colliders)
            if (
                filter.Lets(collider)
                && Picking.ToWorld(at, collider.Object) is { } point
                && collider.Contains(point)
                && !DrawOrder.IsClipped(collider.Object, point)
            )
                hits.Add(new Hit(collider.Object, DistanceTo(collider.Object)));
        hits.Sort(static (a, b) => DrawOrder.Compare(b.Object, a.Object));
    }

    static float DistanceTo(StageObject target) =>
        DrawOrder.IsOnScreen(target) ? 0 : target.Position.Z - Theatre.Keep<Cameras>().ZOf(target.Layer);
}
