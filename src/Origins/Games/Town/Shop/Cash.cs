namespace Corvanta.Games.Town.Shop;

/// <summary>A note or a coin.</summary>
sealed class Cash(int value, Sprite picture) : InteractableObject
{
    readonly SpriteRenderer paper = new(picture) { Order = ShopScenery.OnPaper };

    public int Value => value;

    public bool IsOnTray { get; set; }

    public bool IsCoin => value < 5 * Amount.One;

    public Func<Cash, bool>? Dropped { get; set; }

    public Beat Settle(Vector2 place, float seconds = 0.3f)
    {
        OriginalPosition = new Vector3(place, 0);
        return Object.JumpTo(place, 0.3f, seconds).Then(() => paper.Order = ShopScenery.OnPaper);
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

    protected override void OnDragComplete()
    {
        if (Dropped?.Invoke(this) != true)
            base.OnDragComplete();
    }

    protected override void OnReturnedToOriginalPosition() => paper.Order = ShopScenery.OnPaper;
}
