/*
 * Darkens its picture at a press, and a tenth of a second later turns it white and runs OnClick.
 * Without any calls a press only sparkles, and a press during the wait is dropped.
 */
namespace Corvanta.Zadarid;

/// <summary>A picture as a button: it darkens for a moment, and then makes its calls.</summary>
public sealed class MrButton : Component, IPressed
{
    const float Seconds = 0.1f;

    static readonly Rgba pressed = new(0.5f, 0.5f, 0.5f);

    Tween? press;

    public CallList OnClick { get; } = [];

    void IPressed.OnPressed(Pointer pointer)
    {
        if (!OnClick.Any())
            pointer.Sparkle();
        else if (press is not { IsOver: false })
            Press();
    }

    protected override void OnFirstFrame() => Object.EnsureCollider()?.IsTrigger = true;

    protected override IEnumerable<string> CheckWiring() => OnClick.Faults();

    void Press()
    {
        var picture = Object.Get<SpriteRenderer>();
        picture?.Colour = pressed;
        // Without a picture there is nothing to show, so the wait is 0. The tween is kept because
        // OnPressed asks it whether a press is still going on.
        press = Tween
            .Rest(this, picture == null ? 0 : Seconds)
            .Then(() =>
            {
                picture?.Colour = Rgba.White;
                OnClick.Run(this);
            });
    }
}
