namespace Corvanta.Games.Magic.Tracing;

/// <summary>It hangs or stands about, is never quite still, and swings when it is touched.</summary>
sealed class Toy(Action? touched = null) : Component, IPressed
{
    readonly Springy spring = new();

    /// <summary>To and fro, as far as it goes.</summary>
    public void Swing() => this.TurnTo(16, 0.9f).Eased(Ease.InOutSine).ThereAndBack().Forever();

    void IPressed.OnPressed(Pointer pointer)
    {
        spring.Nudge(40);
        touched?.Invoke();
    }

    protected override void OnCreated()
    {
        Object.Add(spring);
        Object.LocalAngle = -2;
        this.TurnTo(2, Chance.Range(2, 2.8f)).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    protected override void OnFirstFrame() => Object.EnsureCollider();
}
