/*
 * Shows Robin in a beam of light above the rest of the screen. Put builds the whole tree and
 * leaves it switched off, Unfold switches it on, and FoldUp or ShrinkInto closes it. Both closings
 * end in PutAway, which restores the starting pose so that it can be unfolded again. The tweens
 * are unscaled, so they run while game time stands still.
 */
using Corvanta.Dovodizudud.PellixRobin.Button;
using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.Look.Paper;
using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud;

/// <summary>Robin in a fan of light on tracing paper, over all else. He moves while the game stands still.</summary>
public sealed class Hologram : Component
{
    public const float ShrinkingSeconds = 0.7f;

    /// <summary>
    /// The canvas measures in pixels, so sizes in units are multiplied up, as for the fan and the
    /// lens.
    /// </summary>
    const float RobinsSize = 1.55f * Screen.PixelsPerUnit;

    static readonly Vector2 lens = Canvas.Spot(960, 1100);
    static readonly Vector2 below = Canvas.Spot(960, 1340);
    static readonly Rgba dusk = Colour.Ink;
    /// <summary>
    /// A sliver without height, from which the light grows first upwards and then sideways.
    /// </summary>
    static readonly Vector3 folded = new(0.02f, 0, 1);

    /// <summary>
    /// Build fills these three and Reach, so a hologram has to be made through Put.
    /// </summary>
    Image shade = null!;
    StageObject projector = null!;
    StageObject light = null!;
    Tween? glitch;

    public static Asset[] Needs => [HologramParts.Sheet, Robin.Front];

    public Actor Figure { get; } =
        new(Robin.Front)
        {
            Unscaled = true,
            HasShadow = false,
            Colour = "#D5FFF4",
            IsLit = false,
        };

    /// <summary>What a finger touches of him.</summary>
    public StageObject Reach { get; private set; } = null!;

    public static Hologram Put(StageObject parent)
    {
        // One above the order of the game's buttons, to lie over them.
        var canvas = parent.Put("Hologram", new Canvas { Order = MiniGame.ButtonsOrder + 1 }).Object;
        canvas.IsOn = false;
        var hologram = canvas.Add(new Hologram());
        hologram.Build();
        return hologram;
    }

    public void Unfold()
    {
        Object.IsOn = true;
        shade.FadeTo(0.6f, 0.4f).Unscaled();
        projector.MoveTo(lens, 0.4f, local: true).Eased(Ease.OutBack).Unscaled();
        // The steps overlap: the projector rises from 0 to 0.4 seconds, the light gains height
        // from 0.3 to 0.6 and width from 0.5 to 1.
        light.ScaleYTo(1, 0.3f).After(0.3f).Unscaled();
        light.ScaleXTo(1, 0.5f).After(0.5f).Eased(Ease.OutBack).Unscaled();
    }

    public Beat FoldUp()
    {
        // Brings a running shake to its end first, so that it does not work against the closing.
        glitch?.Complete();
        // Unfolds in reverse: width, height, then projector, 0.25 + 0.15 + 0.3 = 0.7 seconds.
        return light
            .ScaleXTo(0.02f, 0.25f)
            .Eased(Ease.InBack)
            .Then(light.ScaleYTo(0, 0.15f))
            .Then(projector.MoveTo(below, 0.3f, local: true).Eased(Ease.InBack))
            .With(shade.FadeTo(0, 0.3f))
            .Unscaled()
            .Then(PutAway);
    }

    /// <summary>All of it flies into a thing on a canvas, and is gone.</summary>
    public Beat ShrinkInto(IPlaced thing)
    {
        glitch?.Complete();
        // The target is a position on the stage, so this move is not local, unlike those to lens
        // and below.
        return projector
            .MoveTo(thing.Object.Position.AsVector2(), ShrinkingSeconds)
            .Eased(Ease.InBack)
            .With(projector.ScaleTo(0.05f, ShrinkingSeconds).Eased(Ease.InQuad))
            .With(shade.FadeTo(0, ShrinkingSeconds))
            .Unscaled()
            .Then(PutAway);
    }

    /// <summary>He flickers and wavers, as light does when a finger goes through it.</summary>
    public void Glitch()
    {
        // A shake under way is left to finish, so quick touches do not pile up and push the figure
        // out of place.
        if (glitch is not { IsOver: false })
            glitch = Figure
                .Shake(new Vector2(46, 4), 0.5f, vibrato: 30)
                .With(Figure.PunchScale(new Vector2(0.3f, -0.12f), 0.5f, 14))
                .Unscaled();
    }

    void PutAway()
    {
        // ShrinkInto leaves the projector tiny and elsewhere, so place and scale are both put
        // back.
        Object.IsOn = false;
        (projector.LocalPosition, projector.LocalScale) = (new Vector3(below, 0), Vector3.One);
        light.LocalScale = folded;
    }

    void Build()
    {
        shade = Object.Put("Shade", Panel.Whole(), new Image { Colour = dusk with { A = 0 } });
        projector = new StageObject("Projector", Object) { LocalPosition = new Vector3(below, 0) };
        // Hangs under the projector, so the fan, the reach and Robin move and shrink along with
        // it.
        light = new StageObject("Light", projector) { LocalScale = folded };
        light.Put("Fan", new SpriteRenderer(HologramParts.Fan) { IsLit = false }).Sized(Screen.PixelsPerUnit);
        // The image is fully transparent: it is there to be pressed, not seen. Being part of the
        // light, it is as narrow as the light until that unfolds.
        Reach = light
            .Put("Reach", new Panel(620, 900), new Image { Colour = dusk with { A = 0 } }, new Vector2(0, 500))
            .With(new PellixRobinHologramInputHandler())
            .Object;
        // Within his reach: whoever looks for what it is to tap sees him there.
        Reach.Put("Robin", Figure.SpeaksAs("Robin"), new Vector2(0, -310)).Sized(RobinsSize);
        projector.Put("Lens", new SpriteRenderer(HologramParts.Projector)).Sized(Screen.PixelsPerUnit);
    }
}
