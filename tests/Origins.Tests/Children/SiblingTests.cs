using Corvanta.ProgressionSystem.Impl;

namespace Corvanta.Origins.Tests.Children;

public sealed class SiblingTests : ClassicTest
{
    [Fact]
    public void Two_children_of_one_sitting_each_have_their_own_place_facts_and_points()
    {
        LoadChild(0);
        Progression.SetStarted();
        DataSystem.AddChildTravel("Australia", "Brazil");
        ActivityProgressRecorder.RecordFactoidCompletion("A frog");
        ActivityProgressRecorder.RecordMinigameCompletion("GameWormy");
        Progression.EventCheck();
        var first = Progress();
        Assert.True(first.Points > 0);

        LoadChild(1);
        Progression.SetStarted();
        Assert.Equal((0, 0), Progress());
        ActivityProgressRecorder.RecordMinigameCompletion("GameBarrio");

        LoadChild(0);
        Assert.Equal(first, Progress());
    }

    static (int Points, int Travels) Progress() => (Progression.CurrentPoints, DataSystem.Travels.Count);
}
