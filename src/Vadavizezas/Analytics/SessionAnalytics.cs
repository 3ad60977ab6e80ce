namespace Corvanta.Dovodizudud.AnalyticsSystem;

/// <summary>What a game's handler counts. Times are whole seconds of game time, which stands still in a pause.</summary>
public struct SessionAnalytics
{
    public int ScreenTapCount;
    public int QuestionStartTime;
    public int GameStartTime;
    public int QuestionInteractionCount;

    public readonly int GameTime => Now - GameStartTime;

    internal static int Now => (int)Clock.Time;
}
