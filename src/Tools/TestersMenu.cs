using Corvanta.Look.Widgets;

namespace Corvanta.Tools;

/// <summary>The testers' way into several games: a slider for what they may choose, and below it a button for each.</summary>
/// <param name="asks">What the slider is for.</param>
/// <param name="unit">Stands behind its number.</param>
public abstract class TestersMenu(
    string asks,
    int least,
    int most,
    string unit,
    params (string Name, string Scene)[] games
) : Storyboard
{
    const int MostInAColumn = 5;

    Slider slider = null!;

    protected override IEnumerable<Asset> Needs => [Widget.Kit];

    protected abstract void Open(string scene, int chosen);

    protected override void Cast()
    {
        var canvas = Put("Menu", new Canvas());
        slider = canvas.PutSlider(
            asks,
            Canvas.Spot(960, 220),
            width: 1200,
            least: least,
            most: most,
            step: 1,
            words: now => $"{now}{unit}"
        );
        var columns = games.Length > MostInAColumn ? 2 : 1;
        foreach (var (i, (name, scene)) in games.Index())
        {
            var place = Canvas.Spot(960 + 800 * (i % columns - (columns - 1) / 2f), 440 + 150 * (i / columns));
            canvas
                .PutTextButton(name, place, Colour.Teal, width: 720)
                .Clicked.Add(() => Open(scene, (int)slider.Value));
        }
        Object.Add(Cue.End());
    }
}
