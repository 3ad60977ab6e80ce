namespace Corvanta.Games.Toybox.ZoomingGame;

public sealed class ZoomingTests
{
    static Traveller Traveller => Find.First<Traveller>()!;

    [Theory]
    [InlineData("Rocket Zoom", 0.5f)]
    [InlineData("Penguin Slide", 1.2f)]
    public void A_tap_on_it_between_two_words_does_not_keep_it_from_coming_back(string scene, float after)
    {
        using var game = new GameRehearsal();
        var opened = game.Open(scene);
        var child = PretendChild.Start(Temper.Clever, opened);
        game.Show.PlayUntil(() => Traveller.IsRacing, atMost: 200);
        child.Object.DestroyNow();
        game.Show.Play(after);

        var finger = new Finger(game.Show);
        finger.Press(Traveller);
        game.Show.Play(0.1f);
        finger.Release();

        game.Show.LetPlay(Temper.Clever, opened);
    }

    [Fact]
    public void Who_only_touches_the_sky_is_asked_for_a_road_now_and_then()
    {
        using var game = new GameRehearsal();
        game.Open("Rocket Zoom");
        game.Show.PlayUntil(() => Find.First<Road>() != null);

        for (var tap = 0; tap < 60; tap++)
        {
            new Finger(game.Show).Tap(Aim.World(-6, 4));
            game.Show.Play(1.5f);
        }

        Assert.InRange(game.Show.Take(Severity.Info).Count(line => line.Contains("Narrator: ")), 3, 6);
    }

    [Theory]
    [InlineData("Rocket Zoom")]
    [InlineData("Penguin Slide")]
    public void It_follows_a_finger_that_runs_ahead_round_the_bends(string scene)
    {
        using var game = Begin(scene);
        var finger = new Finger(game.Show);

        finger.Press(Traveller.Object);
        for (var share = 0.05f; !Traveller.Hovers; share += 0.01f)
        {
            var place = Traveller.Way!.At(share);
            finger.MoveTo(Aim.World(place.X, place.Y), frames: 1);
            Assert.True(Traveller.IsFlying || Traveller.Hovers, $"{share}");
        }
    }

    [Theory]
    [InlineData("Rocket Zoom")]
    [InlineData("Penguin Slide")]
    public void It_moves_while_a_finger_pushes_or_rests_and_not_after_it_has_been_lifted_or_pushed_back(string scene)
    {
        using var game = Begin(scene);
        var finger = new Finger(game.Show);

        finger.Press(Traveller.Object);
        Assert.Equal(0, Progress());
        finger.MoveTo(Ahead(2), frames: 4);
        Assert.InRange(Progress(), 0.001f, 1);
        finger.MoveTo(Ahead(-2), frames: 4);
        Assert.Equal(0, Progress());
        finger.Release();
        Assert.Equal(0, Progress());

        finger.Press(Traveller.Object);
        finger.MoveTo(Ahead(2), frames: 4);
        Assert.InRange(Progress(), 0.001f, 1);

        float Progress()
        {
            var before = Traveller.Share;
            game.Show.Play(0.1f);
            return Traveller.Share - before;
        }

        Aim Ahead(float distance)
        {
            var place = Traveller.Object.Position + distance * Traveller.Way!.DirectionAt(Traveller.Share);
            return Aim.World(place.X, place.Y);
        }
    }

    static GameRehearsal Begin(string scene)
    {
        var game = new GameRehearsal();
        game.Open(scene);
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<Zooming>()!.Guide.HasSaid(Moment.Task));
        return game;
    }
}
