namespace Corvanta.Games.Town.WordPop;

/// <summary>A sleepy cloud. Poked, it wakes, and is a few puffs and a shower.</summary>
sealed class Cloud(int number) : PopElement
{
    static readonly ParticleKind puffs = ParticleKind.Dust with
    {
        Burst = 9,
        Area = new Vector2(1.4f, 0.6f),
        Direction = (0, 360),
        Size = (0.5f, 1.1f),
    };
    static readonly ParticleKind shower = ParticleKind.Splash with
    {
        Burst = 8,
        Area = new Vector2(1.4f, 0.1f),
        Speed = (0, 1),
    };

    readonly (Sprite Asleep, Sprite Awake) look = Heavens.Clouds[number % Heavens.Clouds.Length];

    protected override bool IsWipedAway => true;

    public override void Enter(float after)
    {
        var place = Object.Position.AsVector2();
        Object.Position += new Vector3(number % 6 < 3 ? -12 : 12, 0, 0);
        this.MoveTo(place, 1.3f).Eased(Ease.OutCubic).After(after);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (Picture.Sprite, Picture.Order) = (look.Asleep, Heavens.InTheWay + number);
        Hang();
    }

    protected override Story PopAnimationRoutine()
    {
        PopSounds.CloudPops.Play();
        Picture.Sprite = look.Awake;
        yield return Picture.ScaleTo(new Vector2(1.35f, 0.7f), 0.16f).Eased(Ease.OutQuad);
        Particles.Burst(puffs, Object.Position.AsVector2());
        Particles.Burst(shower, Object.Position.AsVector2());
        yield return Picture.ScaleTo(0, 0.14f).Eased(Ease.InQuad);
        yield return Wait.Seconds(0.3f);
    }
}
