using static Corvanta.Games.Words.Wormy.OriginAudioDataWormy;

namespace Corvanta.Games.Words.Wormy;

/// <summary>A letter on a stone. Touched, it says its sound; carried to the worm, or met by it, it is eaten.</summary>
sealed class Stone(Item letter) : CarriedAnswer(letter)
{
    public const float Radius = 0.85f;

    const int Order = 4;

    // Of the worm, and of what rides on it.
    const int InFront = 40;

    readonly SortingGroup layer = new();
    readonly Springy spring = new();
    readonly SpriteRenderer halo = new(Pavement.Halo) { Order = Order - 1 };
    readonly TextRenderer text = new(letter.Text, 0.82f) { Order = Order + 1, Colour = Colour.Ink };

    public string Letter => Means.Text;

    /// <summary>In the air, or in a hand, it is where it will come down.</summary>
    public Vector2 Place => OriginalPosition.AsVector2();

    public Beat HopTo(Vector2 place, float height, float seconds)
    {
        OriginalPosition = new Vector3(place, 0);
        return this.JumpTo(place, height, seconds);
    }

    /// <summary>The worm has come to it.</summary>
    public void Meet() => Arrive();

    /// <summary>It shines for as long as it is the next one.</summary>
    public override void Show(Help help)
    {
        halo.Object.IsOn = help == Help.PointOut;
        text.Colour = halo.Object.IsOn ? Pavement.Pink : Colour.Ink;
        if (!halo.Object.IsOn)
        {
            base.Show(help);
            return;
        }
        halo.ScaleTo(1.12f, 0.5f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        this.PunchScale(0.2f, 0.5f, vibrato: 6);
    }

    public void Burst()
    {
        StoneBursts.Play();
        Particles.Burst(ParticleKind.Dust with { Burst = 14 }, Object.Position.AsVector2());
        Particles.Burst(ParticleKind.Confetti with { Burst = 16, Speed = (3, 9) }, Object.Position.AsVector2());
        Object.Destroy();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        OriginalPosition = Object.Position;
        Object.Add(layer);
        Object.Add(new CircleCollider(Radius));
        Object.Add(new SpriteRenderer(Chance.Pick(Pavement.Stones)) { Order = Order });
        Object.Put("Halo", halo).Object.IsOn = false;
        Object.Put("Letter", text, new Vector2(0, 0.06f));
        Object.Add(spring);
    }

    protected override void LateUpdate()
    {
        base.LateUpdate();
        layer.Order = Object.Position.AsVector2() == Place ? Order : InFront;
    }

    protected override void OnStartPointerDown()
    {
        spring.Nudge();
        base.OnStartPointerDown();
    }
}
