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

    /// <summary>To look at what it has made, and to choose what it would like to make.</summary>
    public static float Choosing => 10 * Pace;

    /// <summary>To read, to count, to write, or to put something in order.</summary>
    public static float Reading => 12 * Pace;

    /// <summary>So long at most who is right after so long is left to think.</summary>
    public static float LongestThinking => 14 * Pace;

    /// <summary>While help still climbs, no silence lasts longer for anybody else.</summary>
    public static float LongestSilence => 12 * Pace;

    /// <summary>Once all has been said and shown, something small stirs now and then.</summary>
    public static float BetweenBreaths => 20 * Pace;

    /// <summary>Who has just touched something is still at it.</summary>
    public static float AfterTouch => 4 * Pace;

    /// <summary>Who has done the same for so long may like to hear what else there is.</summary>
    public static float LongestPlay => 40 * Pace;

    /// <summary>Nobody has touched anything for so long: what has to go on does so by itself, one step.</summary>
    public static float Untouched => 90 * Pace;

    /// <summary>A favourite waits twice as long, and only then may somebody else choose.</summary>
    public static float Favourite => 2 * Untouched;

    /// <summary>What opens or starts by itself leaves the child at least so much time.</summary>
    public static float BeforeOpening => 6 * Pace;

    /// <summary>And has called it so often, with such pauses.</summary>
    public const int CallsBeforeOpening = 7;

    /// <inheritdoc cref="CallsBeforeOpening"/>
    public const float BetweenCalls = 1.5f;

    /// <summary>Who is told the task again at every turn stops listening; other help comes all the same.</summary>
    public static float BetweenReminders => 25 * Pace;

    /// <summary>The same for "Follow the hand!".</summary>
    public static float BetweenOffersToHelp => 40 * Pace;

    /// <summary>A child that is praised for everything stops listening, too.</summary>
    public const float BetweenPraises = 8;

    /// <summary>Who has failed again hears first what was wrong, and then gets help.</summary>
    public const float AfterMiss = 1;

    /// <summary>What the hand does for nobody takes several deeds now and then.</summary>
    public const float BetweenDeeds = 2.5f;

    /// <summary>A motion that a tap has broken off may never end.</summary>
    public const float LongestHint = 15;

    /// <summary>Below 1, all of it is shorter: for tests with a child that touches nothing.</summary>
    public static float Pace
    {
        get => Theatre.Keep<State>().Pace;
        set => Theatre.Keep<State>().Pace = value;
    }

    /// <summary>Silences grow, and never beyond the longest one.</summary>
    public static float Before(int step, float first) => Math.Min(first + step * Pace, LongestSilence);

    /// <summary>Who was right after so long has that and a little more from then on.</summary>
    public static float After(float? thought) => Math.Min(thought + AfterTouch ?? 0, LongestThinking);

    sealed class State
    {
        public float Pace { get; set; } = 1;
    }
}
