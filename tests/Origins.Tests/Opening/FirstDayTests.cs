using Corvanta.Origins.Tests.Children;
using Corvanta.Zadarid.Platform.OX;
using Zadarid.GameData.OpeningExperience;

namespace Corvanta.Origins.Tests.Opening;

public sealed class FirstDayTests : ClassicTest
{
    readonly List<string> told = [];

    public FirstDayTests() => LoadChild();

    static List<OXProgressionSavingAttribute> Saved =>
        ModuleRegistry
            .Instance.GetModule<IGameDataService>()
            .GetGameData<OpeningExperienceGameData>()
            .OxProgressionSavingAttributes;

    [Theory]
    [InlineData(null, "Comic1_Update")]
    [InlineData("Comic2_V1", "Comic2_V1")]
    [InlineData("AnotherScene", "Comic1_Update")]
    public void A_child_goes_on_in_its_saved_scene_if_there_is_one(string? saved, string scene)
    {
        var progress = new OpeningExperienceServices();
        if (saved != null)
            progress.Save(OpeningExperienceServices.Checkpoint, saved);
        Game.Show.Write(scene, () => { });

        progress.LaunchOXScene();

        Game.Show.PlayUntil(() => Scenes.Active.Name == scene, atMost: 5);
        Assert.Equal(("GameDaderIravi", false), (Constants.CURRENT_GAME_SCENE, Constants.LAUNCH_WORLD_SCREEN));
    }

    [Fact]
    public void A_visit_to_the_first_island_is_reported_also_when_the_child_leaves_early()
    {
        Game.Open("WorldAustraliaReef_OX");
        Game.Show.Write("Elsewhere", () => { });
        Game.Show.Open("Elsewhere");

        Assert.Equal(
            ["worldscreen_started Australia ", "worldscreen_ended Australia 0"],
            from report in Reported.By(Game)
            where report.Name.StartsWith("worldscreen")
            select $"{report.Name} {report["world"]} {report["duration"]}"
        );
    }

    [Fact]
    public void What_is_saved_again_keeps_its_place_and_is_the_childs_own()
    {
        var progress = new OpeningExperienceServices();
        foreach (var (name, value) in new[] { ("a", "1"), ("b", "2"), ("a", "3") })
            progress.Save(name, value);
        Assert.Equal(["a 3", "b 2"], Saved.Select(entry => $"{entry.Name} {entry.Value}"));

        LoadChild(1);
        Assert.Equal(("", 0), (OpeningExperienceServices.Recall("a"), Saved.Count));
    }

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
