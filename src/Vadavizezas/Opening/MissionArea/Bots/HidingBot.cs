using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.MissionArea;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>The bot that has its turn, with its feet on its object: it sits in a piece of scenery, looks out, comes out.</summary>
public sealed class HidingBot : Component
{
    public const int InTheOpen = 900;

    const float LeafScale = 1.3f;

    // Not every piece is as big as its bot, so it folds itself away on the last stretch.
    const float FoldsBelow = .3f;

    static readonly int[] colours = [0, 1, 5, 3, 4, 2];

    SortingGroup sorting = null!;
    SortingGroup uncovered = null!;
    Hideout? hideout;
    SpriteRenderer leaf = null!;
    float outside;

    public static Template Template { get; } =
        new("Bot", bot => bot.Add(new HidingBot()).Build(), Bots.Front, MeadowPictures.Sheet);

    public OEInteractableObject Touch { get; private set; } = null!;
    public Animator Animator { get; private set; } = null!;
    public BotAnims Anims { get; private set; } = null!;
    public Actor Figure { get; private set; } = null!;

    /// <summary>The tip of its curl, out of which a game's badge flies and into which it goes back.</summary>
    public StageObject Curl { get; private set; } = null!;

    public bool IsInside => hideout != null;

    /// <summary>The scenery in which it sits.</summary>
    public StageObject Piece => hideout!.Tags.Object;

    public int Order
    {
        set => sorting.Order = value;
    }

    /// <summary>Of the bot with this number, counted from 0: none hides in its own colour.</summary>
    public static int ColourOf(int bot) => colours[bot % colours.Length];

    public void Become(int bot) => BotFigure.Paint(Object, ColourOf(bot));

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

    /// <summary>Shows itself and giggles.</summary>
    public Story Peekaboo(int look)
    {
        OEMAAudioDB.AudioEvent.BotHint.Play();
        if (IsInside)
        {
            Shake();
            Slide(1, .3f).Eased(Ease.OutBack);
        }
        yield return Anims.PlayPeek(look);
        if (IsInside)
            yield return Slide(.3f, .25f);
    }

    /// <summary>Stands on the ground behind a leaf, under which its feet can be seen.</summary>
    public void HideBehindLeaf(Vector2 place)
    {
        ComeOut();
        (leaf.Object.IsOn, Object.Position, Object.LocalScale) = (true, new Vector3(place, 0), new(LeafScale));
        Anims.PlayIdle(2);
    }

    /// <summary>Stands before all scenery from now on, free to be moved.</summary>
    public void ComeOut()
    {
        Tweens.Of(Object).Kill();
        hideout?.Vacate();
        hideout = null;
        uncovered.Clip = null;
        Figure.Object.LocalScale = Vector3.One;
        Figure.Object.LocalAngle = 0;
        (Figure.HasShadow, sorting.Order) = (true, InTheOpen);
        if (leaf.Object.IsOn)
            ThrowAwayLeaf();
    }

    protected override void OnEnabled() => ElementInputHandler.OnElementTapped += OnElementTapped;

    protected override void LateUpdate() => StayInside();

    protected override void OnDisabled() => ElementInputHandler.OnElementTapped -= OnElementTapped;

    protected override void OnDestroyed() => hideout?.Vacate();

    void Build()
    {
        sorting = Object.Add(new SortingGroup { Order = InTheOpen });
        Object.Add(new CircleCollider(.9f) { Offset = new(0, .75f) });
        Touch = Object.Add(new OEInteractableObject());
        Animator = BotFigure.Build(new StageObject("Uncovered", Object), BotFigure.Searching);
        (uncovered, Figure) = (Animator.Object.Parent!.Need<SortingGroup>(), Animator.Object.Need<Actor>());
        Anims = new BotAnims(Animator);
        leaf = Object.Put("Leaf", new SpriteRenderer(MeadowPictures.Leaf) { Order = 5 }, new(0, .36f));
        leaf.Object.Add(new OutlineCollider());
        leaf.Object.IsOn = false;
        Curl = new StageObject("Antenna", Figure.Pin("curl")) { LocalPosition = new(.2f, .3f, 0) };
    }

    // Who taps its bush has found it.
    void OnElementTapped(StageObject element)
    {
        if (hideout?.Tags.Object == element)
            Touch.ForceTapByCode();
    }

    void ThrowAwayLeaf()
    {
        leaf.Object.IsOn = false;
        var thrown = new SpriteRenderer(MeadowPictures.Leaf) { Order = InTheOpen + 1 };
        Object.Parent!.Put("Leaf", thrown, leaf.Object.Position.AsVector2()).Object.LocalScale = Object.LocalScale;
        thrown.TurnBy(-500, 1.3f).Eased(Ease.Linear);
        thrown.JumpTo(Object.Position.AsVector2() + new Vector2(3.4f, -3), 4, 1.3f).Then(thrown.Object.Destroy);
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
