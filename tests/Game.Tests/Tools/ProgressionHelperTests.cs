/*
 * Loads the progression tool in the headquarters scene, runs its button once and checks that the
 * child's points have grown.
 */
using Corvanta.AnalyticsSystem.Zadarid;
using Mirolune.DebugToolkit.Runtime.Data;

namespace Corvanta.Game.Tests;

public sealed class ProgressionHelperTests
{
    [Fact]
    public void Each_press_counts_as_a_game_more()
    {
        using var game = new GameRehearsal();
        game.Open("HQ");
        var progress = ModuleRegistry.Instance.GetModule<IClassicProgress>();
        var before = progress.CurrentPoints;
        BuiltIn.Need<DebugToolSettings>("Progression").Tools[0].Load();
        game.Show.Play(1);

        Find.Named("Done")!.Need<Button>().Clicked.Run();
        // The points are read only after this check has dealt with the finished game.
        ProgressionSystem.ProgressionSystem.EventCheck();

        Assert.True(progress.CurrentPoints > before);
    }
}
