namespace Corvanta.Games.Town.Shop;

/// <summary>A thing from the shelf, in the child's hand, in the cart, or on the belt. It says its name when it is touched.</summary>
sealed partial class Good(Ware ware) : InteractableObject
{
    /// <summary>Its picture is drawn smaller than it stands here.</summary>
    public const float Size = 1.35f;

    static readonly Rgba pale = "#A79FB0";

    readonly SortingGroup order = new() { Order = ShopScenery.OnShelf };
    int orderAtRest = ShopScenery.OnShelf;

    // Its place on the shelf is taken already.
    bool isSpare;

    public Ware Ware => ware;

    public bool IsInCart
    {
        get;
        set => (field, isSpare) = (value, false);
    }

    /// <summary>Before or behind what it stands.</summary>
    public int Order
    {
        get => orderAtRest;
        set => orderAtRest = order.Order = value;
    }

    /// <summary>It was let go: true if it stays where that was.</summary>
    public Func<Good, bool>? Dropped { get; set; }

    public Action<Good>? Touched { get; set; }

    /// <summary>It is carried off its shelf, where somebody has to fill the gap.</summary>
    public Action? Taken { get; set; }

    /// <summary>It is lifted, and later let go: where it may go lights up.</summary>
    public Action<bool>? Carried { get; set; }

    /// <summary>It was touched, and not carried: true if it leaves.</summary>
    public Func<Good, bool>? Tapped { get; set; }

    /// <summary>Where it stands from now on, and before or behind what.</summary>
    public Beat Settle(Vector2 place, int newOrder, float seconds = 0.35f)
    {
        orderAtRest = newOrder;
        OriginalPosition = new Vector3(place, 0);
        return Object.JumpTo(place, 0.8f, seconds).Then(() => order.Order = orderAtRest);
    }

    /// <summary>Out of the cart, and in front of all that is in the dark.</summary>
    public Beat Rise(float height)
    {
        order.Order = ShopScenery.InHand;
        return this.MoveBy(new Vector2(0, height), 0.5f).Eased(Ease.OutBack);
    }

    /// <summary>Its shelf has moved.</summary>
    public void FeelAtHome() => OriginalPosition = Object.Position;

    /// <summary>Another one takes its place there.</summary>
    public void LeaveShelf()
    {
        Taken?.Invoke();
        isSpare |= Taken != null;
        Taken = null;
    }

    /// <summary>Nobody needs it, and it keeps out of the way.</summary>
    public void StepBack() => (Draggable, DropTarget, order.Colour) = (false, null, pale);

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(order);
        Object.Add(new BoxCollider { Size = new(1.1f, 1.1f), Offset = new(0, 0.5f) });
        PutGlow();
        var picture = Object.Put("Picture", new SpriteRenderer(GoodsPaper.PictureOf(ware.Kind)));
        // A bumpy one has grown as it liked.
        if (ware.Tag == "ugly")
            (picture.Object.LocalAngle, picture.Object.LocalScale) = (11, new Vector3(1.16f, 0.82f, 1));
        else if (ware.Tag == "big")
            picture.Sized(1.3f);
        if (GoodsPaper.BadgeOf(ware.Tag) is { } badge)
            Object.Put("Badge", new SpriteRenderer(badge), new(0.38f, 0.25f)).Sized(0.8f);
    }

    protected override void OnStartPointerDown()
    {
        order.Order = ShopScenery.InHand;
        StopGlowing();
        ShopSounds.PickUp.Play();
        Touched?.Invoke(this);
        if (!Draggable)
            this.PunchScale(0.12f, 0.5f, vibrato: 4).Then(() => order.Order = orderAtRest);
    }

    protected override void OnDragStarted() => Carried?.Invoke(true);

    // While the paper hand shows one, the child can still reach for it.
    protected override void OnPickedUp() => LeaveShelf();

    protected override void OnHoldInterrupted() => Carried?.Invoke(false);

    protected override void OnDragComplete()
    {
        Carried?.Invoke(false);
        if (Dropped?.Invoke(this) != true)
            base.OnDragComplete();
    }

    protected override void OnDragPointerUpComplete()
    {
        if (Tapped?.Invoke(this) != true)
            base.OnDragPointerUpComplete();
    }

    protected override void OnReturnedToOriginalPosition()
    {
        order.Order = orderAtRest;
        if (isSpare)
            Object.Destroy();
    }
}
