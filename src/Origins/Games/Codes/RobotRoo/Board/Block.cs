namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>
/// A block of code. Touched, it does what it stands for; carried to a place, it stays there. What is taken from the board
/// is replaced, so that a code can hold the same block twice.
/// </summary>
/// <param name="home">Where it lies ready.</param>
abstract class Block(int number, StageObject home) : InteractableObject, IChoice
{
    const float Size = 1.45f;
    const float FlyingSeconds = 0.4f;
    const float PopUpSeconds = 0.3f;
    const float LiftedBy = 0.12f;

    readonly SortingGroup paper = new() { Order = CodeRow.Ready };
    readonly BoxCollider reach = new();
    readonly Glow glow = new(order: 0);
    Place? wasWrongIn;

    public int Number => number;

    public StageObject Home => home;

    public Item Means { get; } = new($"{number}", null, null, null);

    /// <summary>None while it lies ready, or is in the child's hand.</summary>
    public Place? Place
    {
        get;
        set
        {
            field = value;
            reach.Size = new(Size, value == null ? HeightAtHome : Size);
            ShowState();
        }
    }

    /// <summary>What it lies on there may be part of it to a child's finger.</summary>
    protected virtual float HeightAtHome => Size;

    /// <summary>The performance has shown that it belongs where it is, and there it stays.</summary>
    public bool IsRight
    {
        get;
        set
        {
            (field, Draggable) = (value, !value);
            ShowState();
        }
    }

    /// <summary>It has been tried in this very place.</summary>
    public bool IsWrong => Place != null && Place == wasWrongIn;

    /// <summary>The performance has shown one or the other, and that is not asked again.</summary>
    public bool IsJudged => IsRight || IsWrong;

    /// <summary>The child has tapped it, and now a place.</summary>
    public bool IsChosen
    {
        set
        {
            glow.IsLit = value;
            glow.Object.Parent!.MoveYTo(value ? LiftedBy : 0, 0.15f, local: true);
        }
    }

    /// <summary>Somebody has touched it, or let it go.</summary>
    public CodeRow Row { get; set; } = null!;

    // The board may have moved on meanwhile.
    protected override bool IsFromHome => IsPickedUp ? Row.HasTakenReadyOne : Place == null;

    /// <summary>What it stands for can be seen on it.</summary>
    public abstract void Act();

    public void Reject()
    {
        wasWrongIn = Place;
        ShowState();
    }

    /// <summary>As if it had always been there.</summary>
    public void LieIn(Place place)
    {
        Tweens.Of(Object).Kill();
        (Place, Object.Position) = (place, place.Object.Position);
        Settle();
    }

    /// <summary>In an arc, in place of what lies there.</summary>
    public void FlyTo(Place place)
    {
        (Place, paper.Order) = (place, CodeRow.Held);
        this.JumpTo(place.Object.Position.AsVector2(), 1.2f, FlyingSeconds).Named(this).Then(Settle);
    }

    /// <summary>Back to where it came from, in an arc.</summary>
    public void FlyHome()
    {
        (Place, IsRight) = (null, false);
        paper.Order = CodeRow.Held;
        this.JumpTo(Row.RestOf(this), 1.2f, FlyingSeconds).Named(this).Then(Settle);
    }

    protected sealed override void OnCreated()
    {
        base.OnCreated();
        MoveSpeed = 0.15f;
        Object.Add(paper);
        reach.Size = new(Size, HeightAtHome);
        Object.Add(reach);
        // Only the picture grows: a quick finger finds the block from the first frame on.
        var picture = new StageObject("Picture", Object) { LocalScale = new Vector3(0.01f) };
        picture.Put("Light", glow);
        PutPicture(picture);
        picture.ScaleTo(1, PopUpSeconds).Eased(Ease.OutBack);
    }

    protected abstract void PutPicture(StageObject on);

    /// <summary>Whether it is <see cref="IsRight"/> or <see cref="IsWrong"/> can be seen.</summary>
    protected abstract void ShowState();

    protected override void OnStartPointerDown()
    {
        if (IsShown)
            Act();
        else
            Row.Touch(this);
    }

    protected override void OnDragStarted() => paper.Order = CodeRow.Held;

    protected override void OnPickedUp() => Row.PickUp(this);

    protected override void OnDragComplete()
    {
        Row.PutDown(this);
        base.OnDragComplete();
    }

    protected override Vector3 GetReturnPosition() => Place?.Object.Position ?? Row.RestOf(this);

    protected override void OnHoldInterrupted()
    {
        if (IsPickedUp)
            Row.Light(false);
    }

    protected override void OnReturnedToOriginalPosition() => Settle();

    void Settle()
    {
        paper.Order = Place == null ? CodeRow.Ready : CodeRow.InPlace;
        Row.Settle(this);
    }
}
