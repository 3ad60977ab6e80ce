namespace Corvanta.Games.Party;

static class LessonExtensions
{
    /// <summary>As many questions as the lesson wants; fewer things than that come round again.</summary>
    public static IEnumerable<Question> InTurn(this Lesson lesson)
    {
        var questions = lesson.Questions;
        _ = int.TryParse(lesson.Game.NumberOfQuestions, out var count);
        return questions.Count == 0
            ? []
            : Enumerable.Range(0, Math.Max(questions.Count, count)).Select(i => questions[i % questions.Count]);
    }
}
