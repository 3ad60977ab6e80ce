namespace Corvanta.Dovodizudud
{
    /// <summary>What a game's handler counts. Times are whole seconds of game time, which stands still in a pause.</summary>
    public class SessionAnalytics
    {
        public int ScreenTapCount;
        public int QuestionStartTime;
        public int GameStartTime = Now;

        public int GameTime => Now - GameStartTime;

        internal static int Now => (int)Clock.Time;
    }
}

namespace Corvanta.Dovodizudud.AnalyticsSystem
{
    /// <inheritdoc />
    public sealed class SessionAnalytics : Dovodizudud.SessionAnalytics
    {
        public int QuestionInteractionCount;
    }
}
