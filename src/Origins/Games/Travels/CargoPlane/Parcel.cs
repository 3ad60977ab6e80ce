using static Corvanta.Games.Travels.CargoPlane.OriginAudioDataAirdrop;

namespace Corvanta.Games.Travels.CargoPlane;

/// <summary>It tumbles out of the plane, opens its parachute, and waits in the wind until a wagon is below.</summary>
sealed class Parcel(string letters) : Component
{
    const float Size = 0.84f;
    const float Room = 0.95f;

    readonly SpriteRenderer chute = new(PlaneParts.Chute) { Order = Countryside.Parcel };
    StageObject crate = null!;
    float hangs;

    /// <summary>It is over the rails, and waits.</summary>
    public bool Hangs { get; private set; }

    public Vector2 Place => Object.Position.AsVector2();

    /// <summary>Like a parcel, until its parachute opens.</summary>
    public Story Fall(float x)
    {
        ParcelFalls.Play();
        crate.TurnBy(-360, 0.55f).Eased(Ease.Linear);
        yield return this.MoveBy(new Vector2(0.1f * (x - Place.X), -1.4f), 0.55f).Eased(Ease.InQuad);
        ChuteOpens.Play();
        chute.Object.IsOn = true;
        chute.Object.LocalScale = new Vector3(0.1f, 0.3f, 1);
        chute.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        yield return this.MoveBy(new Vector2(0, 0.35f), 0.3f).Eased(Ease.OutQuad);
    }

    /// <summary>Like a feather, to where it waits for a wagon.</summary>
    public Story Sink(float x, float wind)
    {
        hangs = wind;
        ParcelSways.Play();
        this.MoveXTo(x, 1.3f).Eased(Ease.InOutSine);
        yield return this.MoveYTo(Countryside.Hanging, 2.6f).Eased(Ease.InOutSine);
        Hangs = true;
    }

    /// <summary>There is more air in its parachute, or less.</summary>
    public Tween Swell(float size) => chute.ScaleTo(size, 0.5f).Eased(Ease.OutBack);

    public void Spin() => crate.TurnBy(-360, 0.6f).Eased(Ease.OutQuad);

    /// <summary>Down into the hay, without its parachute.</summary>
    public Story DropInto(Wagon wagon)
    {
        (Hangs, hangs) = (false, 0);
        Object.LocalAngle = 0;
        chute.ScaleYTo(0.2f, 0.25f);
        yield return this.MoveTo(wagon.Hay + new Vector2(0, 0.35f), 0.3f).Eased(Ease.InQuad);
        Thud.Play();
        wagon.Sag();
        Particles.Burst(ParticleKind.Dust, wagon.Hay);
        crate.PunchScale(new Vector2(0.2f, -0.25f), 0.4f, vibrato: 4);
        yield return Wait.Seconds(0.2f);
    }

    /// <summary>The hay is a good trampoline.</summary>
    public Story BounceBack(float wind)
    {
        Boing.Play();
        crate.TurnBy(360, 0.8f).Eased(Ease.OutQuad);
        yield return this.JumpTo(new Vector2(Place.X, Countryside.Hanging), 1.4f, 0.8f).Eased(Ease.OutSine);
        chute.ScaleTo(1, 0.3f).Eased(Ease.OutBack);
        ChuteOpens.Play();
        (Hangs, hangs) = (true, wind);
    }

    /// <summary>The lid flies off.</summary>
    public void Burst()
    {
        ParcelOpens.Play();
        var lid = new StageObject("Lid") { Position = Object.Position + new Vector3(0, 0.7f, 0) };
        lid.Add(new SpriteRenderer(PlaneParts.Lid) { Order = Countryside.Parcel + 4 });
        lid.TurnBy(500, 1.1f);
        lid.JumpTo(Place + new Vector2(2.5f, -9), 2.6f, 1.1f).Then(lid.Destroy);
        Particles.Burst(ParticleKind.Confetti, Place);
        this.ScaleTo(0, 0.35f).Eased(Ease.InBack).Then(Object.Destroy);
    }

    public void Wiggle() => crate.ShakeTurn(9, 0.7f);

    protected override void OnCreated()
    {
        Object.LocalScale = new Vector3(Size, Size, 1);
        Object.Put("Chute", chute, new Vector2(0, 0.75f)).Object.IsOn = false;
        crate = new StageObject("Crate", Object);
        crate.Put("Box", new SpriteRenderer(PlaneParts.Crate) { Order = Countryside.Parcel + 1 });
        var text = new TextRenderer(letters, 0.95f) { Order = Countryside.Parcel + 2, Colour = Colour.Coral };
        text.Size *= Math.Min(1, Room / text.Width);
        crate.Put("Letters", text);
        Object.Add(new BoxCollider { Size = new(1.8f) });
        Object.Add(new Toy(Wiggle));
    }

    protected override void Update()
    {
        if (hangs > 0)
            Object.LocalAngle = (4 + 5 * hangs) * MathF.Sin(1.9f * (float)Clock.Time);
    }
}
