using System.Text.RegularExpressions;
using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

/// <summary>What is written down of a child is what it knew.</summary>
public sealed partial class RecordTests
{
    // On its way to the right letter, a worm may bite into another.
    const string Steered = "GameWormy";

    // It tells of the kinds into which things were sorted.
    const string Sorted = "GameDuzOzo";

    // There a tap leads somewhere, and asks nothing.
    static readonly string[] led = [Steered, "GameAirDrop", "GameBatRacer"];

    [Theory]
    [MemberData(nameof(TaughtTests.Games), MemberType = typeof(TaughtTests))]
    public void Who_touches_nothing_has_known_nothing_and_who_is_right_at_once_has_known_it_all(string scene)
    {
        var (watched, known) = (Play(scene, Temper.Watching), Play(scene, Temper.Clever));

        Assert.NotEmpty(known);
        Assert.All(watched, static answer => Assert.True(answer.Share is null or 0, $"The hand did {answer}."));
        Assert.All(
            known.Where(static answer => answer.Share is not (null or 1)).Skip(scene == Steered ? 2 : 0),
            static answer => Assert.Fail($"The child did {answer}.")
        );
        Assert.All(known, static answer => Assert.True(answer.Tries > 0, $"No try was noted for {answer}."));
    }

    [Theory]
    [MemberData(nameof(TaughtTests.Games), MemberType = typeof(TaughtTests))]
    public void Who_asks_everything_first_or_answers_at_once_is_never_told_that_it_was_wrong(string scene)
    {
        foreach (var temper in led.Contains(scene) ? [Temper.Prompt] : (Temper[])[Temper.Curious, Temper.Prompt])
        {
            var answers = Play(scene, temper, out var errors);

            if (scene == Steered)
                continue;
            Assert.True(errors == 0, $"The {temper} child was wrong {errors} times.");
            Assert.All(answers, answer => Assert.True(answer.Share is null or 1, $"The {temper} child did {answer}."));
        }
    }

    [Theory]
    [MemberData(nameof(TaughtTests.Games), MemberType = typeof(TaughtTests))]
    public void One_error_is_written_down_of_what_was_asked_then_and_of_nothing_else(string scene)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        var played = Find.First<PlayedGame>()!;
        List<Question> taught = [.. played.Taught];
        if (Mistake.MakeOne(game, played) is not { } asked)
            return;
        game.Show.LetPlay(Temper.Clever);

        var missed = AnswersOf(played, taught).FindAll(static answer => answer.Share is not (null or 1));

        Assert.NotEmpty(missed);
        Assert.All(
            missed,
            answer => Assert.True(answer.IsTo(asked), $"The child did {answer}, and erred with {asked}.")
        );
    }

    static List<Answer> Play(string scene, Temper temper) => Play(scene, temper, out _);

    static List<Answer> Play(string scene, Temper temper, out int errors)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        var played = Find.First<PlayedGame>()!;
        List<Question> taught = [.. played.Taught];

        game.Show.LetPlay(temper);

        errors = played.Errors;
        return AnswersOf(played, taught);
    }

    static List<Answer> AnswersOf(PlayedGame played, List<Question> taught) =>
        played is MiniGame newer
            ?
            [
                .. newer
                    .Analytics.Questions.Where(static question => question.QuestionCompleted == 1)
                    .Select(static question => new Answer(
                        question.QuestionText,
                        float.TryParse(question.Accuracy, out var share) ? share : null,
                        question.Attempts
                    )),
            ]
            :
            [
                .. OriginDataSystem
                    .DataSystem.GetCurrentGameData()!
                    .GetGradeDataForCurrentGradeIndex()
                    .QuestionList.Take(taught.Count)
                    .Where(static question => question.Completed > 0)
                    .Select(question => new Answer(
                        question.Name,
                        question.WrongAttempts == 0 ? 1 : 0,
                        question.Completed
                    )),
                .. Reported(taught),
            ];

    // What the family is told of single answers: "P1_GameWormy_L1_Q2_cat:1".
    static List<Answer> Reported(List<Question> taught)
    {
        var entries = ReportedAnswer()
            .Matches(Settings.GetText($"PedagogyFields_P{Constants.USER_CHILD_PROFILE_ID}") ?? "")
            .ToList();
        var numbers = entries.Select(each => int.Parse(each.Groups[2].Value));
        Assert.All(numbers, number => Assert.InRange(number, 1, taught.Count));
        Assert.Distinct(numbers);
        var words = entries
            .Where(static each => !each.Value.Contains(Sorted))
            .Select(static each => each.Groups[3].Value);
        foreach (var (word, times) in words.CountBy(static word => word))
            Assert.InRange(times, 1, taught.Count(question => question.Wanted.Text == word));
        return entries.ConvertAll(each => new Answer(
            each.Groups[1].Value,
            float.Parse(each.Groups[4].Value),
            Tries: 1
        ));
    }

    [GeneratedRegex(@"([^|]*_Q(\d+)_([^|:]+)):([^|]+)")]
    private static partial Regex ReportedAnswer();

    /// <param name="Share">None where nothing can be wrong.</param>
    sealed record Answer(string Question, float? Share, int Tries)
    {
        /// <summary>It is called by its name in the tables, or by its word.</summary>
        public bool IsTo(Question asked) =>
            Question == (asked as LevelQuestion)?.Id
            || Question.Split(',', '_').Contains(asked.Wanted.Text, StringComparer.OrdinalIgnoreCase);
    }
}
