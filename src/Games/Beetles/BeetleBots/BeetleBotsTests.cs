namespace Corvanta.Games.Beetles.BeetleBotsGame;

public sealed class BeetleBotsTests
{
    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Clumsy)]
    [InlineData(Temper.Quiet)]
    public void Every_child_brings_all_beetles_down(Temper temper)
    {
        using var game = new GameRehearsal();
        game.Open("BeetleBots");

        game.Show.LetPlay(temper);

        var questions = Find.First<BeetleBots>()!.Analytics.Questions;
        Assert.Equal(["green", "blue", "yellow", "red", "purple"], questions.Select(question => question.QuestionText));
        Assert.All(questions, question => Assert.Equal(1, question.QuestionCompleted));
    }
}
