using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Codes.RobotRoo;

public sealed class CodeGameTests
{
    const string Dance = "ZoraZovezOdu";

    [Theory]
    [InlineData(Dance, Temper.Clever, 1, true)]
    [InlineData(Dance, Temper.Clumsy, 2, false)]
    [InlineData(Dance, Temper.Quiet, 6, false)]
    [InlineData(Dance, Temper.Tapping, 10, false)]
    [InlineData(Dance, Temper.Watching, 45, true)]
    public void Every_child_builds_the_codes_to_the_end(string scene, Temper temper, int grade, bool isNew)
    {
        using var game = new GameRehearsal();
        game.OpenAgain(scene, saved: isNew ? null : "GameSavedDataRobotRoo.xml", grade: grade);

        game.Show.LetPlay(temper);

        Assert.Equal((true, 3, false), (InGame.IsWon, InGame.Answered, InGame.IsFirstVisit));
    }
}
