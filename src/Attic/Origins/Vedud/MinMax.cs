/*
 * A closed range of floats for random draws and comparisons; the tests expect Min not to exceed
 * Max.
 */
namespace Corvanta.HearMeVedud.Utilities;

/// <summary>All between two numbers, and these themselves.</summary>
public readonly record struct MinMax(float Min, float Max)
{
    public float GetRandom() => Chance.Range(Min, Max);

    /// <summary>Rounded down.</summary>
    public int GetRandomInt() => (int)MathF.Floor(GetRandom());

    public bool Contains(float value) => value >= Min && value <= Max;

    public bool Contains(MinMax range) => Contains(range.Min) && Contains(range.Max);

    /// <summary>
    /// Touching ends count: 1 to 2 and 2 to 3 intersect.
    /// </summary>
    public bool Intersects(MinMax range) => range.Min <= Max && range.Max >= Min;

    public float GetMaxRange() => MathF.Abs(Max - Min);

    public float GetMidValue() => (Min + Max) / 2;
}
