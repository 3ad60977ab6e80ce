namespace Corvanta.Games.Castle.BellsGame;

/// <summary>Rolls through the valley with a load of bells.</summary>
sealed class BellCart : Component
{
    // Behind the owls.
    const int Order = 18;
    const float WheelTurns = -1400;

    public Tween Roll(Vector2 to, float seconds)
    {
        foreach (var wheel in Object.Children)
            wheel.TurnBy(WheelTurns, seconds).Eased(Ease.Linear);
        return this.MoveTo(to, seconds).Eased(Ease.Linear);
    }

    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(Castles.Cart) { Order = Order });
        foreach (var side in new[] { -1, 1 })
            Object.Put(
                "Wheel",
                new SpriteRenderer(Castles.Wheel) { Order = Order + 1 },
                new Vector2(side * 0.9f, 0.45f)
            );
    }
}
