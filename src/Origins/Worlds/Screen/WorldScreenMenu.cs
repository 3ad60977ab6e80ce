/*
 * Keeps the world's buttons on one rail that slides in from above the stage and out again.
 * OnCreated builds the rail and the buttons, so the other methods and the button properties can be
 * used only after it has run. SlideDown chooses which of the two Vodo buttons is seen, CallHome
 * draws attention to that one, and SlideUp hides the rail and lets the next SlideDown play in
 * full. What a click does is not decided here: WorldScreenController adds its handlers in Play.
 */
using Corvanta.Look.Paper;
using Corvanta.Look.Widgets;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.WorldScreens;

/// <summary>Two buttons that come down on threads: Vodo leads home, and Pellix comes when he is called.</summary>
public sealed class WorldScreenMenu : Component
{
    /// <summary>
    /// The larger button needs most of this height: its centre is 140 below the edge and its radius
    /// 84 × 1.4, about 118, so it ends at 258.
    /// </summary>
    const float Aloft = 300;
    const float SlidingSeconds = 0.6f;

    static readonly SoundClip drop = SoundClip.At("Effects/thread-drop.ogg");

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    Panel rail = null!;
    /// <summary>
    /// Made by the first CallHome and kept, so that later calls renew one cue and do not pile up
    /// new ones.
    /// </summary>
    Cue? call;
    bool isDown;

    public static Sheet Sheet { get; } = new("world-menu");

    /// <summary>From the upper edge of the stage, wherever its lower end is.</summary>
    public static Sprite Thread { get; } = Sheet.Add("thread", c => c.Thread(0, -Screen.Height, 0));

    public Button VodoButton { get; private set; } = null!;

    public Button PellixButton { get; private set; } = null!;

    /// <summary>In the first grade, a large Vodo takes the child on to the next world.</summary>
    public Button VodoButtonForGradeOne { get; private set; } = null!;

    static Sprite VodosFace { get; } =
        Sheet.Add(
            "Vodo",
            c =>
            {
                DrawButton(c, Colour.Teal, () => Vodo.Body.Draw(c, 0, 72, .64f, new Pose()));
                // DrawButton has restored the canvas by now. This sign lies about 75 from the
                // middle, and its clip of 62 would cut it off.
                using var _ = c.At(56, 50, .5f);
                c.Button(0, 0, 62, Colour.Marigold, Signs.Home);
            }
        );

    static Sprite PellixFace { get; } =
        Sheet.Add(
            "Pellix",
            c => DrawButton(c, "#F0C988", () => Pellix.Front.Draw(c, -2, 155, .66f, new Pose { Mouth = "open" }))
        );

    public void SlideDown(bool offersNextWorld)
    {
        (VodoButton.Object.IsOn, VodoButtonForGradeOne.Object.IsOn) = (!offersNextWorld, offersNextWorld);
        // The buttons above are switched even if the rail is down already; only the sound and the
        // slide are left out then.
        if (isDown)
            return;
        isDown = true;
        effects.Play(drop);
        rail.SlideTo(Vector2.Zero, SlidingSeconds).Eased(Ease.OutBack);
    }

    /// <summary>The game is won, and Vodo nods to the child: there is more to see elsewhere.</summary>
    public void CallHome()
    {
        var vodo = VodoButton.Object.IsOn ? VodoButton : VodoButtonForGradeOne;
        vodo.Nod();
        (call ??= vodo.Object.Add(Cue.Hint())).Renew();
    }

    public void SlideUp()
    {
        isDown = false;
        rail.SlideTo(new Vector2(0, Aloft), SlidingSeconds).Eased(Ease.InCubic);
    }

    protected override void OnCreated()
    {
        Object.Hold(drop);
        Object.Add(effects);
        var canvas = Object.Add(new Canvas { Order = PlayedGame.ButtonsOrder });
        rail = canvas.Object.Put("Rail", new Panel(), new Vector2(0, Aloft));
        VodoButton = rail.PutPictureButton("Vodo", VodosFace, new(170), Canvas.Spot(112, 112), radius: 84);
        VodoButton.TakesEscape = true;
        VodoButtonForGradeOne = rail.PutPictureButton(
            "Next world",
            VodosFace,
            new(170),
            Canvas.Spot(140, 140),
            radius: 84
        );
        VodoButtonForGradeOne.Object.LocalScale = new Vector3(1.4f, 1.4f, 1);
        PellixButton = rail.PutPictureButton(
            "Pellix",
            PellixFace,
            new(170),
            Canvas.Spot(1808, 112),
            CueRole.Toy,
            radius: 84
        );
    }

    static void DrawButton(SKCanvas c, string colour, Action figure)
    {
        c.Thread(-34, -300, -60);
        c.Thread(34, -300, -60);
        c.Button(0, 0, 74, colour, _ => { }, 10);
        c.Save();
        c.ClipPath(Oval(0, 0, 62));
        figure();
        c.Restore();
    }
}
