using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Animals.GiraffesGame;

public sealed class GiraffesTests
{
    [Theory]
    [InlineData(Temper.Clever, 4)]
    [InlineData(Temper.Clumsy)]
    [InlineData(Temper.Quiet)]
    [InlineData(Temper.Tapping)]
    [InlineData(Temper.Watching)]
    public void Every_child_plays_it_to_the_end(Temper temper, int answered = 0)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDuzOzo", answered);

        game.Show.LetPlay(temper);

        Assert.Equal((true, 6), (InGame.IsWon, InGame.Answered));
    }

    [Fact]
    public void A_card_can_be_heard_as_often_as_one_likes_and_is_sorted_by_a_tap_on_its_box()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDuzOzo", saved: "GameSavedDataDuzOzo.xml");
        game.Show.PlayUntil(() => Find.First<Giraffe>() is { IsFree: true }, atMost: 60);
        List<int> missed = [];
        Find.First<Giraffes>()!.Missed += _ => missed.Add(1);
        var finger = new Finger(game.Show);

        foreach (var card in Find.All<Card>())
            for (var time = 0; time < 2; time++)
            {
                finger.Tap(card);
                game.Show.Play(3);
            }
        var answeredByListening = InGame.Answered;
        foreach (var box in Find.All<CategoryBox>())
        {
            finger.Tap(Find.All<Card>().First(card => card.IsAtHome && card.Kind == box.Kind));
            game.Show.Play(3);
            finger.Tap(box.Object.Child("Front")!);
            game.Show.Play(5);
        }

        Assert.Equal((0, 0), (missed.Count, answeredByListening));
        Assert.InRange(InGame.Answered, 1, 2);
    }
}
