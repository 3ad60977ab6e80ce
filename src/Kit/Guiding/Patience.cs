namespace Corvanta.Kit;

/// <summary>
/// How long a child is left to itself, in seconds, and in one place. All of it counts from the last word of what the child
/// was asked.
/// </summary>
public static class Patience
{
    /// <summary>So many remarks without an answer are enough. After the next touch the voices are there again.</summary>
    public const int Remarks = 3;

    /// <summary>To look and to think, before anybody helps.</summary>
    public static float Thinking => 8 * Pace;

    /// <summary>To read, to count, to write, or to put something in order.</summary>
    public static float Reading => 12 * Pace;

    /// <summary>While help still climbs, no silence lasts longer.</summary>
    public static float LongestSilence => 12 * Pace;

    /// <summary>Once all has been said and shown, something small stirs now and then.</summary>
    public static float BetweenBreaths => 20 * Pace;

    /// <summary>Nobody has touched anything for so long: what has to go on does so by itself, one step.</summary>
    public static float Untouched => 90 * Pace;

    /// <summary>A favourite waits twice as long, and only then may somebody else choose.</summary>
    public static float Favourite => 2 * Untouched;

    /// <summary>What opens or starts by itself leaves the child at least so much time.</summary>
    public static float BeforeOpening => 6 * Pace;

    /// <summary>Below 1, all of it is shorter: for tests with a child that touches nothing.</summary>
    public static float Pace
    {
        get => Theatre.Keep<State>().Pace;
        set => Theatre.Keep<State>().Pace = value;
    }

    /// <summary>Silences grow, and never beyond the longest one.</summary>
    internal static float Before(int step, float first) => Math.Min(first + step * Pace, LongestSilence);

    sealed class State
    {
        public float Pace { get; set; } = 1;
    }
}
