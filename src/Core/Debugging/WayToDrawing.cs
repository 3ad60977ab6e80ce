using Corvanta.Look;
using Corvanta.Look.Paper;

namespace Corvanta.Core;

/// <summary>
/// For developers: W names the drawing under the pointer with its file and line, at the foot of the screen and in the
/// log.
/// </summary>
public sealed class WayToDrawing(Image note, TextRenderer text) : Component
{
    const float SecondsShown = 8;

    float secondsLeft;

    public static Template Template { get; } =
        new(
            "Way to a drawing",
            made =>
            {
                made.Add(new Canvas { Order = 20_000 });
                var note = made.Put(
                    "Note",
                    new Panel(1900, 56) { Anchor = Anchor.Bottom },
                    new Image { Colour = Colour.Cream, Catches = false }
                );
                made.Add(new WayToDrawing(note, note.Put("Text", Panel.Whole(), new TextRenderer("", 30))));
            }
        );

    /// <summary>Wakes the developers' keys and answers this one from now on.</summary>
    public static void Offer()
    {
        DevKeys.Enabled = true;
        Template.Copy().Survive();
    }

    protected override void OnCreated() => note.Object.IsOn = false;

    protected override void Update()
    {
        if (DevKeys.WasPressed(Key.W))
            Tell(Capture.SpriteAt(Input.Position));
        secondsLeft -= Clock.Delta;
        note.Object.IsOn = secondsLeft > 0;
    }

    void Tell(Sprite? drawing)
    {
        text.Text = drawing == null ? "No drawing" : Bakery.Shared.WayTo(drawing) ?? $"\"{drawing}\" is on no sheet";
        secondsLeft = SecondsShown;
        Log.Info(text.Text);
    }
}
