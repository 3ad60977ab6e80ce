using Corvanta.Game.Tests;

namespace Corvanta.Games.Beetles.BugDriveGame;

public sealed class BugDriveTests
{
    [Theory]
    [InlineData("Bug Drive", "Letter Sounds", Temper.Clumsy)]
    [InlineData("Bug Drive Oceans", "Whole Word Learning", Temper.Clever)]
    [InlineData("Bug Drive Space", "Sequencing", Temper.Quiet)]
    [InlineData("Bug Drive Space", "Phoneme Segmentation", Temper.Clumsy)]
    public void Every_child_drives_the_bug_home(string scene, string competency, Temper temper)
    {
        using var game = new GameRehearsal();
        game.OpenLesson(scene, row => row.Competency == competency);

        game.Show.LetPlay(temper);

        var questions = Find.First<BugGame>()!.Analytics.Questions;
        Assert.NotEmpty(questions);
        Assert.All(questions, question => Assert.Equal(1, question.QuestionCompleted));
    }
}
