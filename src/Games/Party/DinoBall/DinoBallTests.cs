using Corvanta.Game.Tests;

namespace Corvanta.Games.Party.DinoBallGame;

public sealed class DinoBallTests
{
    static DinoBall Game => Find.First<DinoBall>()!;

    [Fact]
    public void The_first_throw_of_a_game_flies_as_well()
    {
        using var game = new GameRehearsal();
        var right = OpenBalls(game).Single(ball => ball.Role == CueRole.Wanted);

        Throw(right, new Finger(game.Show));

        game.Show.PlayUntil(() => Game.Analytics.Questions[0].QuestionCompleted == 1, atMost: 5);
    }

    [Fact]
    public void Who_knows_the_ball_throws_it_while_somebody_still_explains()
    {
        using var game = new GameRehearsal();
        game.Open("Dino Ball");
        game.Show.PlayUntil(() => Find.All<Ball>().Count == 2 && Ducking.IsAnyoneHeard());

        Throw(Find.All<Ball>().Single(ball => ball.Means == Game.AskedNow!.Wanted), new Finger(game.Show));

        game.Show.PlayUntil(() => Game.Analytics.Questions[0].QuestionCompleted == 1, atMost: 2);
    }

    [Fact]
    public void Who_touches_a_ball_while_somebody_still_explains_hears_it_at_once()
    {
        using var game = new GameRehearsal();
        game.Open("Moon Ball");
        game.Show.PlayUntil(() => Find.All<Ball>().Count == 2 && AudioHandler.IsSentenceHeard);

        new Finger(game.Show).Tap(Find.All<Ball>()[0]);

        game.Show.PlayUntil(AudioHandler.IsCurriculumPlaying, atMost: 0.5f);
    }

    /// <summary>Who only taps one after the other may have guessed. That counts like an error, and never worse.</summary>
    [Theory]
    [InlineData(false, "1")]
    [InlineData(true, "0.5")]
    public void Who_taps_one_ball_and_the_board_has_only_listened(bool onlyTaps, string accuracy)
    {
        using var game = new GameRehearsal();
        var finger = new Finger(game.Show);
        var wrong = OpenBalls(game).Single(ball => ball.Role == CueRole.Wrong);
        var right = Find.All<Ball>().Single(ball => ball.Role == CueRole.Wanted);

        finger.Tap(wrong);
        game.Show.Play(2);
        finger.Tap(Aim.World(Pitch.Ring.X, Pitch.Ring.Y + Pitch.Board.Y));
        game.Show.Play(10);
        Assert.Equal(0, Game.Analytics.SessionAnalytics.QuestionInteractionCount);

        if (onlyTaps)
        {
            finger.Tap(right);
            game.Show.Play(2);
            finger.Tap(Game.Hoop.Net);
        }
        else
            Throw(right, finger);
        game.Show.PlayUntil(() => Game.Analytics.Questions[0].QuestionCompleted == 1, atMost: 5);
        Assert.Equal((0, accuracy), (Game.Errors, Game.Analytics.Questions[0].Accuracy));
    }

    [Fact]
    public void The_right_ball_goes_in_while_the_other_one_is_still_on_the_ring()
    {
        using var game = new GameRehearsal();
        var finger = new Finger(game.Show);
        var balls = OpenBalls(game);
        var right = balls.Single(ball => ball.Role == CueRole.Wanted);

        finger.Drag(balls.Single(ball => ball != right), right.DropTarget!);
        game.Show.Play(1);
        Throw(right, finger);

        game.Show.PlayUntil(() => Game.Analytics.Questions[0].QuestionCompleted == 1, atMost: 5);
        game.Show.LetPlay(Temper.Clever);
        Assert.Equal(["0.5", "1", "1"], Game.Analytics.Questions.Select(question => question.Accuracy));
    }

    [Fact]
    public void A_ball_that_is_thrown_towards_the_hoop_goes_in_and_one_that_is_dropped_rolls_home()
    {
        using var game = new GameRehearsal();
        var finger = new Finger(game.Show);
        var right = OpenBalls(game).Single(ball => ball.Role == CueRole.Wanted);
        var (x, y) = (right.Home!.Value.X, right.Home.Value.Y);

        finger.Press(right.Object);
        finger.MoveTo(Aim.World(x, y + 2), frames: 20);
        game.Show.Play(0.3f);
        finger.Release();
        game.Show.Play(0.2f);
        Assert.True(right.IsFree);
        game.Show.PlayUntil(() => !right.IsFree);
        game.Show.Play(1);
        Assert.Equal(right.Home.Value, right.Object.Position.AsVector2());
        Assert.Equal(0, Game.Analytics.Questions[0].QuestionCompleted);

        Throw(right, finger);
        game.Show.PlayUntil(() => Game.Analytics.Questions[0].QuestionCompleted == 1);
        Assert.Equal("1", Game.Analytics.Questions[0].Accuracy);
    }

    [Fact]
    public void Another_ball_counts_once_and_is_thrown_in_again()
    {
        using var game = new GameRehearsal();
        var wrong = OpenBalls(game).Single(ball => ball.Role == CueRole.Wrong);

        new Finger(game.Show).Drag(wrong.Object, wrong.DropTarget!);
        game.Show.PlayUntil(() => wrong.IsAway);
        game.Show.PlayUntil(() => !wrong.IsAway);
        Assert.Equal(1, Game.Analytics.SessionAnalytics.QuestionInteractionCount);

        game.Show.LetPlay(Temper.Clever);
        Assert.Equal(["0.5", "1", "1"], Game.Analytics.Questions.Select(question => question.Accuracy));
    }

    [Fact]
    public void Nobody_speaks_of_a_glowing_ball_where_none_glows()
    {
        using var game = new GameRehearsal();
        var wrong = OpenBalls(game).Single(ball => ball.Role == CueRole.Wrong);

        foreach (var isGlowing in new[] { false, true })
        {
            new Finger(game.Show).Drag(wrong.Object, wrong.DropTarget!);
            game.Show.PlayUntil(() => wrong.IsAway);
            game.Show.PlayUntil(() => !wrong.IsAway);
            game.Show.Play(1);

            Assert.Equal(isGlowing, Find.All<Ball>().Exists(ball => ball.Help == Help.PointOut));
            Assert.Equal(isGlowing, game.Show.Take(Severity.Info).Exists(line => line.Contains("glowing")));
        }
    }

    [Fact]
    public void A_number_that_only_begins_like_the_wanted_one_is_wrong()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Dino Ball", row => row.Competency == "Number Recognition 2", set: ["1", "10-12"]);
        game.Show.LetPlay(Temper.Clever, until: () => Game is { IsChoosing: true, AskedNow.Wanted.Text: "1" });
        var other = Find.All<Ball>().Single(ball => ball.Means.Text != "1");

        new Finger(game.Show).Drag(other.Object, Game.Hoop.Net);
        game.Show.Play(1);

        Assert.Equal(1, Game.Errors);
    }

    [Fact]
    public void For_practice_a_single_ball_comes()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Dino Ball", change: row => row.Distractor = "no");

        game.Show.PlayUntil(() => Find.All<Ball>().Count > 0 && InputController.InputAvailable);
        Assert.Equal(CueRole.Wanted, Assert.Single(Find.All<Ball>()).Role);

        game.Show.LetPlay(Temper.Clever);
        Assert.All(Game.Analytics.Questions, question => Assert.Equal(1, question.QuestionCompleted));
    }

    static List<Ball> OpenBalls(GameRehearsal game)
    {
        game.Open("Dino Ball");
        game.Show.PlayUntil(() => Find.All<Ball>().Count == 2 && InputController.InputAvailable);
        return Find.All<Ball>();
    }

    static void Throw(Ball ball, Finger finger)
    {
        var (x, y) = (ball.Home!.Value.X, ball.Home.Value.Y);
        finger.Press(ball.Object);
        finger.MoveTo(Aim.World(x * 0.8f, y + 2.6f), frames: 12);
        finger.Release();
    }
}
