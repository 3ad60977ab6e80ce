/*
 * Builds a tool panel that the debug toolkit offers in the mission area's scene. Group registers
 * the template, and Build lays out the fields, sliders and buttons on a sheet of paper. The work
 * itself is done by a HardcodedFlowDebugHelper, which gets the controls from Build and reacts to
 * them.
 */
using Corvanta.Look.Widgets;
using Corvanta.MissionArea;

namespace Corvanta.Dovodizudud.Utilities.Debugging;

/// <summary>Beside the search: where the child's lessons go on, and how often an automatic run completes or skips a game.</summary>
static class FlowPanel
{
    const float Width = 560;

    static readonly Template template = new("Flow", Build, Widget.Kit);

    [BuiltIn("Search")]
    public static DebugToolSettings Group =>
        new(
            [new TemplateDebugTool("Flow", template)],
            new(matchAny: true, new StringDebugContextData(MissionAreaManager.SceneName))
        );

    static void Build(StageObject made)
    {
        made.Add(new Canvas { Order = 20_000 });
        var paper = made.Put("Paper", new Panel(Width + 100, 1020), Canvas.Spot(360, 660)).Object;
        paper.Add(new Image { Colour = Colour.Cream });
        var index = paper.PutField("Row of the flow", new(0, 380), Width).Input;
        var force = paper.PutSwitch("Start there", new(0, 260), Width);
        var (complete, completed) = Rate("Completed", 80);
        var (skip, skipped) = Rate("Skipped", -100);
        // The helper takes the controls made above, so it comes after them, and before the button
        // that needs its ResetFlow.
        var panel = made.Add(
            new HardcodedFlowDebugHelper(index, force)
            {
                CompleteGameSlider = complete,
                CompleteGameText = completed,
                SkipGamesSlider = skip,
                SkipGamesText = skipped,
                AutomateFlowButton = paper.PutTextButton("Automate", new(-130, -400), Colour.Plum),
            }
        );
        // It waits for an automator.
        panel.AutomateFlowButton.Interactable = false;
        paper.PutTextButton("Start again", new(0, -250)).Clicked.Add(panel.ResetFlow);
        paper.PutTextButton("Games", new(150, -400), Colour.Teal).Clicked.Add(HardcodedFlowDebugHelper.GoToQAScreen);

        (Slider, TextRenderer) Rate(string label, float y)
        {
            // Each call makes one slider with its percentage. The text starts empty and sits at x
            // 230, 78 from the slider's own y: 158 for Completed and -22 for Skipped.
            var slider = paper.PutSlider(label, new(0, y), Width);
            var percentage = new TextRenderer("", 46) { Colour = Colour.Ink };
            return (slider, paper.Put($"{label} rate", percentage, new(Width / 2 - 50, y + 78)));
        }
    }
}
