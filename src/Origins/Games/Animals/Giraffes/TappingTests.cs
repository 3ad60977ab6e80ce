/*
 * Leads the giraffe by taps alone, first on its head, then on a wrong and a right card. Neither
 * card may count as a miss, and only the right one may count as an answer.
 */
using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Animals.GiraffesGame;

public sealed class TappingTests
{
    [Fact]
    public void Who_taps_the_head_and_then_a_card_sends_it_there_unless_that_is_wrong()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDuzOzo", saved: "GameSavedDataDuzOzo.xml");
        game.Show.PlayUntil(() => Find.First<Giraffe>() is { IsFree: true }, atMost: 60);
        List<int> missed = [];
        Find.First<Giraffes>()!.Missed += _ => missed.Add(1);
        var (finger, asked) = (new Finger(game.Show), Find.First<Wish>()!.Kind);

        finger.Tap(Find.First<Giraffe>()!.Head);
        game.Show.Play(1);
        finger.Tap(Find.All<Card>().First(card => card.Kind != asked));
        game.Show.Play(4);
        // Read before the right card is tapped, which raises the same counter to 1.
        var answeredByWrong = InGame.Answered;
        finger.Tap(Find.All<Card>().First(card => card.Kind == asked));
        game.Show.Play(6);

        Assert.Equal((0, 0, 1), (missed.Count, answeredByWrong, InGame.Answered));
    }
}
