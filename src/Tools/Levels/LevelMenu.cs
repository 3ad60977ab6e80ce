using Corvanta.Look.Widgets;
using Corvanta.OriginDataSystem;

namespace Corvanta.Tools;

/// <summary>The testers' way into classic games with levels of their own, at any of them.</summary>
[Scene("LevelMenu"), NeedsClassicChild]
public sealed class LevelMenu : Storyboard
{
    const int Levels = 40;

    static readonly (string Name, string Scene)[] games =
    [
        ("Panda", "GameDivAdo"),
        ("Giraffes", "GameDuzOzo"),
        ("Rubbish island", "DiviDeduruduv"),
    ];

    protected override IEnumerable<Asset> Needs => [Widget.Kit];

    protected override void Cast()
    {
        var canvas = Put("Menu", new Canvas());
        var level = canvas.PutSlider(
            "Level",
            Canvas.Spot(960, 300),
            width: 1200,
            least: 1,
            most: Levels,
            step: 1,
            words: now => $"{now}"
        );
        foreach (var (place, (name, scene)) in games.Index())
            canvas
                .PutTextButton(name, Canvas.Spot(960, 560 + 190 * place), width: 900)
                .Clicked.Add(() => ClassicLevel.Open(scene, (int)level.Value));
        Object.Add(Cue.End());
    }
}
