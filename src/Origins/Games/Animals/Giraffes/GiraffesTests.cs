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
}
