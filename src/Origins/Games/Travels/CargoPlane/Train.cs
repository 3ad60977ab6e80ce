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

    /// <summary>
    /// The one with letters that was pulled last, and is meant. Whoever takes an arrow or the pony may mean any of them.
    /// </summary>
    public Wagon? Pulled { get; set; }

    /// <summary>The wagon in which it would land. One that only came along has to stand right there.</summary>
    public Wagon? Below =>
        Wagons.Find(wagon => Math.Abs(Missing(wagon)) < (MayMean(wagon) ? 0.25f : 0.1f) * TrainParts.WagonsApart);

    /// <summary>One of its wagons has left the screen.</summary>
    public bool IsPartlyAway =>
        Wagons.Exists(wagon => !Screen.Bounds.Contains(Camera.Main.ToScreen(wagon.Object.Position)));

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

    /// <summary>
    /// Let go, it rolls on until the wagon that is meant is right under the parcel, or back home if that is nearer. Where that
    /// is still far, it waits to be pulled on.
    /// </summary>
    public void Settle()
    {
        if (Math.Abs(Countryside.Station.X - X) < 0.25f * TrainParts.WagonsApart)
            GoHome();
        else if ((Wagons.Find(IsNearlyThere) ?? Below) is { } wagon)
            RollTo(X + Missing(wagon));

        bool IsNearlyThere(Wagon wagon) => MayMean(wagon) && Math.Abs(Missing(wagon)) < 0.5f * TrainParts.WagonsApart;
    }

    /// <summary>Brings the next wagon under the parcel. Ten quick taps are one.</summary>
    /// <param name="way">-1 to the left, 1 to the right.</param>
    public void RollOn(int way)
    {
        var isQuick = Clock.Time < tappedAt + SecondsToSee;
        tappedAt = Clock.Time;
        if (IsHeld || isQuick || rolling is { IsOver: false })
            return;
        Pulled = null;
        var ahead = Wagons.Select(Missing).Where(missing => way * missing > 0.1f).ToList();
        if (ahead.Count > 0)
            RollTo(X + ahead.MinBy(Math.Abs));
        else
            TrainLimit.Play();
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

    float Missing(Wagon wagon) => Landing - wagon.Object.Position.X;

    bool MayMean(Wagon wagon) => Pulled == null || Pulled == wagon;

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
