namespace Corvanta.Games.Magic.Tracing;

/// <summary>Hangs out of sight until it is let down. It swings when it comes, and when it is touched.</summary>
sealed class Hanging(Action touched) : Component, IPressed
{
    const float Height = 9.5f;

    readonly Springy spring = new();
    float home;

    public Tween Lower()
    {
        spring.Nudge(35);
        return this.MoveYTo(home, 0.9f).Eased(Ease.OutBack);
    }

    public Tween Raise() => this.MoveYTo(home + Height, 0.6f).Eased(Ease.InBack);

    void IPressed.OnPressed(Pointer pointer)
    {
        touched();
        spring.Nudge(20);
    }

    protected override void OnCreated()
    {
        Object.Add(spring);
        home = Object.Position.Y;
        Object.Position += new Vector3(0, Height, 0);
    }

    protected override void OnFirstFrame() => Object.EnsureCollider();
}
