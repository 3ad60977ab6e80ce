namespace Corvanta.Games.Empty;

public sealed class EmptyGameTests
{
    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Clumsy)]
    [InlineData(Temper.Quiet)]
    [InlineData(Temper.Tapping)]
    [InlineData(Temper.Watching)]
    public void Every_child_plays_it_to_the_end(Temper temper)
    {
        using var game = new GameRehearsal();
        game.Open("_Empty");

        game.Show.LetPlay(temper);

        var questions = Find.First<EmptyGame>()!.Analytics.Questions;
        Assert.Equal(Find.First<EmptyGame>()!.Lesson.Questions.Count, questions.Count);
        Assert.All(questions, question => Assert.Equal(1, question.QuestionCompleted));
    }
}
