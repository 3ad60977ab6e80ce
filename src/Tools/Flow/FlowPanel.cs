/*
 * Builds the "Flow" debug tool for the mission area. Build makes the paper with its controls, a
 * sign that is shown while a game is being left, the automator that plays, and this component,
 * which hides the paper during play. The paper's HardcodedFlowDebugHelper holds the sliders and
 * the start button, and the automator looks it up and binds itself to them.
 */
using Corvanta.Dovodizudud;
using Corvanta.Look.Widgets;
using Corvanta.MissionArea;
using Mirolune.DebugToolkit.Runtime.Data;
using Mirolune.DebugToolkit.Runtime.Impl;

namespace Corvanta.Tools;

/// <summary>
/// The testers' panel in the mission area: to begin the lessons anew, and to let the game play by itself. It steps aside
/// while that is going on; switching the tool off ends it.
/// </summary>
sealed class FlowPanel(HardcodedFlowLiveAutomator automator, StageObject paper) : Component
{
    const float Width = 1160;
    const float Height = 620;

    /// <summary>
    /// One rank above the cover's layer, so that the panel is drawn over the cover.
    /// </summary>
    static readonly SortingLayer overTheCurtain = new("Flow", Cover.Layer.Rank + 1);
    static readonly Template template = new("Flow", Build, Widget.Kit);

    [BuiltIn("Flow")]
    public static DebugToolSettings Group =>
        new(
            [new TemplateDebugTool("Flow", template)],
            new(matchAny: true, new StringDebugContextData(MissionAreaManager.SceneName))
        );

    /// <summary>
    /// This component sits on the tool's root and not on the paper, so it goes on running while the
    /// paper is off and can bring it back when play ends.
    /// </summary>
    protected override void Update() =>
        paper.IsOn = !automator.IsPlaying && Scenes.Active.Name == MissionAreaManager.SceneName;

    static void Build(StageObject made)
    {
        made.Add(new Canvas { SortingLayer = overTheCurtain });
        var place = new Panel(Width, Height) { Anchor = Anchor.Bottom };
        var paper = made.Put("Panel", place, new Image { Colour = Colour.Cream }).Object;
        PutHelper(paper);
        var sign = made.Put("Leaving", new Panel(900, 200), new Image { Colour = Colour.Cream });
        // The sign and its label come first because the automator is constructed with them; it
        // switches the sign on and off as its Canvas.
        var automator = made.Add(new HardcodedFlowLiveAutomator(sign.Object, sign.PutLabel("", size: 120)));
        made.Add(new FlowPanel(automator, paper));
        sign.Object.IsOn = false;
    }

    static void PutHelper(StageObject paper)
    {
        const float left = -290;
        const float right = 290;
        var row = paper.PutField("Lesson", new(left, 150), 500, "0").Input;
        // Only the digits 0 to 9 are let in, so neither a sign nor a decimal point can be typed.
        row.Accepts = char.IsAsciiDigit;
        var isForced = paper.PutSwitch("Begin there", new(left, 10), 500);
        var helper = paper.Add(
            new HardcodedFlowDebugHelper(row, isForced)
            {
                CompleteGameSlider = paper.PutSlider("Games won", new(right, 150), 500),
                CompleteGameText = paper.PutLabel("", new(right + 200, 226)),
                SkipGamesSlider = paper.PutSlider("Offers refused", new(right, -20), 500),
                SkipGamesText = paper.PutLabel("", new(right + 200, 56)),
                AutomateFlowButton = paper.PutTextButton("Play by itself", new(right, -200), width: 500),
            }
        );
        paper.PutTextButton("Reset", new(left - 130, -200), Colour.Plum, width: 240).Clicked.Add(helper.ResetFlow);
        paper
            .PutTextButton("Games", new(left + 130, -200), Colour.Plum, width: 240)
            .Clicked.Add(HardcodedFlowDebugHelper.GoToQAScreen);
    }
}
