using Corvanta.Origins.Tests.Children;
using Corvanta.Zadarid.Platform.OX;
using Zadarid.GameData.OpeningExperience;

namespace Corvanta.Origins.Tests.Opening;

public sealed class FirstDayTests : ClassicTest
{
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
}
