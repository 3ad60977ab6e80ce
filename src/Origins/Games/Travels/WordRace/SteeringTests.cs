using Corvanta.Game.Tests;

namespace Corvanta.Games.Travels.WordRace;

/// <summary>At a gate, with the racer before a wrong opening.</summary>
public sealed class SteeringTests
{
    [Theory]
    [InlineData(true, 10)]
    [InlineData(true, 50)]
    [InlineData(false, 10)]
    public void Where_a_finger_has_slid_to_is_the_answer_and_not_where_it_came_down(bool isOnRacer, int frames)
    {
        using var game = new GameRehearsal();
        var (race, road) = ComeToGate(game);
        var finger = new Finger(game.Show);

        finger.Press(Camera.Main.ToScreen(isOnRacer ? Racer(road) : new Vector2(road.X, 1)));
        finger.MoveTo(Camera.Main.ToScreen(new Vector2(Course.MiddleOf(road.Gate!.RightLane), -3)), frames);
        finger.Release();

        game.Show.PlayUntil(() => road.Gap == float.MaxValue, atMost: 10);
        Assert.Equal(0, race.Errors);
    }

    [Fact]
    public void Whoever_strokes_its_racer_has_answered_nothing()
    {
        using var game = new GameRehearsal();
        var (race, road) = ComeToGate(game);
        var finger = new Finger(game.Show);

        finger.Press(Camera.Main.ToScreen(Racer(road)));
        finger.MoveTo(Camera.Main.ToScreen(Racer(road) + new Vector2(road.Gate!.RightLane > 0 ? 1 : -1, 0)), 20);
        game.Show.Play(1.5f);
        finger.Release();
        game.Show.Play(2);

        Assert.True(road.IsWaiting);
        Assert.Equal(0, race.Errors);
    }

    static (RaceGame Race, Road Road) ComeToGate(GameRehearsal game)
    {
        game.OpenAgain("GameBatRacer", answered: 2, saved: "GameSavedDataBatRacer.xml");
        game.Show.Play(2);
        new Finger(game.Show).Tap(Find.First<Garage>()!.InMiddle.Object);
        game.Show.PlayUntil(() => Find.First<Road>() is { IsWaiting: true }, atMost: 30);
        // It has read the word meanwhile.
        game.Show.Play(7);
        return (Find.First<RaceGame>()!, Find.First<Road>()!);
    }

    static Vector2 Racer(Road road) => road.Rider.Position.AsVector2() + new Vector2(0, 0.5f);
}
