using static Corvanta.Games.Words.Wormy.OriginAudioDataWormy;

namespace Corvanta.Games.Words.Wormy;

/// <summary>A letter on a stone. Touched, it says its sound; in the worm's mouth, it bursts.</summary>
sealed class Stone(string letter, SoundClip? sound) : InteractableObject
{
    public const float Radius = 0.85f;

    const int Order = 4;

    readonly Springy spring = new();
    readonly SpriteRenderer halo = new(Pavement.Halo) { Order = Order - 1 };
    readonly TextRenderer text = new(letter, 0.82f) { Order = Order + 1, Colour = Colour.Ink };

    Tween? hop;
    Vector2 landing;

    public string Letter => letter;

    public bool IsHopping => hop is { IsOver: false };

    /// <summary>In the air, it is where it will come down.</summary>
    public Vector2 Place => IsHopping ? landing : Object.Position.AsVector2();

    public Tween HopTo(Vector2 place, float height, float seconds)
    {
        landing = place;
        return hop = this.JumpTo(place, height, seconds);
    }

    /// <summary>Shows that it is the next one.</summary>
    public void LightUp()
    {
        text.Colour = Pavement.Pink;
        halo.Object.IsOn = true;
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
        Draggable = false;
        Object.Add(new CircleCollider(Radius));
        Object.Add(new SpriteRenderer(Chance.Pick(Pavement.Stones)) { Order = Order });
        Object.Put("Halo", halo).Object.IsOn = false;
        Object.Put("Letter", text, new Vector2(0, 0.06f));
        Object.Add(spring);
    }

    protected override void OnStartPointerDown()
    {
        spring.Nudge();
        if (sound.PlayAside() == 0)
            SignTouched.Play();
    }
}
