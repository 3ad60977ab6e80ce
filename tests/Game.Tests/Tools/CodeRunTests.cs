using Corvanta.RobotRoo;
using Mirolune.DebugToolkit.Runtime.Data;

namespace Corvanta.Game.Tests;

public sealed class CodeRunTests
{
    [Fact]
    public void A_run_names_its_stage_keeps_the_next_one_and_has_errors_pop_up_only_afterwards()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("ZoraZovezOdu");
        BuiltIn.Need<DebugToolSettings>("Bug reporter").Tools[0].Load();
        game.Show.Step();

        RobotRooTest.Play("ZoraZovezOdu", RobotRooDevUtilities.Stages);
        game.Show.PlayUntil(() => Clock.Scale > 1);
        Assert.Contains(Find.All<TextRenderer>(), text => text.Text == "Stage 30");
        Log.Error("The robot has hiccups.");
        game.Show.Step(2);
        Assert.Null(Find.Named("Send"));

        game.Show.PlayUntil(() => Find.First<RobotRooTest>() == null, atMost: 600);
        Assert.Equal((31, 1), (Settings.GetInt("Corvanta.RobotRoo.Base.AutomatorLevel"), Clock.Scale));
        Log.Error("It has them again.");
        game.Show.Step(2);
        Assert.NotNull(Find.Named("Send"));
        Assert.Equal(2, game.Show.Take(Severity.Error).Count);
    }
}
