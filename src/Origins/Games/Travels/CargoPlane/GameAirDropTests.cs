using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Travels.CargoPlane;

public sealed class GameAirDropTests
{
    [Theory]
    [InlineData(Temper.Clever, 0, false)]
    [InlineData(Temper.Clumsy, 3, true)]
    [InlineData(Temper.Quiet, 4, false)]
    [InlineData(Temper.Tapping, 4, false)]
    [InlineData(Temper.Watching, 4, true)]
    public void Every_child_catches_all_parcels(Temper temper, int answered, bool isNew)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameAirDrop", answered: answered, saved: isNew ? null : "GameSavedDataAirDrop.xml");

        game.Show.LetPlay(temper);

        Assert.Equal((true, 6, false), (InGame.IsWon, InGame.Answered, InGame.IsFirstVisit));
    }
}
