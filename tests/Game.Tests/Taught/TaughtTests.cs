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
            _ => played.Lesson.Questions,
        };
        // On a bug's way, the same letter lies on all right leaves: that is one question.
        var taught = questions.DistinctBy(question => question.Wanted.Text).ToList();
        var witness = new Witness(played, taught)
        {
            Put = scene switch
            {
                // Two castles with a word each are one question.
                "Castle Bells" => taught.Count / 2,
                // All pictures together make three patterns.
                "Alien Keys" => 3,
                _ => taught.Count,
            },
        };

        game.Show.LetPlay(Temper.Quiet);

        var faults = witness.Report();
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }
}
