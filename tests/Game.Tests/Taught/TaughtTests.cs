using Corvanta.Tools;

namespace Corvanta.Game.Tests;

public sealed class TaughtTests
{
    /// <summary>Every game with a lesson, whoever adds it.</summary>
    public static TheoryData<string> Games =>
        [
            .. App.Game.Repertoire.Names.Where(name =>
                name != GamePlayer.SceneName && App.Game.Repertoire.PreparationOf(name) is NeedsLessonAttribute
            ),
        ];

    [Theory]
    [MemberData(nameof(Games))]
    public void A_quiet_child_sees_and_hears_all_that_is_taught_and_is_never_left_alone(string scene)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        var played = Find.First<MiniGame>()!;
        var questions = scene switch
        {
            // Of the train's three numbers, only two have wagons.
            "Number Train" => played.Lesson.Questions.Take(2),
            // A puzzle is one question, whatever its picture is cut into.
            "PuzzleBot" or "PuzzleBotGame" or "Other Puzzles" => played.Lesson.Questions.Take(1),
            // Two words are one question, one for each castle.
            "Castle Bells" => played.Lesson.Questions.Where((_, place) => place % 2 == 0),
            // All pictures together make three patterns.
            "Alien Keys" => played.Lesson.Questions.Take(3),
            _ => played.Lesson.Questions,
        };
        // On a bug's way, the same letter lies on all right leaves: that is one question.
        var witness = new Witness(played, [.. questions.DistinctBy(question => question.Wanted.Text)]);

        game.Show.LetPlay(Temper.Quiet);

        var faults = witness.Report();
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }
}
