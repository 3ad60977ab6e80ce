namespace Corvanta.MissionArea;

/// <summary>A range of numbers.</summary>
public readonly record struct MinMax(float Min, float Max)
{
    /// <summary>From <see cref="Min"/> up to, but never, <see cref="Max"/>.</summary>
    public float RandomValue(Random dice) => Min + (Max - Min) * dice.NextSingle();

    /// <summary>The same, by the kit's dice.</summary>
    public float Random() => RandomGenerator.Range(Min, Max);

    public float Clamp(float value) => Math.Clamp(value, Min, Max);

    /// <summary>Both ends count.</summary>
    public bool Contains(float value) => value >= Min && value <= Max;
}
