/*
 * Offers operations without parameters that a card's animation can call: one changes the text, and
 * the others each play an effect through one shared source. OnCreated adds that source to the
 * object and sets the order of the canvas.
 */
namespace Corvanta.Games.Town.WordPop;

/// <summary>What a card over the sign-up does, and is heard with, as its movements call for it.</summary>
public sealed class RevoVerPopupHandlerInOnboarding(Canvas canvasLoginScreen, TextRenderer firstVedudText) : Component
{
    static readonly SoundClip slideIn = SoundClip.At("Effects/paper-slide-in.ogg");
    static readonly SoundClip slideOut = SoundClip.At("Effects/paper-slide-out.ogg");
    static readonly SoundClip tap = SoundClip.At("Effects/tap.ogg");

    /// <summary>
    /// One source is enough, as each effect is laid over it with Overlay and not started with Play.
    /// </summary>
    readonly SoundSource sounds = new() { Group = Mixer.Effects };

    [Operation]
    public void ChangeText() => firstVedudText.Text = "RIGHT NOW...";

    [Operation]
    public void TransitionToScreenFromOut() => sounds.Overlay(slideIn);

    [Operation]
    public void TransitionOutFromScreen() => sounds.Overlay(slideOut);

    [Operation]
    public void PopElement() => sounds.Overlay(tap);

    protected override void OnCreated()
    {
        Object.Add(sounds);
        canvasLoginScreen.Order = 1;
    }
}
