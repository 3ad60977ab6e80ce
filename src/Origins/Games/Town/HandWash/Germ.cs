namespace Corvanta.Games.Town.HandWash;

/// <summary>It sits on a hand until it has been rubbed for long enough, and jumps into the basin.</summary>
/// <param name="other">The hand that rubs it.</param>
/// <param name="floats">It gets into a soap bubble first, and whoever pops that sends it down.</param>
sealed class Germ(int kind, ScrubHand other, bool floats) : Component
{
    // So many seconds of rubbing, which many a child does in little bits.
    const float Enough = 0.9f;
    const float Size = 0.8f;
    const float SizeInBubble = 0.62f;

    readonly SpriteRenderer picture = new(Washroom.GermKinds[kind].AtEase) { Order = Washroom.Germs };
    float rubbed;

    public bool IsSeen { get; private set; }

    /// <summary>Also one that nobody sees.</summary>
    public bool IsGone => rubbed >= Enough;

    public Vector2 Place => Object.Position.AsVector2();

    public void Appear()
    {
        IsSeen = true;
        WashSounds.SFX_Virus.Play();
        Object.ScaleTo(Size, 0.35f).Eased(Ease.OutBack);
    }

    public void Rub(float seconds = Enough)
    {
        if (IsGone)
            return;
        rubbed += seconds;
        picture.Sprite = Washroom.GermKinds[kind].Alarmed;
        Object.LocalAngle = 12 * MathF.Sin(40 * rubbed);
        if (IsGone && IsSeen)
            StartRoutine(floats ? FloatOff() : JumpOff());
    }

    protected override void OnCreated()
    {
        Object.LocalScale = new Vector3(0, 0, 1);
        Object.Add(picture);
        Object.Add(new CircleCollider { Radius = 0.7f });
        Object.Add(new RubbedHere(other, Squeak));
    }

    void Squeak()
    {
        WashSounds.SFX_VirusTap.Play();
        this.PunchScale(0.2f, 0.5f, vibrato: 5);
    }

    // Its hand may be gone by then.
    Story FloatOff()
    {
        WashSounds.SFX_VirusTap.Play();
        Object.SetParent(null);
        (picture.Order, Object.LocalAngle) = (Washroom.InFront + 1, 0);
        this.ScaleTo(SizeInBubble, 0.4f);
        // Each kind to another side.
        var drift = new Vector2(3.2f * (kind - 1) + Chance.Range(-1f, 1f), Chance.Range(0.2f, 1.4f));
        var bubble = new StageObject("Bubble") { LocalPosition = Object.Position }.Add(
            new SoapBubble { Drift = drift }
        );
        while (!bubble.IsDestroyed)
        {
            Object.Position = bubble.Object.Position;
            yield return Wait.Frame;
        }
        yield return Wait.For(JumpOff());
    }

    // In front of all hands, so that everybody sees it go.
    Story JumpOff()
    {
        picture.Order = Washroom.InFront;
        WashSounds.SFX_VirusTap.Play();
        Particles.Burst(ParticleKind.Bubbles with { Duration = 0.3f, Rate = 14 }, Place);
        this.ScaleTo(0.55f, 0.7f);
        this.TurnBy(-300, 0.75f).Eased(Ease.Linear);
        yield return this.JumpTo(Washroom.Drain + new Vector2(Chance.Range(-0.7f, 0.7f), 0), 2.2f, 0.75f);
        WashSounds.SFX_GermSplash.Play();
        Particles.Burst(ParticleKind.Splash with { Burst = 9 }, Place);
        this.TurnBy(-540, 0.6f);
        yield return this.ScaleTo(0, 0.6f).Eased(Ease.InQuad);
        Object.IsOn = false;
    }
}
