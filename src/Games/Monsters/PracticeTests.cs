using Corvanta.Game.Tests;

namespace Corvanta.Games.Monsters;

public sealed class PracticeTests
{
    // There is nothing that could be wrong, or it is written where each thing belongs.
    [Theory]
    [InlineData("Monster Egg")]
    [InlineData("Polly Arctic")]
    [InlineData("Short Circuit")]
    public void Practice_is_not_written_down_as_knowing(string scene)
    {
        using var game = new GameRehearsal();
        game.OpenLesson(scene, change: row => row.GameFunction.SetCurrentData("P"));

        game.Show.LetPlay(Temper.Clever);

        Assert.All(
            Find.First<MiniGame>()!.Analytics.Questions,
            question => Assert.Equal((1, ""), (question.QuestionCompleted, question.Accuracy))
        );
    }
}
