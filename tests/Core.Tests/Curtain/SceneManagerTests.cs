using Corvanta.Managers.Scene.Impl;

namespace Corvanta.Core.Tests;

public sealed class SceneManagerTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly List<string> opened = [];
    readonly ISceneManager scenes;

    public SceneManagerTests()
    {
        foreach (var name in new[] { "Pond", "Hill", "Wood" })
            show.Write(name, () => new StageObject("Frog").Add(new BoxCollider { Size = new(4, 4) }));
        show.Open("Pond");
        scenes = SceneManager.Template.Copy().Need<ISceneManager>();
        Scenes.Loaded += scene => opened.Add($"{scene} {(FrontCurtain.IsOpen ? "seen" : "hidden")}");
    }

    public void Dispose() => show.Dispose();

    [Theory]
    [InlineData("Hill", "Hill")]
    [InlineData("Wood", "Hill")]
    public void The_scene_last_asked_for_opens_once_behind_the_curtain_which_takes_all_touches(
        string first,
        string second
    )
    {
        scenes.LoadSceneAsyncWithFadeIn(first);
        show.Step(3);
        scenes.LoadSceneAsyncWithFadeIn(second);

        Assert.Equal("Curtain", Picking.Front(Screen.Size / 2)?.Object.Name);
        show.PlayUntil(() => scenes.IsSceneLoaded("Hill"));
        Assert.InRange(show.PlayUntil(() => FrontCurtain.IsOpen), 59, 62);
        Assert.Equal(["Hill hidden"], opened);
        Assert.Equal("Frog", Picking.Front(Screen.Size / 2)?.Object.Name);
    }

    [Fact]
    public void The_curtain_opens_again_on_the_old_scene_if_the_new_one_does_not_exist()
    {
        scenes.LoadSceneAsyncWithFadeIn("Moon");

        show.PlayUntil(() => FrontCurtain.IsOpen);

        Assert.True(scenes.IsSceneLoaded("Pond"));
        Assert.Contains("Moon", Assert.Single(show.Take(Severity.Error)));
    }

    [Fact]
    public void A_second_manager_is_refused_and_its_end_leaves_the_first_registered()
    {
        SceneManager.Template.Copy().DestroyNow();

        Assert.EndsWith("ISceneManager already registered!", Assert.Single(show.Take(Severity.Error)));
        Assert.Same(scenes, ModuleRegistry.Instance.GetModule<ISceneManager>());
    }
}
