namespace Corvanta.Game.Tests;

/// <summary>Opening a game that has a <see cref="NeedsLessonAttribute"/> with another lesson than its first.</summary>
static class Lessons
{
    /// <summary><c>game.OpenLesson("Frog Choir", row => row.Template == "Guava", set: ["cat", "hen", "pig"])</c></summary>
    /// <param name="suits">Picks among the game's rows; the first that a child meets is taken.</param>
    /// <param name="set">In place of the lesson's own letters, words or ranges.</param>
    /// <param name="change">Sets cells after they have been drawn: <c>row => row.LetterCase.SetCurrentData("U")</c>.</param>
    /// <param name="lentBy">As the attribute's.</param>
    public static Scene OpenLesson(
        this GameRehearsal game,
        string sceneName,
        Predicate<GameData>? suits = null,
        List<string>? set = null,
        Action<GameData>? change = null,
        string? lentBy = null
    )
    {
        game.Show.Finish(Scenes.Prepare(sceneName));
        var lesson = TrialLesson.First(lentBy ?? sceneName, suits).Prepare();
        lesson.WordSet = set ?? lesson.WordSet;
        change?.Invoke(lesson);
        game.Show.Finish(TrialLesson.HandOver(lesson, sceneName));
        return game.Show.Open(sceneName);
    }

    /// <summary>All that a game is ever asked to teach, as one lesson of each kind, in the order of learning.</summary>
    public static List<TrialLesson> KindsOf(string scene) =>
        [
            .. TrialLesson
                .All()
                .Where(lesson => lesson.Row.Game == scene)
                .DistinctBy(lesson => (lesson.Row.Competency, lesson.Row.Skill, lesson.Row.Template, lesson.Function)),
        ];
}
