using Corvanta.Zadarid.Platform.OX;

namespace Corvanta.Attic.Tests;

public sealed class StoryFromPartsTests : ClassicTest
{
    readonly List<string> told = [];

    public StoryFromPartsTests() => LoadChild();

    [Fact]
    public void A_story_from_parts_saves_decides_and_waits_for_another()
    {
        var inner = Tell("inner", Step("x", "", "inner"));
        var outer = Tell(
            "outer",
            new DataSavingState("way", "left") { StateName = "save", NextStateName = "choose" },
            new ConditionOnStringValueStates("way", ("right", "r"), ("left", "l")) { StateName = "choose" },
            Step("r", "", "right"),
            Step("l", "begin", "left"),
            new StartControllersMachineStates(inner)
            {
                StateName = "begin",
                NextStateName = "end",
                LoadNextStateOnControllerComplete = true,
            },
            Step("end", "", "end")
        );

        outer.StartStateMachine();
        Game.Show.PlayUntil(() => !outer.IsMachineRunning, atMost: 1);

        Assert.Equal(["left", "inner", "end"], told);
    }

    [Fact]
    public void A_tap_that_does_not_come_in_time_leads_elsewhere_and_a_step_leaves_no_timer_behind()
    {
        var thing = new StageObject("Thing").Add(new OXInteractable());
        var collider = thing.Object.Add(new BoxCollider());
        var story = Tell(
            "story",
            new ObjectTapInteractionState(collider, thing)
            {
                StateName = "tap",
                NextStateName = "tapped",
                IfNotInteractedThenLoadNextStateAfterDelay = 1,
                IfNotInteractedThenLoadNextStateName = "late",
            },
            Step("late", "tap", "late"),
            Step("tapped", "", "tapped")
        );

        story.StartStateMachine();
        Game.Show.Play(1.5f);
        thing.UpdateState();
        Game.Show.Play(2);

        Assert.Equal(["late", "tapped"], told);
        Assert.False(collider.Enabled);
    }

    static StateFlowController Tell(string name, params FlowState[] states)
    {
        var container = new StageObject(name);
        foreach (var state in states)
            container.Add(state);
        return container.Add(new StateFlowController(container, states[0].StateName));
    }

    ExternalMethodCallState Step(string name, string next, string told) =>
        new(() => this.told.Add(told)) { StateName = name, NextStateName = next };
}
