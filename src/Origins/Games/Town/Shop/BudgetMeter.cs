namespace Corvanta.Games.Town.Shop;

/// <summary>What is left in the wallet: a bar that gets shorter, coral when there is little, and the amount.</summary>
sealed class BudgetMeter(int budget, Currency currency) : Component
{
    const float Little = 2.4f * Amount.One;

    readonly SpriteRenderer bar = new(ShopScenery.Bar) { Order = ShopScenery.OnPaper };
    readonly TextRenderer left = ShopScenery.NewAmount(0.62f, width: 0.95f, ShopScenery.OnPaper + 1);
    bool hasSettled;

    public void Show(int amount)
    {
        left.Text = currency.Symbol + Amount.Show(amount);
        bar.Sprite = amount > Little ? ShopScenery.Bar : ShopScenery.ShortBar;
        bar.ScaleXTo(Math.Max(0.01f, amount / (float)budget), 0.6f).Then(Settle);
    }

    protected override void OnCreated()
    {
        Object.Put("Bar", bar, new(-1.14f, -0.38f));
        Object.Put("Left", left, new(1.07f, 0.58f));
    }

    // The first time only.
    void Settle()
    {
        if (!hasSettled)
            ShopSounds.BarSettled.Play();
        hasSettled = true;
    }
}
