namespace Corvanta.MissionArea;

/// <summary>Sizes an element by its own factor, its layer's and the whole area's.</summary>
public sealed class AreaObjectScale : Component
{
    public bool useRange { get; init; }
    public MinMax scaleFactorRange { get; init; } = new(0, 10);
    public float scaleFactor { get; init; } = 1;
    public float globalScale { get; private set; } = 1;
    public float layerScale { get; private set; } = 1;

    public void SetScaleValues(float global, float layer)
    {
        (globalScale, layerScale) = (global, layer);
        SetScale();
    }

    /// <summary>Multiplies the size that it has.</summary>
    public void SetScale() =>
        Object.LocalScale *= (useRange ? scaleFactorRange.Random() : scaleFactor) * globalScale * layerScale;
}
