using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Animals.SeaTurtle;

public sealed class GameTurtleSwimTests
{
    [Theory]
    [InlineData(Temper.Clever, 0, true, 1, 5)]
    [InlineData(Temper.Clumsy, 3, true, 27, 6)]
    [InlineData(Temper.Quiet, 4, false, 48, 6)]
    [InlineData(Temper.Tapping, 4, false, 2, 6)]
    [InlineData(Temper.Watching, 4, false, 12, 6)]
    public void Every_child_leads_her_to_the_beach(Temper temper, int answered, bool isNew, int grade, int questions)
    {
        using var game = new GameRehearsal();
        game.OpenAgain(
            "GameTurtleSwim",
            answered: answered,
            saved: isNew ? null : "GameSavedDataTurtleSwim.xml",
            grade
        );

        game.Show.LetPlay(temper);

        Assert.Equal((true, questions, false), (InGame.IsWon, InGame.Answered, InGame.IsFirstVisit));
    }
}
