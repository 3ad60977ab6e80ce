/*
 * Lets a tester pick a stage and a game, and start it. Cast builds the slider, the switch and a
 * button for each game; a click reads both controls at that moment. With the switch on,
 * RobotRooTest plays from the chosen stage up to Stages, otherwise ClassicLevel sets the saved
 * grade and loads the game once.
 */
using Corvanta.Look.Widgets;
using Corvanta.OriginDataSystem;
using Corvanta.Tools;

namespace Corvanta.RobotRoo;

/// <summary>
/// The testers' way into the coding games and those with written numbers, at any stage, and into a run through all stages
/// of one.
/// </summary>
[Scene("RobotRooDevUtilities"), NeedsClassicChild]
public sealed class RobotRooDevUtilities : Storyboard
{
    /// <summary>After the last one, the tables begin to repeat themselves.</summary>
    internal const int Stages = 30;

    /// <summary>
    /// Each name serves as the button's caption, as the key of the game's saved data and as the
    /// scene to load, so it must match exactly.
    /// </summary>
    static readonly string[] games =
    [
        "ZoraZovezOdu",
        "ZoraZovezOdu_Tribal",
        "ZoraZovezOdu_Mayan",
        "GameVideZideOriginal",
        "GameEgyptianPyramids",
    ];

    static readonly Sheet sheet = new("codes-desk");
    /// <summary>
    /// Static fields are set in the order they are written, so the sheet has to stand above this
    /// line.
    /// </summary>
    static readonly Sprite paper = sheet.Add("paper", DrawPaper, area: Sheet.WholeScreen);

    protected override IEnumerable<Asset> Needs => [sheet, Widget.Kit];

    protected override void Cast()
    {
        Put("Paper", new SpriteRenderer(paper), Screen.Spot(0, 0));
        var canvas = Put("Desk", new Canvas());
        var stage = canvas.PutSlider(
            "Stage",
            Canvas.Spot(960, 220),
            width: 1200,
            least: 1,
            most: Stages,
            step: 1,
            words: now => $"{now}"
        );
        var isRun = canvas.PutSwitch("All stages from here on, by itself", Canvas.Spot(960, 400), width: 1200);
        foreach (var (place, game) in games.Index())
            canvas.PutTextButton(game, Canvas.Spot(960, 540 + 140 * place), width: 900).Clicked.Add(() => Start(game));
        Object.Add(Cue.End());

        void Start(string game)
        {
            if (isRun.IsOn)
                RobotRooTest.Play(game, (int)stage.Value);
            else
                ClassicLevel.Open(game, (int)stage.Value);
        }
    }

    /// <summary>
    /// The sheet reaches 20 beyond the screen on each side, which keeps its edges out of sight.
    /// </summary>
    static void DrawPaper(SkiaSharp.SKCanvas c) =>
        c.Cut(
            Craft.Box(-20, -20, Screen.Width + 40, Screen.Height + 40, 0),
            Colour.Egg,
            0,
            Craft.Dots(Colour.Teal, 4, 60, .3f)
        );
}
