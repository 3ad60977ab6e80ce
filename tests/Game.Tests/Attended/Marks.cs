namespace Corvanta.Game.Tests;

/// <summary>Reads what is written down: who has erred has not known it all.</summary>
sealed class Marks(PlayedGame game)
{
    // There, several questions are open at the same time.
    static readonly string[] openTogether = ["Halloween Candy", "Jungle Candy", "Alien Keys"];

    readonly HashSet<int> filed = [];
    int errors;

    public void Look()
    {
        if (
            game is not MiniGame { Analytics.Questions: var questions }
            || openTogether.Contains(game.Object.Scene.Name)
        )
            return;
        var fresh = questions.Index().Where(each => each.Item.QuestionCompleted == 1 && filed.Add(each.Index)).ToList();
        if (fresh.Count == 0)
            return;
        if (game.Errors > errors && fresh.TrueForAll(static each => each.Item.Accuracy == "1"))
            Attendance.Complain($"\"{fresh[0].Item.QuestionText}\" is written down as known, and the child has erred.");
        errors = game.Errors;
    }
}
