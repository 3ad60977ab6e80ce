namespace Corvanta.Games.Castle.KeysGame;

static class Moves
{
    /// <summary>1 if each piece was laid once, and the less the more it took. Practice is not judged.</summary>
    public static float? Share(this MiniGame game, int pieces, int misses) =>
        game.Lesson.Game.GameFunction.Equals("P")
            ? null
            : pieces / (float)Math.Max(pieces, game.Analytics.SessionAnalytics.QuestionInteractionCount - misses);
}
