/*
 * Checks the profiler's record for each scene and the plot drawn from such values. The first test
 * moves one surviving profiler through several scenes and reads the saved data back; the second
 * gives a plotter two values and checks its threshold and children.
 */
using Corvanta.Dovodizudud.Utilities.ProfilerTool;

namespace Corvanta.Game.Tests;

public sealed class ProfilerTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void Each_scene_gets_a_value_for_every_second_since_it_opened()
    {
        show.Write("Hall", () => { });
        show.Write("Garden", () => { });
        show.Open("Hall");
        // The profiler has to get past this unreadable record and still save the garden's values.
        Files.Save(Path.Combine(Folders.Data, "ProfilerData", "Garden.json"), "{broken").Forget();
        var profiler = new StageObject("Profiler").Add(new ProfilerController());
        // Without this the profiler would go with the hall when the next scene opens.
        profiler.Object.Survive();
        show.Play(5);
        foreach (var (scene, seconds) in new[] { ("Garden", 2.5f), ("Hall", 1.5f) })
        {
            show.Open(scene);
            show.Play(seconds);
        }
        profiler.Object.Destroy();
        show.Step();

        Assert.Equal(["Garden", "Hall"], ProfilerUtils.Scenes);
        // A value falls at 0, 1 and 2 seconds within 2.5, and at 0 and 1 within 1.5. The hall's
        // earlier five seconds do not count, since its second visit replaces them.
        Assert.Equal(
            [3, 2],
            ProfilerUtils.Scenes.Select(scene => ProfilerUtils.LoadProfilerData(scene).cpuSpikes.Count)
        );
        Assert.Single(show.Take(Severity.Warning));
    }

    [Theory]
    [InlineData(60, .5f, 2)]
    [InlineData(20, 1.1f, 1)]
    [InlineData(0, 1.1f, 1)]
    public void A_line_marks_the_frames_that_are_too_long(float highest, float threshold, int markers)
    {
        var plotter = new ProfilerDataPlotter();
        new StageObject("Canvas").Add(new Canvas()).Put("Graph", new Panel(400, 200), plotter);

        plotter.Plot([highest, 0]);
        show.Step();

        Assert.Equal((threshold, markers), (plotter.Threshold, plotter.Object.ChildCount));
    }
}
