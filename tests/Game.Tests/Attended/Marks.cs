namespace Corvanta.Game.Tests;

/// <summary>Reads what is written down: who has erred has not known it all.</summary>
sealed class Marks(PlayedGame game)
{
    readonly HashSet<int> filed = [];
    int errors;

    public void Look()
    {
        // In nearly every frame nothing is new.
        if (game is not MiniGame newer || newer.TimesFiled() == filed.Count || game.Has(Habit.AsksTogether))
            return;
        var questions = newer.Analytics.Questions;
        var fresh = questions.Index().Where(each => each.Item.QuestionCompleted == 1 && filed.Add(each.Index)).ToList();
        if (fresh.Count == 0)
            return;
        if (game.Errors > errors && fresh.TrueForAll(static each => each.Item.Accuracy == "1"))
            Attendance.Complain($"\"{fresh[0].Item.QuestionText}\" is written down as known, and the child has erred.");
        errors = game.Errors;
    }
}

static class Filing
{
    /// <summary>So many questions are written down as answered.</summary>
    public static int TimesFiled(this MiniGame game)
    {
        var filed = 0;
        foreach (var question in game.Analytics.Questions)
            if (question.QuestionCompleted == 1)
                filed++;
        return filed;
    }
}
