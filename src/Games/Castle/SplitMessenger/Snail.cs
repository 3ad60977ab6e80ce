using Sounds = Corvanta.Games.Castle.SplitMessengerGame.SplitMessengerAudioDB;

namespace Corvanta.Games.Castle.SplitMessengerGame;

/// <summary>The old post: it set out long ago, and creeps on while the horses run. Tapped, it makes an effort.</summary>
sealed class Snail(Road road) : InteractableObject
{
    const int Order = 46;
    const int BehindHorses = 9;

    // In units a second, and for each tap.
    const float Pace = 0.42f;
    const float Effort = 1.2f;

    readonly SpriteRenderer paper = new(Court.Snail) { Order = Order };
    bool isOff;

    /// <summary>Until the first horse runs, it waits.</summary>
    public bool IsCreeping { get; set; }

    public bool HasArrived => road.Side * (Object.Position.X - road.SnailsGoal.X) >= 0;

    /// <summary>Now the horses have something to show, and it creeps on behind them.</summary>
    public void StepBack() => paper.Order = BehindHorses;

    /// <summary>Nobody has known how fast it can be.</summary>
    public Tween Race(Vector2 to)
    {
        (isOff, paper.Order) = (true, Order);
        Sounds.SFX_TiresScreech.Play();
        Particles.Burst(ParticleKind.Dust, Object.Position.AsVector2());
        return this.MoveTo(to, 1.3f).Eased(Ease.InQuad);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(paper);
    }

    protected override void Update()
    {
        base.Update();
        var stretch = 0.05f * MathF.Sin(5 * (float)Clock.Time);
        Object.LocalScale = new Vector3(road.Side * (1 + stretch), 1 - stretch, 1);
        if (IsCreeping && !isOff && !HasArrived)
            Object.Position += new Vector3(road.Side * Pace * Clock.Delta, 0, 0);
    }

    protected override void OnStartPointerDown()
    {
        Sounds.PopUp.Play();
        Particles.Burst(ParticleKind.Dust, Object.Position.AsVector2());
        if (!isOff && !HasArrived)
            this.NudgeBy(new Vector2(road.Side * Effort, 0), 0.35f).Eased(Ease.OutQuad);
    }
}
