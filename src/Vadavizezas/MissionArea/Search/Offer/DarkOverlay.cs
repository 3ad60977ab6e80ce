/*
 * Fades a dark sheet in and out behind the bot that has the stage. While it is shown, a wide
 * collider catches touches, which here make only a sound and a twinkle. The back button is shown
 * and hidden apart from the sheet; LateUpdate keeps it in its corner and raises OnTappedBackButton
 * for a back press while it is on.
 */
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Dovodizudud.BotSystem;

/// <summary>Dims the area behind a found bot, takes the touches for it, and holds the button that refuses an offer.</summary>
public sealed class DarkOverlay(BotConfig config) : Component, IPressed
{
    /// <summary>Before all scenery and the door. Whoever has the stage stands before it.</summary>
    public const float Depth = -5.5f;

    const float UsualSeconds = .45f;

    static readonly Vector2 backOnScreen = new(112, Screen.Height - 116);
    static readonly ParticleKind twinkle = ParticleKind.Stars with { Burst = 4, Size = (.12f, .22f), Speed = (1, 2) };

    DarkBackground dark = null!;
    Collider shield = null!;
    StageObject back = null!;

    /// <summary>
    /// The tint changes at once but the alpha is carried over, so a sheet that is still fading goes
    /// on from where it is.
    /// </summary>
    public void Show(int order, float seconds)
    {
        shield.Enabled = true;
        (dark.Sprite.Order, dark.Sprite.Colour) = (order, config.darkOverlayColor with { A = dark.Sprite.Colour.A });
        // The speed is relative to the usual .45 seconds: .9 gives .5, while 0 is raised to .01
        // and gives 45, almost at once.
        dark.UpdateFadeSpeed(UsualSeconds / Math.Max(seconds, .01f));
        dark.PoolAt(new Vector2(0, -.8f), 6).ShowDarkBackground();
    }

    public void Hide(float seconds)
    {
        shield.Enabled = false;
        dark.UpdateFadeSpeed(UsualSeconds / seconds);
        dark.HideDarkBackground();
    }

    public void ShowBackButton()
    {
        (back.IsOn, back.LocalScale) = (true, new(0, 0, 1));
        back.ScaleTo(1, .3f).Eased(Ease.OutBack);
    }

    public void HideBackButton() => back.ScaleTo(0, .25f).Eased(Ease.InBack).Then(() => back.IsOn = false);

    void IPressed.OnPressed(Pointer pointer)
    {
        SpotTheBotAudioDB.NAME.Tap.Play();
        Particles.Burst(twinkle, pointer.InWorld);
    }

    protected override void OnCreated()
    {
        Object.WorldZ(Depth);
        dark = Object.Put("Dark", new DarkBackground(config.darkOverlaySoOnBotTap, config.darkOverlayFadeTo));
        shield = Object.Add(new BoxCollider(100, 100) { Enabled = false });
        // Beside the overlay, which would hear of a tap on its child.
        back = new StageObject("Back", Object.Parent) { IsOn = false };
        back.Add(new SpriteRenderer(OfferPictures.Back) { Order = config.botPuzzleSoOptionOnTap, IsLit = false });
        back.Add(new CircleCollider(.55f));
        back.Add(new STBInputHandler(STBInputType.ScreenInput));
    }

    protected override void LateUpdate()
    {
        if (!back.IsOn)
            return;
        // Placed anew each frame, since the camera moves and zooms while the button is on.
        back.Position = new(Camera.Main.ToWorld(backOnScreen), Depth - 1);
        if (Input.BackPressed && InputController.InputAvailable)
            STBInputHandler.Events.Raise(nameof(STBInputHandler.OnTappedBackButton));
    }
}
