using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

/// <summary>What is written down of a child is what it knew.</summary>
public sealed class RecordTests
{
    // On its way to the right letter, a worm may bite into another.
    const string Steered = "GameWormy";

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

    static List<Answer> Play(string scene, Temper temper) => Play(scene, temper, out _);

    static List<Answer> Play(string scene, Temper temper, out int errors)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        var played = Find.First<PlayedGame>()!;
        var asked = played.Taught.Count();

        game.Show.LetPlay(temper);

        errors = played.Errors;
        return played is MiniGame newer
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
                    .QuestionList.Take(asked)
                    .Where(static question => question.Completed > 0)
                    .Select(question => new Answer(
                        question.Name,
                        question.WrongAttempts == 0 ? 1 : 0,
                        question.Completed
                    )),
                .. Reported(),
            ];
    }

    // What the family is told of single answers.
    static IEnumerable<Answer> Reported() =>
        from entry in Settings.GetText($"PedagogyFields_P{Constants.USER_CHILD_PROFILE_ID}")?.Split('|') ?? []
        where entry.Contains("_Q")
        let colon = entry.LastIndexOf(':')
        select new Answer(entry[..colon], float.Parse(entry[(colon + 1)..]), Tries: 1);

    /// <param name="Share">None where nothing can be wrong.</param>
    sealed record Answer(string Question, float? Share, int Tries);
}
