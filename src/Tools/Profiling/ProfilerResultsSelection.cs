/*
 * Shows one of the two measurements of a recorded scene as a graph. Cast builds the two lists and
 * the plotter, and a change in either list runs OnOptionSelected, which reads the record through
 * ProfilerUtils and hands the plotter the values. Play runs it once, so that there is a graph
 * before anything is chosen.
 */
using Corvanta.Look.Widgets;
using Corvanta.Tools;

namespace Corvanta.Dovodizudud.Utilities.ProfilerTool;

/// <summary>Draws what the profiler has recorded, scene by scene.</summary>
[Scene(SceneName)]
public sealed class ProfilerResultsSelection : Storyboard
{
    public const string SceneName = "ProfilerResultsScreen";

    readonly Canvas canvas = new();
    readonly ProfilerDataPlotter plotter = new();
    DropDown gameSelectDropDown = null!;
    DropDown statsSelectDropDown = null!;

    protected override IEnumerable<Asset> Needs => [GamePlayerPaper.Sheet, Widget.Kit];

    public void OnOptionSelected()
    {
        // While nothing has been recorded no index fits, and the graph is left as it is.
        if (ProfilerUtils.Scenes.ElementAtOrDefault(gameSelectDropDown.Index) is not { } scene)
            return;
        var record = ProfilerUtils.LoadProfilerData(scene);
        // Place 0 must stay "Frame time" in the list that Cast builds.
        plotter.Plot(statsSelectDropDown.Index == 0 ? record.cpuSpikes : record.drawCallSpikes);
    }

    protected override void Cast()
    {
        Put("Desk", new SpriteRenderer(GamePlayerPaper.Desk), Screen.Spot(0, 0));
        Put("Results", canvas);
        gameSelectDropDown = canvas.PutDropDown("Scene", ProfilerUtils.Scenes, Canvas.Spot(318, 210), 452);
        statsSelectDropDown = canvas.PutDropDown("What", ["Frame time", "Draw calls"], Canvas.Spot(318, 400), 452);
        canvas.Put("Graph", new Panel(1020, 880), plotter, Canvas.Spot(1286, 620));
        gameSelectDropDown.Changed += _ => OnOptionSelected();
        statsSelectDropDown.Changed += _ => OnOptionSelected();
        Object.Add(Cue.End());
    }

    protected override Story Play()
    {
        OnOptionSelected();
        yield break;
    }
}
