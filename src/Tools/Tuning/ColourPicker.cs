/*
 * Offers three sliders for red, green and blue and reports each mixture to one listener. OnCreated
 * builds the paper and hides it; Open loads a colour, takes the caller's action in place of the
 * last one, and shows it.
 */
using Corvanta.Look.Widgets;

namespace Corvanta.Dovodizudud;

/// <summary>Mixes a colour from its three lights. One for all rows: it serves whoever has opened it last.</summary>
sealed class ColourPicker : Component
{
    const float Width = 560;

    static readonly string[] names = ["Red", "Green", "Blue"];

    readonly Slider[] lights = new Slider[3];
    Action<Rgba>? changed;
    float opacity;

    public void Open(Rgba colour, Action<Rgba> whenChanged)
    {
        // Cleared while the sliders are set, or the previous listener would receive half-loaded
        // colours.
        changed = null;
        // There is no slider for it, so it is kept here and handed back unchanged with each
        // mixture.
        opacity = colour.A;
        foreach (var (light, now) in lights.Zip([colour.R, colour.G, colour.B]))
            light.Value = now;
        changed = whenChanged;
        Object.IsOn = true;
    }

    protected override void OnCreated()
    {
        var paper = Object.Put("Mixing", new Panel(Width + 60, 620), new Image { Colour = Colour.Cream }).Object;
        foreach (var (index, name) in names.Index())
        {
            lights[index] = paper.PutSlider(name, new(0, 200 - 150 * index), Width, words: now => $"{now:F2}");
            // A change of one light reports the whole colour, read from all three sliders.
            lights[index].Changed += _ =>
                changed?.Invoke(new(lights[0].Value, lights[1].Value, lights[2].Value, opacity));
        }
        paper.PutTextButton("Close", new(0, -240), Colour.Plum).Clicked.Add(() => Object.IsOn = false);
        Object.IsOn = false;
    }
}
