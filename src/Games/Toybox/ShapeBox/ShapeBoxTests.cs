using Corvanta.Game.Tests;

namespace Corvanta.Games.Toybox.ShapeBoxGame;

public sealed class ShapeBoxTests
{
    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Clumsy)]
    [InlineData(Temper.Quiet)]
    [InlineData(Temper.Tapping)]
    [InlineData(Temper.Watching)]
    public void Every_child_feeds_the_box_all_four_shapes(Temper temper)
    {
        using var game = new GameRehearsal();
        game.Open("Shape Box");

        game.Show.LetPlay(temper);

        var questions = Find.First<ShapeBox>()!.Analytics.Questions;
        Assert.Equal(["square", "circle", "triangle", "diamond"], questions.Select(question => question.QuestionText));
        Assert.All(questions, question => Assert.Equal(1, question.QuestionCompleted));
    }

    [Fact]
    public void After_two_gems_that_do_not_fit_only_the_one_that_does_stays_bright()
    {
        using var game = new GameRehearsal();
        game.Open("Shape Box");
        var finger = new Finger(game.Show);
        Gem Of(Shape shape) => Find.All<Gem>().Single(gem => gem.Shape == shape);
        game.Show.PlayUntil(() => Find.First<ShapeBox>()!.Guide.HasSaid(Moment.Task));

        foreach (var wrong in new[] { Shape.Circle, Shape.Diamond })
        {
            finger.Tap(Of(wrong).Object);
            game.Show.PlayUntil(() => Of(wrong).IsDim);
        }

        Assert.Equal([Shape.Square], Find.All<Gem>().Where(gem => !gem.IsDim).Select(gem => gem.Shape));
        finger.Tap(Of(Shape.Square).Object);
        var questions = Find.First<ShapeBox>()!.Analytics.Questions;
        game.Show.PlayUntil(() => questions[0].QuestionCompleted == 1);
        Assert.Equal("0.5", questions[0].Accuracy);
    }
}
