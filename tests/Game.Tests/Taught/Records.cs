using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

/// <summary>What is written down of a child is what it knew.</summary>
/// <param name="shown">The hand has shown which it is, and nobody can tell whether the child knew.</param>
/// <param name="seconds">So long the play took.</param>
sealed class Records(
    PlayedGame game,
    List<Question> questions,
    IReadOnlySet<Question> shown,
    List<Answer> answers,
    double seconds
)
{
    /// <param name="isFaultless">The child has only done what was right.</param>
    public IEnumerable<string> Faults(Temper child, bool isFaultless, Mistakes? mistakes) =>
        [.. NotPut(), .. child == Temper.Watching ? KnownByNobody() : NotTried(), .. NotKnown(isFaultless, mistakes)];

    IEnumerable<string> NotPut()
    {
        if (questions is [])
            yield return "There is nothing to be taught.";
        if (game is InGame && InGame.Answered < questions.Count)
            yield return $"Only {InGame.Answered} of {questions.Count} questions have been put.";
        if (game is InGame && InGame.IsFirstVisit && !game.Has(Habit.BeginsAtOnce))
            yield return "Next time, the child is shown again how it is played.";
        if (game is not MiniGame newer)
            yield break;
        foreach (var (place, question) in questions.Take(game.TimesAsked).Index())
            if (newer.Analytics.Questions.ElementAtOrDefault(place) is not { QuestionCompleted: 1 } put)
                yield return $"Question {place + 1}, \"{question}\", is not put.";
            else if (put.DurationPerQuestionFirstGameCompletion >= seconds)
                yield return $"Question {place + 1}, \"{question}\", has been completed, but never started.";
    }

    IEnumerable<string> KnownByNobody() =>
        answers.Where(answer => answer.Share != 0).Select(answer => $"The hand did {answer}.");

    IEnumerable<string> NotTried() =>
        answers.Count == 0
            ? ["Nothing is written down."]
            : answers
                .Where(answer => answer is { Tries: 0, Share: not 0 })
                .Select(answer => $"No try was noted for {answer}.");

    IEnumerable<string> NotKnown(bool isFaultless, Mistakes? mistakes)
    {
        var missed = answers.FindAll(answer => answer.Share is not (null or 1) && !shown.Any(answer.IsTo));
        if (game.Has(Habit.IsSteered))
            return [];
        if (isFaultless)
            return missed.Select(answer => $"The child did {answer}, and all of it was right.");
        if (mistakes is not { AreClear: true })
            return [];
        // For practice, nothing can be wrong.
        return missed.Count == 0
            ? answers
                .Where(answer => answer.Share == 1 && mistakes.Missed.Exists(answer.IsTo))
                .Select(answer => $"The child erred with {answer}.")
            : missed
                .Where(answer => !mistakes.Missed.Exists(answer.IsTo))
                .Select(answer => $"The child did {answer}, and erred with {string.Join(", ", mistakes.Missed)}.");
    }
}
