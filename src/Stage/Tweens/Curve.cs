namespace Corvanta.Stage;

/// <summary>
/// A line drawn through keys: <c>new Curve((0, 0), (0.6f, 1.1f), (1, 1))</c>. It is smooth, level at both ends, never
/// swings past a key, and keeps its first and last value outside them.
/// </summary>
public sealed class Curve : Ease
{
    readonly (float Time, float Value)[] keys;
    bool straight;

    public Curve(params (float Time, float Value)[] keys)
    {
        ArgumentOutOfRangeException.ThrowIfZero(keys.Length);
        this.keys = [.. keys.OrderBy(key => key.Time)];
    }

    /// <summary>The time of its last key.</summary>
    public float Length => keys[^1].Time;

    /// <summary>Drawn with a ruler from key to key.</summary>
    public static Curve Straight(params (float Time, float Value)[] keys) => new(keys) { straight = true };

    public override float At(float time)
    {
        if (time >= Length)
            return keys[^1].Value;
        var next = 0;
        while (keys[next].Time <= time)
            next++;
        if (next == 0)
            return keys[0].Value;
        var (from, to) = (keys[next - 1], keys[next]);
        var span = to.Time - from.Time;
        var share = (time - from.Time) / span;
        if (straight)
            return float.Lerp(from.Value, to.Value, share);
        var bend = span * share * (1 - share) * ((1 - share) * Slope(next - 1) - share * Slope(next));
        return float.Lerp(from.Value, to.Value, share * share * (3 - 2 * share)) + bend;
    }

    // The harmonic mean of the slopes on both sides is gentle enough never to overshoot.
    float Slope(int key)
    {
        if (key == 0 || key == keys.Length - 1)
            return 0;
        var (before, after) = (Rise(key - 1), Rise(key));
        return before * after > 0 ? 2 * before * after / (before + after) : 0;
    }

    float Rise(int key) =>
        keys[key + 1].Time - keys[key].Time is > 0 and var span ? (keys[key + 1].Value - keys[key].Value) / span : 0;
}
