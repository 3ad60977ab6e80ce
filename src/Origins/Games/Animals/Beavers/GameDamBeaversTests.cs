using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Animals.Beavers;

public sealed class GameDamBeaversTests
{
    [Theory]
    [InlineData(Temper.Clever, 0, false, 1)]
    [InlineData(Temper.Clumsy, 3, true, 27)]
    [InlineData(Temper.Quiet, 4, false, 48)]
    [InlineData(Temper.Tapping, 4, false, 1)]
    [InlineData(Temper.Watching, 5, true, 12)]
    public void Every_child_builds_the_dams_to_the_end(Temper temper, int answered, bool isNew, int grade)
    {
        using var game = new GameRehearsal();
        game.OpenAgain(
            "GameDamBeavers",
            answered: answered,
            saved: isNew ? null : "GameSavedDataDamBeavers.xml",
            grade
        );

        game.Show.LetPlay(temper);

        Assert.Equal((true, 6, false), (InGame.IsWon, InGame.Answered, InGame.IsFirstVisit));
    }
}
