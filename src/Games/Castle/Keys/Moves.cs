using System.Globalization;

namespace Corvanta.Games.Castle.KeysGame;

static class Moves
{
    /// <summary>1 if each piece was laid once, and the less the more it took. Practice is not judged.</summary>
    public static string Accuracy(this MiniGame game, int pieces)
    {
        var moves = game.Analytics.SessionAnalytics.QuestionInteractionCount;
        return game.Lesson.Game.GameFunction.Equals("P")
            ? ""
            : (pieces / (float)Math.Max(pieces, moves)).ToString(CultureInfo.InvariantCulture);
    }
}
