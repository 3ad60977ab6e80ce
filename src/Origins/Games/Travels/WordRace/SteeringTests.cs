using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Travels.WordRace;

/// <summary>At a gate, with the racer before a wrong opening.</summary>
public sealed class SteeringTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nothing_is_decided_while_a_finger_is_down_and_where_it_is_lifted_is_the_answer(bool isOnRacer)
    {
        using var game = new GameRehearsal();
        var (race, road, finger) = ComeToGate(game);

        finger.Press(Camera.Main.ToScreen(isOnRacer ? Racer(road) : new Vector2(road.X, 1)));
        foreach (var lane in WrongLanes(road))
        {
            finger.MoveTo(OnRoad(lane), 20);
            game.Show.Play(15);
        }
        Assert.True(road.IsWaiting);
        finger.MoveTo(OnRoad(road.Gate!.RightLane), 10);
        finger.Release();

        game.Show.PlayUntil(() => road.Gap == float.MaxValue, atMost: 10);
        Assert.Equal(0, race.Errors);
    }

    [Theory]
    [InlineData(4)]
    [InlineData(1)]
    [InlineData(0.3f)]
    public void Until_it_is_inside_a_racer_can_be_called_back(float gap)
    {
        using var game = new GameRehearsal();
        var (race, road, finger) = ComeToGate(game);

        finger.Tap(OnRoad(WrongLanes(road).First(lane => lane != road.Lane)));
        game.Show.PlayUntil(() => road.Gap < gap, atMost: 10);
        finger.Press(Camera.Main.ToScreen(Racer(road)));
        game.Show.Play(20);
        finger.MoveTo(OnRoad(road.Gate!.RightLane), 20);
        finger.Release();

        game.Show.PlayUntil(() => road.Gap == float.MaxValue, atMost: 10);
        Assert.Equal(0, race.Errors);
    }

    [Theory]
    [InlineData(1.8f, 0.5f)]
    [InlineData(0, 0.5f)]
    [InlineData(1.3f, 3)]
    public void Wherever_a_racer_is_gripped_it_comes_to_the_lane_under_the_finger(float beside, float over)
    {
        using var game = new GameRehearsal();
        var (race, road, finger) = ComeToGate(game);

        foreach (var side in (int[])[-1, 1])
        {
            var from = road.Rider.Position.AsVector2() + new Vector2(side * beside, over);
            finger.Press(Camera.Main.ToScreen(from));
            finger.MoveTo(Camera.Main.ToScreen(new Vector2(side * 3.1f, from.Y)), 10);
            game.Show.Play(1);
            Assert.Equal((1 + side, 1 + side), (road.Goal, Course.LaneAt(road.X)));
            finger.MoveTo(Camera.Main.ToScreen(from), 10);
            finger.Release();
            game.Show.Play(2);
            Assert.True(road.IsWaiting);
        }
    }

    [Theory]
    [InlineData(4.2f, 4.2f)]
    [InlineData(0.5f, 2)]
    public void Straight_ahead_drives_who_taps_there_or_pulls_its_racer_forward(float from, float to)
    {
        using var game = new GameRehearsal();
        var (_, road, finger) = ComeToGate(game);

        finger.Press(Ahead(from));
        finger.MoveTo(Ahead(to), 10);
        finger.Release();

        game.Show.PlayUntil(() => road.Gap == float.MaxValue, atMost: 10);
        Assert.Equal(1, Course.LaneAt(road.X));

        Vector2 Ahead(float far) => Camera.Main.ToScreen(road.Rider.Position.AsVector2() + new Vector2(0, far));
    }

    [Fact]
    public void A_tap_on_the_racer_or_on_its_sign_drives_it_in_nowhere_and_so_tells_nothing()
    {
        using var game = new GameRehearsal();
        var (race, road, finger) = ComeToGate(game);

        for (var lane = 0; lane < Course.Lanes; lane++)
        {
            road.StartIn(lane);
            game.Show.Play(0.5f);
            foreach (var place in (Vector2[])[Racer(road), Find.First<Sign>()!.Object.Position.AsVector2()])
            {
                finger.Tap(Camera.Main.ToScreen(place));
                game.Show.Play(1.5f);
                Assert.True(road.IsWaiting);
            }
        }

        Assert.Equal(0, race.Errors);
    }

    [Fact]
    public void Whoever_taps_all_cards_as_soon_as_they_come_sees_nowhere_which_is_right()
    {
        using var game = new GameRehearsal();
        var (race, road, finger) = ComeToGate(game);
        finger.Tap(OnRoad(road.Gate!.RightLane));
        var word = race.AskedNow;
        game.Show.PlayUntil(() => race.AskedNow != word && race.AskedNow != null && road.Gap < 100, atMost: 20);

        while (!road.IsWaiting)
            for (var lane = 0; lane < Course.Lanes; lane++)
            {
                finger.Press(OnRoad(lane));
                Assert.Null(road.Goal);
                finger.Release();
                game.Show.Play(0.3f);
                Assert.Null(road.Goal);
            }
    }

    [Fact]
    public void Whoever_strokes_its_racer_or_taps_beside_the_course_has_answered_nothing()
    {
        using var game = new GameRehearsal();
        var (race, road, finger) = ComeToGate(game);

        finger.Press(Camera.Main.ToScreen(Racer(road)));
        finger.MoveTo(Camera.Main.ToScreen(Racer(road) + new Vector2(road.Gate!.RightLane > 0 ? 1 : -1, 0)), 20);
        finger.Release();
        foreach (var x in (float[])[-7.4f, -6, 6, 7.4f])
        foreach (var y in (float[])[-4.6f, -1, 3])
        {
            finger.Tap(Camera.Main.ToScreen(new Vector2(x, y)));
            game.Show.Play(1);
        }

        Assert.True(road.IsWaiting);
        Assert.Equal(0, race.Errors);
    }

    [Fact]
    public void Whoever_taps_on_and_on_has_not_answered_the_next_word()
    {
        using var game = new GameRehearsal();
        var (race, road, finger) = ComeToGate(game);

        var card = Find.All<Card>().Single(card => card.Lane == road.Gate!.RightLane).Object;
        var place = Camera.Main.ToScreen(card.Position.AsVector2());
        var word = race.AskedNow;
        while (race.AskedNow == word || race.AskedNow == null || road.Gap == float.MaxValue || road.Gap > 12)
        {
            finger.Tap(place);
            game.Show.Play(0.1f);
        }
        game.Show.Play(8);

        Assert.Equal(0, race.Errors);
        Assert.True(road.IsWaiting);
    }

    [Fact]
    public void A_finger_that_stays_on_a_card_steers_until_it_is_lifted_and_has_not_answered_the_next_word()
    {
        using var game = new GameRehearsal();
        var (race, road, finger) = ComeToGate(game);

        var card = Find.All<Card>().Single(card => card.Lane == road.Gate!.RightLane).Object;
        finger.Tap(card);
        finger.Press(card);
        game.Show.PlayUntil(() => road.Gap == float.MaxValue, atMost: 10);
        game.Show.PlayUntil(() => road.IsWaiting, atMost: 20);
        Assert.True(road.IsHeld);
        finger.Release();
        game.Show.Play(5);

        Assert.Equal((false, true, 0), (road.IsHeld, road.IsWaiting, race.Errors));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void While_the_hand_shows_the_way_only_that_way_can_be_taken_and_then_the_racer_stands_where_it_was(
        bool takesIt
    )
    {
        using var game = new GameRehearsal();
        var (race, road, finger) = ComeToGate(game);
        var wrong = WrongLanes(road).First();
        road.StartIn(wrong);
        game.Show.PlayUntil(() => race.Hand.IsShowing && Course.LaneAt(road.X) == road.Gate!.RightLane, atMost: 120);

        finger.Tap(OnRoad(takesIt ? road.Gate!.RightLane : wrong));
        game.Show.PlayUntil(() => !race.Hand.IsShowing, atMost: 15);
        game.Show.Play(2);

        Assert.Equal((takesIt, 0), (InGame.Answered > 2, race.Errors));
        if (!takesIt)
            Assert.Equal((true, wrong), (road.IsWaiting, Course.LaneAt(road.X)));
    }

    [Fact]
    public void Who_comes_back_after_three_wrong_gates_and_finds_the_right_one_has_found_it()
    {
        using var game = new GameRehearsal();
        var (race, road, finger) = ComeToGate(game);
        for (var errors = 1; errors <= 3; errors++)
        {
            finger.Tap(OnRoad(WrongLanes(road).First(lane => lane != road.Lane)));
            game.Show.PlayUntil(() => race.Errors == errors, atMost: 20);
            game.Show.PlayUntil(() => errors == 3 || road.IsWaiting, atMost: 30);
        }
        game.Restart();

        game.Open("GameBatRacer");
        (race, road, finger) = (Find.First<RaceGame>()!, Find.First<Road>()!, new Finger(game.Show));
        game.Show.PlayUntil(() => road.IsWaiting, atMost: 30);
        finger.Tap(OnRoad(road.Gate!.RightLane));
        game.Show.PlayUntil(() => InGame.Answered == 3, atMost: 20);

        Assert.False(race.IsHelped);
    }

    static (RaceGame Race, Road Road, Finger Finger) ComeToGate(GameRehearsal game)
    {
        game.OpenAgain("GameBatRacer", answered: 2, saved: "GameSavedDataBatRacer.xml");
        game.Show.Play(2);
        var finger = new Finger(game.Show);
        finger.Tap(Find.First<Garage>()!.InMiddle.Object);
        game.Show.PlayUntil(() => Find.First<Road>() is { IsWaiting: true }, atMost: 30);
        return (Find.First<RaceGame>()!, Find.First<Road>()!, finger);
    }

    static IEnumerable<int> WrongLanes(Road road) =>
        Enumerable.Range(0, Course.Lanes).Where(lane => lane != road.Gate!.RightLane);

    static Vector2 OnRoad(int lane) => Camera.Main.ToScreen(new Vector2(Course.MiddleOf(lane), -0.5f));

    static Vector2 Racer(Road road) => road.Rider.Position.AsVector2() + new Vector2(0, 0.5f);
}
