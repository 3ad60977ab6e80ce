namespace Corvanta.Games.Town.Shop;

/// <summary>A note or a coin. Notes sail down, and coins ring on their edges before they lie.</summary>
sealed class Cash(int value, Currency currency) : InteractableObject
{
    readonly SpriteRenderer paper = new(currency[value]) { Order = ShopScenery.OnPaper };

    public int Value => value;

    public bool IsCoin => currency.IsCoin(value);

    /// <summary>Coins are small, and fingers are not.</summary>
    public float Size => IsCoin ? 1.05f : 0.78f;

    public bool IsOnTray { get; set; }

    public Func<Cash, bool>? Dropped { get; set; }

    /// <summary>It is lifted, and later let go: where it may go lights up.</summary>
    public Action<bool>? Carried { get; set; }

    public Beat Settle(Vector2 place, float seconds = 0.3f)
    {
        OriginalPosition = new Vector3(place, 0);
        if (!IsCoin)
            this.PunchTurn(9, seconds + 0.3f, vibrato: 3);
        return Object.JumpTo(place, IsCoin ? 0.7f : 0.4f, seconds).Then(Lie);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(paper);
    }

    protected override void OnStartPointerDown()
    {
        paper.Order = ShopScenery.InHand;
        ShopSounds.PickUp.Play();
    }

    protected override void OnDragStarted() => Carried?.Invoke(true);

    protected override void OnHoldInterrupted() => Carried?.Invoke(false);

    protected override void OnDragComplete()
    {
        Carried?.Invoke(false);
        if (Dropped?.Invoke(this) != true)
            base.OnDragComplete();
    }

    protected override void OnReturnedToOriginalPosition() => paper.Order = ShopScenery.OnPaper;

    void Lie()
    {
        paper.Order = ShopScenery.OnPaper;
        if (!IsCoin)
            return;
        this.PunchScale(new Vector2(0.04f, -0.3f), 0.5f, vibrato: 8);
        this.PunchTurn(12, 0.5f, vibrato: 6);
    }
}
