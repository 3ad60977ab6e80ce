using Corvanta.Zadarid;

namespace Corvanta.Games.Animals.GiraffesGame;

public sealed class GiraffesTests
{
    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Clumsy)]
    [InlineData(Temper.Quiet)]
    [InlineData(Temper.Tapping)]
    [InlineData(Temper.Watching)]
    public void Every_child_plays_it_to_the_end(Temper temper)
    {
        using var game = new GameRehearsal();
        game.Open("GameDuzOzo");

        game.Show.LetPlay(temper);

        Assert.Equal((true, 6), (InGame.IsWon, InGame.Answered));
    }
}
