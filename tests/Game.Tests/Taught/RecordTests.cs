using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

/// <summary>What is written down of a child is what it knew.</summary>
public sealed class RecordTests
{
    // On its way to the right letter, a worm may bite into another.
    const string Steered = "GameWormy";

    // There a tap leads somewhere, and asks nothing.
    static readonly string[] led = [Steered, "GameAirDrop"];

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

        var missed = Answer.AllOf(played, taught).FindAll(static answer => answer.Share is not (null or 1));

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
        return Answer.AllOf(played, taught);
    }
}
