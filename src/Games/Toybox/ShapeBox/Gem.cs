namespace Corvanta.Games.Toybox.ShapeBoxGame;

/// <summary>It lies on its step until it is tapped. One that did not fit stays dim, but still wobbles.</summary>
sealed class Gem(Shape shape) : InteractableObject, IChoice
{
    const float FlightSeconds = 0.75f;
    const int InFlight = 50;
    static readonly Rgba dim = new(0.55f, 0.5f, 0.68f);

    readonly Springy spring = new();
    readonly SpriteRenderer paper = new(Nursery.Gem(shape));
    Vector3 home;
    Routine? calling;

    public event Action<Gem>? Touched;

    public Shape Shape => shape;

    /// <summary>What the lesson calls it.</summary>
    public Item Means { get; set; } = null!;

    public bool IsDim { get; private set; }

    /// <summary>It is on its way to the box or back, or in its mouth. Who still taps then means the same deed.</summary>
    public bool IsAway { get; private set; }

    /// <summary>Comes up on its step.</summary>
    public Tween PopUp()
    {
        home = Object.Position;
        return this.ScaleTo(1, 0.45f).Eased(Ease.OutBack);
    }

    public Tween Pulse() => this.PunchScale(0.22f, 0.6f, vibrato: 4);

    /// <summary>Crouches, leaps, and grows on the way: the box is nearer than the steps.</summary>
    public Tween LeapInto(HungryBox box)
    {
        IsAway = true;
        paper.Order = InFlight;
        Tweens.Of(Object).Kill();
        Object.ScaleTo(box.Appetite, FlightSeconds).Eased(Ease.InQuad);
        Object.TurnTo(-360, FlightSeconds).Eased(Ease.InOutSine).Then(() => Object.LocalAngle = 0);
        return Object.JumpTo(box.Mouth, 1.6f, FlightSeconds).Eased(Ease.InQuad);
    }

    /// <summary>
    /// What becomes of it when it is tapped. The child can do that meanwhile, also where it lay: there it has just been shown.
    /// </summary>
    public Story FlyThereAndBack(HungryBox box)
    {
        var step = new StageObject("Step", Object.Parent) { Position = home };
        step.Add(new CircleCollider(Gems.Radius / Screen.PixelsPerUnit));
        step.Add(new Tappable { Tapped = { OnStartPointerDown } });
        var flight = LeapInto(box);
        IsAway = false;
        yield return flight;
        if (!IsAway)
            yield return BounceHome();
        step.Destroy();
    }

    /// <summary>Bounces off the rim, back onto its step.</summary>
    public Tween BounceHome()
    {
        Object.ScaleTo(1, FlightSeconds);
        Object.TurnTo(360, FlightSeconds).Then(() => Object.LocalAngle = 0);
        return Object
            .JumpTo(home, 2.4f, FlightSeconds)
            .Eased(Ease.Linear)
            .Then(() =>
            {
                paper.Order = 0;
                this.PunchScale(new Vector2(0.14f, -0.14f), 0.4f, vibrato: 4).Then(() => IsAway = false);
            });
    }

    /// <summary>It keeps pulsing, or lies there dim like one that did not fit.</summary>
    public void Show(Help help)
    {
        calling?.Stop();
        calling = help == Help.PointOut ? StartRoutine(Call()) : null;
        if (help == Help.StepBack)
            Dim();
    }

    public void Dim() => Tint(IsDim = true);

    public void Brighten() => Tint(IsDim = false);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(spring);
        Object.Add(paper);
        Object.LocalScale = default;
    }

    protected override void OnStartPointerDown()
    {
        spring.Nudge();
        if (IsAway)
            Particles.Burst(ParticleKind.Sparks, Object.Position.AsVector2());
        else
            Touched?.Invoke(this);
    }

    Story Call()
    {
        while (true)
        {
            ShapeBoxAudioDB.GemScaleUp.Play();
            yield return Pulse();
            yield return Wait.Seconds(1);
        }
    }

    void Tint(bool isDim) => paper.TintTo(isDim ? dim : Rgba.White, 0.3f);
}
