using Corvanta.ProgressionSystem;
using Corvanta.ProgressionSystem.Impl;

namespace Corvanta.Attic.Tests;

public sealed class StoryPointsTests : ClassicTest, IZoreCollectionEventView
{
    int shown;
    Action? end;

    [Fact]
    public void The_first_points_of_all_do_not_break_off_a_scene_that_tells_a_story()
    {
        LoadChild();
        Progression.SetStarted();
        Game.Show.Write("Island", () => { });
        Game.Open("Island");
        var island = new StageObject("Island").Add(new ZoreCollectionEventInWorldHandler(this));
        var goesOn = 0;

        ActivityProgressRecorder.RecordFactoidCompletion("Coral");
        island.ShowZoreCollectionOnWorld(() => goesOn++);
        Game.Show.PlayUntil(() => shown == 1);
        Assert.Equal(0, goesOn);
        end!();
        Game.Show.Play(2);

        Assert.Equal((1, "Island"), (goesOn, Scenes.Active.Name));
    }

    void IZoreCollectionEventView.ShowPointCollectionProgress(PointCollectionResponse response, Action ended)
    {
        shown++;
        end = ended;
    }
}
