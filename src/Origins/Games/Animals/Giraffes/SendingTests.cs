/*
 * Rehearses a saved game until a giraffe can be led, then sends its head by taps to two cards of a
 * wrong kind and at last to a right one. What the game logs after each wrong card is collected and
 * compared with the hint texts of the kind that is asked for.
 */
using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Animals.GiraffesGame;

public sealed class SendingTests
{
    [Fact]
    public void Who_sends_the_head_to_wrong_cards_is_told_what_is_sought_and_hears_the_right_one_once()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDuzOzo", saved: "GameSavedDataDuzOzo.xml");
        game.Show.PlayUntil(() => Find.First<Giraffe>() is { IsFree: true }, atMost: 60);
        game.Show.Play(5);
        var (finger, played, asked) = (new Finger(game.Show), Find.First<Giraffes>()!, Find.First<Wish>()!.Kind);
        var hints = Enumerable.Range(0, 3).Select(i => asked.Hint(i).Takes[0].Text!).ToList();
        List<string> told = [];

        finger.Tap(Find.First<Giraffe>()!.Head);
        game.Show.Play(4);
        foreach (var card in Find.All<Card>().Where(card => card.Kind != asked).Take(2))
        {
            // Thrown away, so that what is taken after the tap belongs to this card alone.
            game.Show.Take(Severity.Info);
            finger.Tap(card);
            game.Show.Play(5);
            told.Add(string.Concat(game.Show.Take(Severity.Info)));
        }
        var right = Find.All<Card>().First(card => card.Kind == asked);
        finger.Tap(right);
        game.Show.Play(6);

        // The first wrong card brings no hint, the second does; any of the three counts.
        Assert.Equal([false, true], told.Select(lines => hints.Exists(lines.Contains)));
        Assert.Equal((0, 1), (played.Errors, InGame.Answered));
        Assert.Single(
            game.Show.Take(Severity.Info),
            line => line.EndsWith($"Curriculum: {right.Question.Wanted.Text}")
        );
    }
}
