namespace Corvanta.Games.Town.Shop;

/// <summary>It grows out of the counter with every beep, then says what is to be paid, and in the end is stamped.</summary>
sealed class Bill : Component
{
    const float Height = 1.55f;

    readonly TextRenderer sum = ShopScenery.NewAmount(0.6f, width: 0.85f, ShopScenery.BehindCounter + 2);

    /// <param name="share">Of all that has to be scanned.</param>
    public void Grow(float share) => this.MoveYTo(TillPaper.BillPlace.Y - Height * (1 - share), 0.3f);

    public void Say(string amount)
    {
        ShopSounds.BillSlides.Play();
        sum.Text = amount;
        this.PunchScale(0.18f, 0.6f, vibrato: 3);
    }

    public Beat Stamp()
    {
        ShopSounds.Paid.Play();
        var stamp = Object
            .Put(
                "Stamp",
                new SpriteRenderer(TillPaper.Stamp) { Order = ShopScenery.BehindCounter + 3 },
                new(0.08f, 0.55f)
            )
            .Sized(2.4f);
        return stamp.ScaleTo(1, 0.22f).Eased(Ease.InCubic).Then(() => this.PunchTurn(7, 0.5f, vibrato: 5));
    }

    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(TillPaper.Slip) { Order = ShopScenery.BehindCounter + 1 });
        Object.Put("Sum", sum, new(0, 1.1f));
        Object.Position -= new Vector3(0, Height, 0);
    }
}
