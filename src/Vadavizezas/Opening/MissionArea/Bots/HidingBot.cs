using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.MissionArea;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>The bot that has its turn, with its feet on its object: it sits in a piece of scenery, looks out, comes out.</summary>
public sealed class HidingBot : Component
{
    public const int InTheOpen = 900;

    // Not every piece is as big as its bot, so it folds itself away on the last stretch.
    const float FoldsBelow = .3f;

    SortingGroup sorting = null!;
    SortingGroup uncovered = null!;
    Hideout? hideout;
    float outside;

    public static Template Template { get; } = new("Bot", bot => bot.Add(new HidingBot()).Build(), Bots.Front);

    public OEInteractableObject Touch { get; private set; } = null!;
    public Animator Animator { get; private set; } = null!;
    public BotAnims Anims { get; private set; } = null!;
    public Actor Figure { get; private set; } = null!;

    /// <summary>The tip of its curl, out of which a game's badge flies and into which it goes back.</summary>
    public StageObject Curl { get; private set; } = null!;

    public bool IsInside => hideout != null;

    /// <summary>The scenery in which it sits.</summary>
    public StageObject? Cover => hideout?.Tags.Object;

    public int Order
    {
        set => sorting.Order = value;
    }

    /// <summary>In the colour of the bot with this number, counted from 0.</summary>
    public void Become(int bot) => BotFigure.Paint(Object, bot);

    /// <summary>Covered down to its curl.</summary>
    public void HideIn(TagData piece)
    {
        hideout?.Vacate();
        (hideout, outside, Figure.HasShadow) = (new Hideout(piece), 0, false);
        sorting.Order = hideout.Order;
        Anims.PlayIdle(1);
        StayInside();
    }

    /// <summary>From 0, when nothing of it shows, to 1, when it looks out.</summary>
    public Tween Slide(float to, float seconds) =>
        Tween.Of(Object, () => outside, value => outside = value, to, seconds);

    public Tween Shake(bool twice = false) => hideout!.Shake(twice);

    /// <summary>Stands before all scenery from now on, free to be moved.</summary>
    public void ComeOut()
    {
        Tweens.Of(Object).Kill();
        hideout?.Vacate();
        (hideout, uncovered.Clip, Figure.Object.LocalScale, Figure.Object.LocalAngle) = (null, null, Vector3.One, 0);
        (Figure.HasShadow, sorting.Order) = (true, InTheOpen);
    }

    protected override void LateUpdate() => StayInside();

    protected override void OnDestroyed() => hideout?.Vacate();

    void Build()
    {
        sorting = Object.Add(new SortingGroup { Order = InTheOpen });
        Object.Add(new CircleCollider(.9f) { Offset = new(0, .75f) });
        Touch = Object.Add(new OEInteractableObject());
        Animator = BotFigure.Build(new StageObject("Uncovered", Object), BotFigure.Searching);
        (uncovered, Figure) = (Animator.Object.Parent!.Need<SortingGroup>(), Animator.Object.Need<Actor>());
        Anims = new BotAnims(Animator);
        Curl = new StageObject("Antenna", Figure.Pin("curl")) { LocalPosition = new(.2f, .3f, 0) };
    }

    void StayInside()
    {
        if (hideout == null)
            return;
        hideout.Hold(Object, outside);
        uncovered.Clip = hideout.OpeningFor(Object);
        Figure.Object.LocalAngle = hideout.Lean * outside;
        Figure.Object.LocalScale = new(Ease.OutQuad.At(Math.Clamp(outside / FoldsBelow, 0, 1)));
    }
}
