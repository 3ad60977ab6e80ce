using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Animals.Frogs;

public sealed class GameFroggieTests
{
    [Theory]
    [InlineData(Temper.Clever, 0, false)]
    [InlineData(Temper.Clumsy, 3, true)]
    [InlineData(Temper.Quiet, 4, false)]
    [InlineData(Temper.Tapping, 4, false)]
    [InlineData(Temper.Watching, 4, true)]
    public void Every_child_feeds_the_frogs_to_the_end(Temper temper, int answered, bool isNew)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameFroggie", answered: answered, saved: isNew ? null : "GameSavedDataFroggie.xml");

        game.Show.LetPlay(temper);

        Assert.Equal((true, 6, false), (InGame.IsWon, InGame.Answered, InGame.IsFirstVisit));
    }
}
