using Corvanta.Look;

namespace Corvanta.Games.Toybox.ShapeBoxGame;

public sealed class ShapeBoxTests
{
    [Fact]
    public void Its_mouth_has_the_shape_that_it_eats_next()
    {
        using var game = new GameRehearsal();
        game.Open("Shape Box");
        var (played, box) = (Find.First<ShapeBox>()!, Find.First<HungryBox>()!.Object.GetInChildren<Actor>()!);
        HashSet<(string Eaten, string Mouth)> seen = [];
        Theatre.Current.On(FrameStage.EndOfFrame, Look);

        game.Show.LetPlay(Temper.Clever);

        string[] shapes = ["square", "circle", "triangle", "diamond"];
        Assert.Equal(shapes, played.Analytics.Questions.Select(question => question.QuestionText));
        Assert.Equal(shapes.Length, seen.Count);
        Assert.All(seen, static each => Assert.Equal(each.Eaten, each.Mouth));

        void Look()
        {
            if (!played.IsDestroyed && played.Sought is { } wanted)
                seen.Add((wanted.Text, box.LookOf("maw").ToLowerInvariant()));
        }
    }

    [Fact]
    public void Where_a_gem_lay_it_can_be_taken_while_it_is_shown()
    {
        using var game = new GameRehearsal();
        game.Open("Shape Box");
        game.Show.PlayUntil(() => Find.First<ShapeBox>()!.Guide.HasSaid(Moment.Task));
        var gem = Find.All<Gem>().Single(gem => gem.Shape == Shape.Square);
        var home = gem.Object.Position;
        game.Show.PlayUntil(() => Vector3.Distance(gem.Object.Position, home) > 4, atMost: 120);

        new Finger(game.Show).Tap(Aim.World(home.X, home.Y));

        Assert.Equal(1, Find.First<ShapeBox>()!.Analytics.Questions[0].QuestionCompleted);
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

    [Fact]
    public void Who_insists_on_a_gem_that_does_not_fit_is_shown_the_one_that_does()
    {
        using var game = new GameRehearsal();
        game.Open("Shape Box");
        var finger = new Finger(game.Show);
        game.Show.PlayUntil(() => Find.First<ShapeBox>()!.Guide.HasSaid(Moment.Task));
        var wrong = Find.All<Gem>().Single(gem => gem.Shape == Shape.Circle);

        finger.Tap(wrong.Object);
        game.Show.PlayUntil(() => wrong.IsDim);
        game.Show.Play(1);
        finger.Tap(wrong.Object);

        Assert.Equal([Shape.Square], Find.All<Gem>().Where(gem => !gem.IsDim).Select(gem => gem.Shape));
    }
}
