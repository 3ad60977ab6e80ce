namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>Digs itself out beneath a barrel, and carries it off.</summary>
sealed class Crab : Component
{
    public const float Height = 1;

    const float StepsPerSecond = 9;

    readonly SpriteRenderer paper = new(Cove.CrabSteps[0]) { Order = Depth.Crab };

    public bool IsWalking { get; set; }

    protected override void OnCreated()
    {
        Object.Add(paper);
        Object.LocalScale = new Vector3(1, 0, 1);
        this.ScaleYTo(1, 0.4f).Eased(Ease.OutBack);
        Particles.Burst(ParticleKind.Dust, Object.Position.AsVector2());
    }

    protected override void Update()
    {
        if (IsWalking)
            paper.Sprite = Cove.CrabSteps[(int)(Clock.Time * StepsPerSecond) % Cove.CrabSteps.Length];
    }
}
