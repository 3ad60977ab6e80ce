namespace Corvanta.Games.Town.Shop;

// What a child is looking for shines until it is touched.
sealed partial class Good
{
    const float SecondsOfGlow = 7;
    const float Large = 1.35f;

    readonly SpriteRenderer glow = new(GoodsPaper.Glow) { Order = -2 };

    /// <summary>It is what the child is looking for.</summary>
    public Beat Call()
    {
        glow.Object.IsOn = true;
        glow.Object.LocalScale = new Vector3(0.01f, 0.01f, 1);
        glow.ScaleTo(0.8f, 0.4f).Eased(Ease.OutBack);
        glow.TurnBy(50, SecondsOfGlow);
        CancelCalls(nameof(StopGlowing));
        CallAfter(nameof(StopGlowing), SecondsOfGlow);
        return this.PunchScale(Large - 1, 0.9f, vibrato: 3);
    }

    void PutGlow() => Object.Put("Glow", glow, new(0, 0.5f)).Object.IsOn = false;

    [Operation]
    void StopGlowing() => glow.Object.IsOn = false;
}
