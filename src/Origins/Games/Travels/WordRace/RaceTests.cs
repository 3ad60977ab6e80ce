using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Travels.WordRace;

public sealed class RaceTests
{
    [Theory]
    [InlineData("GameRacer", Temper.Clever, 0, false)]
    [InlineData("GameRacer", Temper.Clumsy, 3, true)]
    [InlineData("GameRacer", Temper.Quiet, 4, false)]
    [InlineData("GameRacer", Temper.Tapping, 4, false)]
    [InlineData("GameRacer", Temper.Watching, 4, true)]
    [InlineData("GameBatRacer", Temper.Clever, 3, true)]
    [InlineData("GameBatRacer", Temper.Watching, 5, false)]
    public void Every_child_crosses_the_line(string scene, Temper temper, int answered, bool isNew)
    {
        using var game = new GameRehearsal();
        game.OpenAgain(scene, answered: answered, saved: isNew ? null : $"GameSavedData{scene[4..]}.xml");

        game.Show.LetPlay(temper);

        Assert.Equal((true, 6, false), (InGame.IsWon, InGame.Answered, InGame.IsFirstVisit));
    }
}
