using static Corvanta.Games.Travels.CargoPlane.OriginAudioDataAirdrop;

namespace Corvanta.Games.Travels.CargoPlane;

/// <summary>
/// It tumbles out of the plane, opens its parachute, and waits in the wind until a wagon is below. Then it sinks into that,
/// slowly.
/// </summary>
sealed class Parcel(string letters, float wind) : Component, IPressed
{
    const float Size = 0.84f;
    const float Room = 0.95f;
    const float Slack = 0.7f;
    const float Give = 9;

    readonly SpriteRenderer chute = new(PlaneParts.Chute);
    readonly Springy spring = new();
    StageObject hanging = null!;
    StageObject crate = null!;
    bool isInWind;
    Touch? finger;
    Vector2 grip;

    /// <summary>What else it answers a finger, besides rocking.</summary>
    public Action? Touched { get; init; }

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
    public Story Glide(float x)
    {
        isInWind = true;
        ParcelSways.Play();
        this.MoveXTo(x, 1.3f).Eased(Ease.InOutSine);
        yield return this.MoveYTo(Countryside.Hanging, 2).Eased(Ease.InOutSine);
    }

    /// <summary>Straight down, and the same way for every wagon.</summary>
    public Tween SinkTo(Wagon wagon, float seconds)
    {
        ParcelSways.Play();
        return this.MoveYTo(wagon.Hay.Y + 0.6f, seconds).Eased(Ease.Linear);
    }

    /// <summary>The wind has it again.</summary>
    public Tween Rise() => this.MoveYTo(Countryside.Hanging, 0.6f).Eased(Ease.OutSine);

    /// <summary>There is more air in its parachute, or less.</summary>
    public Tween Swell(float size) => chute.ScaleTo(size, 0.5f).Eased(Ease.OutBack);

    public void Spin() => crate.TurnBy(-360, 0.6f).Eased(Ease.OutQuad);

    /// <summary>Down into the hay, without its parachute.</summary>
    public Story DropInto(Wagon wagon)
    {
        isInWind = false;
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
    public Story BounceBack()
    {
        Boing.Play();
        crate.TurnBy(360, 0.8f).Eased(Ease.OutQuad);
        yield return this.JumpTo(new Vector2(Place.X, Countryside.Hanging), 1.4f, 0.8f).Eased(Ease.OutSine);
        chute.ScaleTo(1, 0.3f).Eased(Ease.OutBack);
        ChuteOpens.Play();
        isInWind = true;
    }

    /// <summary>The lid flies off.</summary>
    public void Burst()
    {
        ParcelOpens.Play();
        var lid = new StageObject("Lid") { Position = Object.Position + new Vector3(0, 0.7f, 0) };
        lid.Add(new SpriteRenderer(PlaneParts.Lid) { Order = Countryside.Plane });
        lid.TurnBy(500, 1.1f);
        lid.JumpTo(Place + new Vector2(2.5f, -9), 2.6f, 1.1f).Then(lid.Destroy);
        Particles.Burst(ParticleKind.Confetti, Place);
        this.ScaleTo(0, 0.35f).Eased(Ease.InBack).Then(Object.Destroy);
    }

    public void Wiggle() => crate.ShakeTurn(9, 0.7f);

    void IPressed.OnPressed(Pointer pointer)
    {
        ParcelWiggles.Play();
        spring.Nudge();
        (finger, grip) = (pointer.Touch, pointer.InWorld);
        Touched?.Invoke();
    }

    protected override void OnCreated()
    {
        Object.LocalScale = new Vector3(Size, Size, 1);
        Object.Add(new SortingGroup { Order = Countryside.Parcel });
        hanging = new StageObject("Hanging", Object);
        hanging.Put("Chute", chute, new Vector2(0, 0.75f)).Object.IsOn = false;
        crate = new StageObject("Crate", hanging.Put("Rocking", spring).Object);
        crate.Put("Box", new SpriteRenderer(PlaneParts.Crate) { Order = 1 });
        var text = new TextRenderer(letters, 0.95f) { Order = 2, Colour = Colour.Coral };
        text.Size *= Math.Min(1, Room / text.Width);
        crate.Put("Letters", text);
        Object.Add(new BoxCollider { Size = new(1.8f) });
    }

    protected override void Update()
    {
        // It comes along a little, and swings back. Nobody carries it: who holds on waits, and is helped.
        var pull = finger is { Phase: not TouchPhase.Ended } ? Camera.Main.ToWorld(finger.Position) - grip : default;
        var way = new Vector3(Slack * pull / (1 + pull.Length()), 0) - hanging.LocalPosition;
        hanging.LocalPosition += Math.Min(1, Give * Clock.Delta) * way;
        if (isInWind)
            Object.LocalAngle = (4 + 5 * wind) * MathF.Sin(1.9f * (float)Clock.Time);
    }
}
