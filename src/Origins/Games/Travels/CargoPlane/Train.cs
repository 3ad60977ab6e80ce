using static Corvanta.Games.Travels.CargoPlane.OriginAudioDataAirdrop;

namespace Corvanta.Games.Travels.CargoPlane;

/// <summary>Three wagons and a pony, on one string. Whoever pulls at a wagon moves them all.</summary>
sealed class Train : Component
{
    const float Arriving = 16;

    // In a frame. However far the finger has gone meanwhile, it rolls there.
    const float Fastest = 0.5f;

    // Who taps an arrow again sooner has not seen yet where it stands now.
    const float SecondsToSee = 0.45f;

    // Each of its wagons can come under each parcel.
    static readonly float leftmost = Screen.Spot(170, 0).X;
    static readonly float rightmost = Screen.Spot(1840, 0).X;

    readonly List<StageObject> wheels = [];
    Tween? rolling;
    double tappedAt = double.NegativeInfinity;
    float last;

    public List<Wagon> Wagons { get; } = [];

    public Actor Pony { get; } = new(TrainParts.Rider) { HasShadow = false };

    /// <summary>Nobody can pull at it: something is falling into it, or it is on its way.</summary>
    public bool IsHeld { get; set; } = true;

    /// <summary>There the parcel comes down.</summary>
    public float Landing { get; set; } = Countryside.Landings[0];

    /// <summary>The wagon in which it would land.</summary>
    public Wagon? Below =>
        Wagons.Find(wagon => Math.Abs(wagon.Object.Position.X - Landing) < 0.25f * TrainParts.WagonsApart);

    public float X => Object.Position.X;

    /// <summary>Where the finger takes it.</summary>
    public Vector3 Follow(Vector3 wanted)
    {
        if (IsHeld)
            return Object.Position;
        // It need not go where it was sent before.
        rolling?.Kill();
        var x = Math.Clamp(wanted.X, leftmost, rightmost);
        if (x != wanted.X && X != x)
            TrainLimit.Play();
        return new(X + Math.Clamp(x - X, -Fastest, Fastest), Countryside.Station.Y, wanted.Z);
    }

    /// <summary>Let go, it rolls on until a wagon is right under the parcel, or back home if that is nearer.</summary>
    public void Settle()
    {
        var nearest = Stops.Append(Countryside.Station.X).MinBy(stop => Math.Abs(stop - X));
        if (Math.Abs(nearest - X) < 0.5f * TrainParts.WagonsApart)
            RollTo(nearest);
    }

    /// <summary>Brings the next wagon under the parcel. Ten quick taps are one.</summary>
    /// <param name="way">-1 to the left, 1 to the right.</param>
    public void RollOn(int way)
    {
        var isQuick = Clock.Time < tappedAt + SecondsToSee;
        tappedAt = Clock.Time;
        if (!IsHeld && !isQuick && rolling is not { IsOver: false })
            RollTo(Stops.Where(stop => way * (stop - X) > 0.1f).DefaultIfEmpty(X).MinBy(stop => Math.Abs(stop - X)));
    }

    /// <summary>So that all of it is in sight.</summary>
    public Tween GoHome() => RollTo(Countryside.Station.X);

    public Tween Arrive()
    {
        Object.Position = new Vector3(Countryside.Station - new Vector2(Arriving, 0), 0);
        TrainArrives.Play();
        return this.MoveTo(Countryside.Station, 2.4f).Eased(Ease.OutCubic);
    }

    public Tween Leave()
    {
        IsHeld = true;
        TrainLeaves.Play();
        return this.MoveXTo(X + Arriving, 3.6f).Eased(Ease.InCubic);
    }

    protected override void OnCreated()
    {
        for (var place = 0; place < TrainParts.Wagons.Count; place++)
        {
            var wagon = new Wagon(this, TrainParts.Wagons[place]);
            Wagons.Add(Object.Put("Wagon", wagon, new Vector2((place - 1) * TrainParts.WagonsApart, 0)));
            PutWheels(wagon.Object, 0.8f);
        }
        var cart = new StageObject("Cart", Object) { LocalPosition = new Vector3(TrainParts.PonyAhead, 0, 0) };
        cart.Put("Pony", Pony, new Vector2(0, 1.55f)).With(new Handle(this) { Touched = Laugh });
        Pony.Order = Countryside.Train;
        cart.Put("Front", new SpriteRenderer(TrainParts.Cart) { Order = Countryside.Train + 5 }).With(new Handle(this));
        PutWheels(cart, 0.58f);
        last = X;
    }

    protected override void Update()
    {
        var turned = float.RadiansToDegrees((X - last) / TrainParts.WheelRadius);
        last = X;
        if (turned != 0)
            foreach (var wheel in wheels)
                wheel.LocalAngle -= turned;
    }

    IEnumerable<float> Stops => Wagons.Select(wagon => X + Landing - wagon.Object.Position.X);

    Tween RollTo(float x)
    {
        rolling?.Kill();
        return rolling = this.MoveXTo(x, 0.2f + Math.Abs(x - X) / 6).Eased(Ease.InOutSine);
    }

    // Whoever pounds on it hears it laugh once.
    void Laugh()
    {
        if (!Horse.IsPlaying())
            Horse.Play();
        Pony.Play("laugh");
    }

    void PutWheels(StageObject cart, float apart)
    {
        foreach (var side in (int[])[-1, 1])
            wheels.Add(
                cart.Put(
                    "Wheel",
                    new SpriteRenderer(TrainParts.Wheel) { Order = Countryside.Train + 8 },
                    new Vector2(side * apart, TrainParts.Axle)
                ).Object
            );
    }
}
