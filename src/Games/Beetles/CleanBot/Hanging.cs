namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>Hangs on the line and says its word. Carried to the helper, it is taken out of the child's hand.</summary>
/// <param name="basket">At the helper's feet. What is put there is meant for it, too.</param>
abstract class Hanging(Item word, StageObject helper, StageObject basket) : InteractableObject, IChoice
{
    const float Reach = 2.5f;

    // Who lets go beside the helper, or over the bag at its feet, means it, too.
    const float ReachOfDrop = 3.5f;

    const int InHand = 20;

    /// <summary>From the feet of the helper to the middle of its body.</summary>
    public static readonly Vector2 Belly = new(0, 2);

    /// <summary>From a peg to the middle of what hangs there.</summary>
    protected static readonly Vector2 FromPeg = new(0, -1.35f);

    static readonly Rgba shade = new(0.62f, 0.57f, 0.7f);

    readonly List<(Renderer Paper, Rgba Colour)> papers = [];
    readonly SpriteRenderer glow = new(WashingLine.Glow);

    public event Action<Hanging>? Touched;

    /// <summary>It has come so near to the helper that it counts as handed over.</summary>
    public event Action<Hanging>? Offered;

    public Item Means => word;

    /// <summary>What it does for a child that has erred.</summary>
    public Help Help { get; private set; }

    public Vector2 Home { get; init; }

    /// <summary>The helper has it, and asks for it no more.</summary>
    public bool IsKept { get; private set; }

    /// <summary>It was tried for the word that is asked now, and stays on the line.</summary>
    public bool IsDim { get; private set; }

    public StageObject Handle { get; private set; } = null!;

    public Vector2 Middle => Handle.Position.AsVector2();

    float FromHelper => Vector2.Distance(Middle, helper.Position.AsVector2() + Belly);

    /// <summary>A new word is about to be asked, and it cannot be the answer yet.</summary>
    public void Rest()
    {
        if (Dragged)
        {
            ResetCurrentObject();
            GoHome();
        }
        Dim(true);
        DropTarget = null;
        if (Object.LocalScale.Y < 1)
            Unfold();
    }

    /// <summary>The word has been said.</summary>
    public void Ready()
    {
        Dim(false);
        (DropTarget, OtherPlaces) = (helper, [basket]);
        Cue.Renew();
    }

    public void Show(Help help) => (Help, glow.Object.IsOn) = (help, help == Help.PointOut);

    /// <summary>Says its word.</summary>
    public virtual Beat Say() => word.Audio.PlayCurriculum().AsDelay();

    public Tween Pulse() => this.PunchScale(0.16f, 0.6f, vibrato: 4);

    /// <summary>Drops down on the line.</summary>
    public Tween Unfold()
    {
        Object.LocalScale = new Vector3(1, 0, 1);
        return this.ScaleYTo(1, 0.5f).Eased(Ease.OutBack);
    }

    /// <summary>Off the line, until the next word.</summary>
    public Tween FoldUp() => this.ScaleYTo(0, 0.4f).Eased(Ease.InBack);

    public Tween FlyTo(Vector2 place, float seconds = 0.5f)
    {
        Raise(InHand);
        this.ScaleTo(1, seconds);
        return Object.JumpTo(place, 0.5f, seconds).Eased(Ease.InOutSine);
    }

    public Tween GoHome() => FlyTo(Home).Then(() => Raise(0));

    public void Dim(bool isDim)
    {
        (IsDim, Draggable) = (isDim, !isDim);
        foreach (var (paper, colour) in papers)
            paper.TintTo(isDim ? colour * shade : colour, 0.3f);
    }

    /// <summary>From now on it is only a toy.</summary>
    public virtual void Keep()
    {
        IsKept = true;
        Draggable = false;
        DropTarget = null;
        Role = CueRole.Toy;
    }

    /// <summary>Brings all its papers to the front, in their own order.</summary>
    public void Raise(int order)
    {
        foreach (var (i, (paper, _)) in papers.Index())
            paper.Order = order + i;
    }

    /// <summary>Its papers, back to front.</summary>
    protected abstract IEnumerable<Renderer> Build(StageObject middle);

    protected override void OnCreated()
    {
        base.OnCreated();
        (InteractionScale, MoveSpeed, OriginalPosition) = (1.12f, 0.35f, new Vector3(Home, 0));
        Draggable = false;
        Object.Add(new BoxCollider { Size = new Vector2(2.5f, 2.7f), Offset = FromPeg });
        Handle = new StageObject("Middle", Object) { LocalPosition = new Vector3(FromPeg, 0) };
        Handle.Put("Glow", glow).Object.IsOn = false;
        glow.TurnTo(10, 1.2f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        papers.AddRange(Build(Handle).Prepend(glow).Select(paper => (paper, paper.Colour)));
        Raise(0);
    }

    protected override void OnStartPointerDown()
    {
        if (Draggable)
            Raise(InHand);
        Touched?.Invoke(this);
    }

    protected override void OnDragComplete()
    {
        if (FromHelper < ReachOfDrop && !IsKept)
            Offered?.Invoke(this);
        else
            base.OnDragComplete();
    }

    protected override void OnReturnedToOriginalPosition() => Raise(0);

    protected override void LateUpdate()
    {
        base.LateUpdate();
        if (!Dragged || IsShown || IsKept || FromHelper > Reach)
            return;
        ResetCurrentObject();
        Offered?.Invoke(this);
    }
}
