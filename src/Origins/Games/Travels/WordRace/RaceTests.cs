using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Travels.WordRace;

public sealed class RaceTests
{
    [Theory]
    [InlineData("GameRacer")]
    [InlineData("GameBatRacer")]
    public void Whoever_has_raced_before_starts_at_once(string scene)
    {
        using var game = new GameRehearsal();
        game.OpenAgain(scene, saved: $"GameSavedData{scene[4..]}.xml");

        game.Show.LetPlay(Temper.Clumsy);

        Assert.Equal((true, 6), (InGame.IsWon, InGame.Answered));
    }

    [Fact]
    public void After_three_wrong_gates_the_hand_leads_through_the_right_one_and_nobody_is_overtaken()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameRacer", answered: 5, saved: "GameSavedDataRacer.xml");
        game.Show.Play(2);
        Tap(Find.First<Garage>()!.InMiddle.Object.Position.AsVector2() + Vector2.UnitY);

        for (var gate = 0; gate < 3; gate++)
        {
            game.Show.PlayUntil(() => Find.First<Road>()!.IsWaiting, atMost: 30);
            var road = Find.First<Road>()!;
            Tap(Find.All<Card>().First(card => card.Lane != road.Gate!.RightLane).Object.Position.AsVector2());
            game.Show.PlayUntil(() => road.Gap == float.MaxValue, atMost: 10);
        }

        // Whatever the child does meanwhile.
        var (led, right) = (Find.First<Road>()!, Find.First<Road>()!.Gate!.RightLane);
        game.Show.PlayUntil(() => led.Gap < float.MaxValue, atMost: 10);
        while (led.Gap < float.MaxValue)
        {
            Tap(Find.All<Card>().First(card => card.Lane != right).Object.Position.AsVector2());
            game.Show.Play(0.7f);
        }
        Assert.Equal(right, Course.LaneAt(led.X));

        game.Show.PlayUntil(() => Certificate() != null, atMost: 40);
        Assert.Equal(RaceParts.Certificates[1], Certificate()!.Sprite);
        game.Show.PlayUntil(() => OriginAudioDataBatRacer.Second.IsPlaying(), atMost: 5);

        static SpriteRenderer? Certificate() =>
            Find.All<SpriteRenderer>().Find(paper => paper.Object.Name == "Certificate");
    }

    [Fact]
    public void The_first_picture_is_in_the_middle_and_one_has_to_steer_there()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameRacer", answered: 0);
        game.Show.Play(2);
        Tap(Find.First<Garage>()!.InMiddle.Object.Position.AsVector2() + Vector2.UnitY);

        game.Show.PlayUntil(() => Find.First<Road>()!.IsWaiting, atMost: 60);

        var road = Find.First<Road>()!;
        Assert.Equal((1, 0), (road.Gate!.RightLane, Course.LaneAt(road.X)));
    }

    [Fact]
    public void Who_has_never_raced_may_look_before_it_is_shown_the_first_picture()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameRacer", answered: 0);
        var played = Find.First<PlayedGame>()!;
        game.Show.Play(2);
        Tap(Find.First<Garage>()!.InMiddle.Object.Position.AsVector2() + Vector2.UnitY);
        game.Show.PlayUntil(
            () => game.Show.Take(Severity.Info).Exists(line => line.EndsWith($": {played.AskedNow?.Wanted.Text}")),
            atMost: 60
        );

        game.Show.Play(Patience.Reading);
        Assert.False(played.Hand.IsShowing);

        game.Show.PlayUntil(() => played.Hand.IsShowing, atMost: 40);
    }

    [Fact]
    public void A_hand_that_has_lain_on_another_racer_does_not_take_it_when_it_leaves()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameRacer", answered: 5, saved: "GameSavedDataRacer.xml");
        game.Show.Play(3);
        var (taken, resting) = (Find.First<Garage>()!.InMiddle, new Finger(game.Show, 1));
        resting.Press(
            Find.All<Candidate>().Where(each => each != taken).MaxBy(each => each.Object.LocalScale.X)!.Object
        );
        game.Show.Play(2);

        Tap(taken.Object.Position.AsVector2() + Vector2.UnitY);
        resting.Release();
        game.Show.Play(0.5f);

        Assert.Equal(taken, Find.First<Garage>()!.InMiddle);
    }

    [Fact]
    public void Who_taps_where_a_racer_has_just_stood_gets_that_one_also_with_two_taps()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameRacer", saved: "GameSavedDataRacer.xml");
        game.Show.Play(4);
        var garage = Find.First<Garage>()!;
        var liked = garage.InMiddle;

        garage.Turn(1);
        for (var tap = 0; tap < 2; tap++)
        {
            game.Show.Play(0.4f);
            Tap(Garage.Middle + Vector2.UnitY);
        }
        game.Show.Play(0.1f);

        Assert.Same(liked, garage.InMiddle);
        Assert.NotNull(garage.Chosen);
    }

    [Fact]
    public void A_finger_on_the_road_steers_at_every_gate()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameRacer", answered: 2, saved: "GameSavedDataRacer.xml");
        game.Show.Play(2);
        Tap(Find.First<Garage>()!.InMiddle.Object.Position.AsVector2() + Vector2.UnitY);

        for (var gate = 0; gate < 4; gate++)
        {
            game.Show.PlayUntil(() => Find.First<Road>()!.IsWaiting, atMost: 30);
            var road = Find.First<Road>()!;
            Tap(new Vector2(Course.MiddleOf(road.Gate!.RightLane), 1));
            game.Show.PlayUntil(() => road.Gap == float.MaxValue, atMost: 10);
        }
    }

    static void Tap(Vector2 place)
    {
        Input.Feed(new PointerDown(Camera.Main.ToScreen(place)));
        Input.Feed(new PointerUp(Camera.Main.ToScreen(place)));
    }
}
