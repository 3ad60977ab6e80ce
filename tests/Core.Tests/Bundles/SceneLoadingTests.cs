/*
 * Loads and unloads small scenes through the bundle scene manager and through the utility that
 * falls back on a caller's own way. The constructor writes the scenes and opens Hall, which stays
 * open beneath those added to it. Callbacks made by Say write into one shared list, so its order
 * shows the order of events; requests take effect only as the rehearsal is stepped or played.
 */
using Corvanta.AddressablesImplementation;
using Corvanta.Bundles;

namespace Corvanta.Core.Tests;

public sealed class SceneLoadingTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly List<string> heard = [];

    public SceneLoadingTests()
    {
        foreach (var name in new[] { "Hall", "HomeRoom", "Pond" })
            show.Write(name, () => { });
        // This scene is known but fails while it is being built, unlike "Nowhere", which does not
        // exist.
        show.Write("Broken", () => throw new InvalidOperationException("No props."));
        show.Open("Hall");
    }

    public void Dispose() => show.Dispose();

    [Fact]
    public void A_held_scene_opens_when_activated_and_can_come_and_go_again()
    {
        var load = Bundles.SceneManager.LoadSceneAsync(
            "Pond",
            LoadMode.Additive,
            Say("opened"),
            activateOnLoad: false
        )!;
        show.Play(1);
        Assert.True(load.IsReady);
        // A scene that is ready but not activated cannot be unloaded: the call gives null and its
        // callback stays silent.
        Assert.Null(Bundles.SceneManager.UnloadScene("Pond", Say("never")));

        load.Activate();
        show.Step();
        // Closing and reopening are asked for within one step and must be carried out in that
        // order.
        Bundles.SceneManager.UnloadScene("Pond", Say("closed"));
        Bundles.SceneManager.LoadScene("Pond", LoadMode.Additive, Say("opened again"));
        show.Step();
        Bundles.SceneManager.UnloadScene("Pond", Say("closed again"));
        show.Step();

        Assert.Equal(["opened", "closed", "opened again", "closed again"], heard);
        Assert.False(Scenes.IsLoaded("Pond"));
    }

    [Theory]
    [InlineData("Broken", 1)]
    [InlineData("Nowhere", 0)]
    public void A_scene_that_cannot_open_is_reported_to_its_caller(string name, int errors)
    {
        Bundles.SceneManager.LoadScene(name, LoadMode.Additive, Say("opened"), Say("failed"));
        show.Step(2);

        Assert.Equal(["failed"], heard);
        Assert.Equal(errors, show.Take(Severity.Error).Count);
    }

    /// <summary>
    /// HomeRoom is opened and closed without the fallback. For Pond the caller's own way runs first
    /// and "loaded" follows. As that way opens no scene here, Pond does not count as loaded.
    /// </summary>
    [Theory]
    [InlineData("HomeRoom", "loaded")]
    [InlineData("Pond", "own way, loaded, own way out")]
    public void Only_scenes_of_the_preload_label_do_without_the_fallback(string name, string expected)
    {
        var holder = Scenes.HolderOf("Hall");

        holder.Start(
            AddressablesSceneLoadingUtility.TryLoadSceneViaAddressables(
                name,
                OwnWay,
                Say("loaded"),
                Say("failed"),
                LoadMode.Additive
            )
        );
        show.Step(4);
        Assert.Equal(name == "HomeRoom", Scenes.IsLoaded(name));
        holder.Start(
            AddressablesSceneLoadingUtility.TryUnloadSceneViaAddressables(name, Say("own way out"), Say("failed"))
        );
        show.Step(3);

        Assert.Equal(expected, string.Join(", ", heard));
        Assert.False(Scenes.IsLoaded(name));

        Story OwnWay()
        {
            // The frame's pause shows that the utility waits for the fallback to end before it
            // says "loaded".
            yield return Wait.Frame;
            heard.Add("own way");
        }
    }

    [Fact]
    public void The_shortest_and_longest_times_outlast_their_keeper()
    {
        var first = new StageObject("Timing").Add(new BundleAnalytics());
        // The middle value comes first, so both the minimum of 900 ms and the maximum of 1200 ms
        // have to be updated later.
        foreach (var seconds in new[] { 1f, 0.9f, 1.2f })
        {
            BundleAnalytics.OnCurriculumLoadStart!("Pond");
            show.Play(seconds);
            BundleAnalytics.OnCurriculumLoadComplete!("Pond");
        }
        first.Object.Destroy();

        var second = new StageObject("Timing").Add(new BundleAnalytics());
        // A real load is measured too. It takes one step, noted as 17 ms, and is kept under the
        // plain scene name, apart from the curriculum times.
        Bundles.SceneManager.LoadScene("Pond");
        show.Step();

        Assert.Equal(
            [("Pond Curriculum", 900, 1200), ("Pond", 17, 17)],
            second.Analytics.bundleLoadTime.Select(each => (each.scene, (int)each.minTime, (int)each.maxTime))
        );
    }

    /// <summary>
    /// Nothing is noted until the returned action is called.
    /// </summary>
    Action Say(string what) => () => heard.Add(what);
}
