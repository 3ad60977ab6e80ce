using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Travels.CargoPlane;

public sealed class GameAirDropTests
{
    [Theory]
    [InlineData(Temper.Clever, 0, false, 1)]
    [InlineData(Temper.Clumsy, 3, true, 27)]
    [InlineData(Temper.Quiet, 4, false, 48)]
    [InlineData(Temper.Tapping, 4, false, 1)]
    [InlineData(Temper.Watching, 4, true, 1)]
    public void Every_child_catches_all_parcels(Temper temper, int answered, bool isNew, int grade)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameAirDrop", answered: answered, saved: isNew ? null : "GameSavedDataAirDrop.xml", grade);

        game.Show.LetPlay(temper);

        Assert.Equal((true, 6, false), (InGame.IsWon, InGame.Answered, InGame.IsFirstVisit));
    }
}
