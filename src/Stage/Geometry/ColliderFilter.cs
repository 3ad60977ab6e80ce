namespace Corvanta.Stage;

/// <summary>Which colliders a query passes over. The default lets all count.</summary>
/// <param name="SkippedLayers">One bit for each <see cref="StageObject.Layer"/>.</param>
public readonly record struct ColliderFilter(int SkippedLayers = 0, bool SkipsTriggers = false)
{
    public static ColliderFilter Solid => new(SkipsTriggers: true);

    public static ColliderFilter OnLayers(params ReadOnlySpan<int> layers)
    {
        var wanted = 0;
        foreach (var layer in layers)
            wanted |= 1 << layer;
        return new ColliderFilter(~wanted);
    }

    public bool Lets(Collider collider) =>
        (SkippedLayers & 1 << collider.Object.Layer) == 0 && !(SkipsTriggers && collider.IsTrigger);
}
