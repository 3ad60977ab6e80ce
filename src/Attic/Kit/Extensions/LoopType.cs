namespace Corvanta.Dovodizudud;

/// <summary>How a tween's passes follow each other, where that is a setting.</summary>
public enum LoopType
{
    Restart,
    Yoyo,
    Incremental,
}

/// <summary>Hands such a setting to a tween.</summary>
public static class Loops
{
    /// <summary>So many passes in all; below 0, for ever.</summary>
    public static Tween Looped(this Tween tween, int loops, LoopType type)
    {
        var repeating = loops < 0 ? tween.Forever() : tween.Times(loops);
        return type switch
        {
            LoopType.Yoyo when loops is < 0 or > 1 => repeating.ThereAndBack(),
            LoopType.Incremental => repeating.AddingUp(),
            _ => repeating,
        };
    }
}
