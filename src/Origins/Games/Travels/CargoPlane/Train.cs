using static Corvanta.Games.Travels.CargoPlane.OriginAudioDataAirdrop;

namespace Corvanta.Games.Travels.CargoPlane;

/// <summary>Three wagons and a pony, on one string. Whoever pulls at a wagon moves them all.</summary>
sealed class Train : Component
{
    const float Arriving = 16;
    const float Speed = 5;

    // In units, as for all that is carried. Who brings it no further has only pulled at it.
    const float Tug = 0.7f;

    // Each of its wagons can come under each parcel.
    static readonly float leftmost = Screen.Spot(170, 0).X;
    static readonly float rightmost = Screen.Spot(1840, 0).X;

    readonly List<StageObject> wheels = [];
    Tween? rolling;
    float last;
    float push;
    float pushedFrom;

    public List<Wagon> Wagons { get; } = [];

    public Actor Pony { get; } = new(TrainParts.Rider) { HasShadow = false };

    /// <summary>Nobody can pull at it: something is falling into it, or it is on its way.</summary>
    public bool IsHeld { get; set; } = true;

    /// <summary>Since then the child has brought it where it is.</summary>
    public bool IsSteered { get; set; }

    /// <summary>There the parcel comes down.</summary>
    public float Landing { get; set; }

    /// <summary>The child has let go of it.</summary>
    public Action? Settled { get; set; }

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
        return new(x, Countryside.Station.Y, wanted.Z);
    }

    /// <summary>An arrow is held: -1 to the left, 1 to the right.</summary>
    public void Push(float way)
    {
        if (!IsHeld)
            rolling?.Kill();
        (push, pushedFrom) = (way, X);
    }

    /// <summary>It is let go. Who has only tapped it brings the next wagon to the landing.</summary>
    public void StopPushing()
    {
        var goal = Wagons
            .Select(wagon => X + Landing - wagon.Object.Position.X)
            .Where(each => push * (each - pushedFrom) > Tug)
            .DefaultIfEmpty(pushedFrom)
            .MinBy(each => Math.Abs(each - pushedFrom));
        var way = push * (goal - X);
        push = 0;
        if (way > 0 && !IsHeld)
            rolling = this.MoveXTo(goal, way / Speed).Then(Settle);
        else
            Settle();
    }

    /// <summary>A finger that took it there has let go of it. False if that was only a little pull: it rolls back.</summary>
    public bool LetGo(float from)
    {
        var wasBrought = Math.Abs(X - from) > Tug;
        if (wasBrought)
            Settle();
        else if (!IsHeld)
            rolling = this.MoveXTo(from, 0.2f);
        return wasBrought;
    }

    public void Settle()
    {
        IsSteered = Math.Abs(X - Countryside.Station.X) > Tug;
        Settled?.Invoke();
    }

    /// <summary>The wagon below, if one is near enough.</summary>
    public Wagon? Under(float x) =>
        Wagons.Find(wagon => Math.Abs(wagon.Object.Position.X - x) < 0.42f * TrainParts.WagonsApart);

    /// <summary>Until this wagon is there.</summary>
    public Tween Bring(Wagon wagon, float x)
    {
        rolling?.Kill();
        var way = x - wagon.Object.Position.X;
        return rolling = this.MoveXTo(X + way, 0.15f + Math.Abs(way) / 6).Eased(Ease.InOutSine);
    }

    /// <summary>So that all of it is in sight.</summary>
    public Tween GoHome()
    {
        rolling?.Kill();
        return rolling = this.MoveTo(Countryside.Station, 0.8f).Eased(Ease.InOutSine);
    }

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
        if (push != 0 && !IsHeld && InputController.InputAvailable)
            Object.Position = Follow(Object.Position + new Vector3(push * Speed * Clock.Delta, 0, 0));
        var turned = float.RadiansToDegrees((X - last) / TrainParts.WheelRadius);
        last = X;
        if (turned != 0)
            foreach (var wheel in wheels)
                wheel.LocalAngle -= turned;
    }

    void Laugh()
    {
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
