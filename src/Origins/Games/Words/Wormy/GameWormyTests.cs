using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Words.Wormy;

public sealed class GameWormyTests
{
    [Theory]
    [InlineData(Temper.Clever, false)]
    [InlineData(Temper.Clumsy, true)]
    [InlineData(Temper.Quiet, false)]
    public void Every_child_feeds_the_worm_to_the_end(Temper temper, bool isNew)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: isNew ? null : "GameSavedDataWormy.xml");
        Assert.Equal(isNew, InGame.IsFirstVisit);

        game.Show.LetPlay(temper);

        Assert.Equal(
            (true, 6, false),
            (Constants.IS_CURRENT_GAME_COMPLETED, Constants.CORRECT_ANSWER, InGame.IsFirstVisit)
        );
    }

    [Fact]
    public void Nobody_is_to_blame_for_where_the_worm_crawls_by_itself()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");

        game.Show.LetPlay(Temper.Quiet);

        Assert.Equal(0, Constants.WRONG_ANSWER);
    }

    [Fact]
    public void A_finger_that_turns_steers_without_being_lifted()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", saved: "GameSavedDataWormy.xml");
        game.Show.PlayUntil(() => Find.First<Worm>()!.Place.X > -4 && Find.First<Worm>()!.IsCrawling);
        var worm = Find.First<Worm>()!;

        var finger = new Vector2(900, 500);
        Input.Feed(new PointerDown(finger));
        Drag(0, 150);
        Assert.Equal(Vector2.UnitY, worm.Heading);
        Drag(150, 0);
        Assert.Equal(Vector2.UnitX, worm.Heading);
        Drag(0, -150);
        Assert.Equal(-Vector2.UnitY, worm.Heading);
        Input.Feed(new PointerUp(finger));
        game.Show.Step();

        // The next letter may lie just beside its head.
        Input.Feed(new PointerDown(finger));
        Drag(-60, 0);
        Input.Feed(new PointerUp(finger));
        game.Show.Play(0.1f);
        Assert.Equal(-Vector2.UnitX, worm.Heading);

        void Drag(float x, float y)
        {
            var from = finger;
            finger += new Vector2(x, y);
            for (var step = 1; step <= 5; step++)
            {
                Input.Feed(new PointerMove(from + new Vector2(x, y) * step / 5));
                game.Show.Step();
            }
        }
    }
}
