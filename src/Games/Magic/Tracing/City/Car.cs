namespace Corvanta.Games.Magic.Tracing;

/// <summary>Drives down the street for ever, on turning wheels. Touched, it hoots and hops.</summary>
sealed class Car(Sprite body, float wheelsApart, float speed) : Component, IPressed
{
    const float FarOut = 9.6f;
    const float WheelRadius = 0.19f;
    const float Roof = 0.8f;

    StageObject chassis = null!;
    readonly List<StageObject> wheels = [];

    /// <summary>Somebody sits on its roof.</summary>
    public bool IsTaken { get; private set; }

    void IPressed.OnPressed(Pointer pointer)
    {
        WordTraceAudioDB.Tap.Play();
        Hop(1);
    }

    public void Hop(int times) => chassis.JumpTo(Vector2.Zero, 0.5f, 0.35f * times, hops: times, local: true);

    /// <summary>It jumps onto the roof, and drives along.</summary>
    public Beat TakeAlong(Guest guest)
    {
        IsTaken = true;
        guest.Object.SetParent(chassis);
        guest.ScaleTo(Guest.Small, 0.6f);
        return guest.Object.JumpTo(new Vector2(0, Roof + 0.4f), 2, 0.6f, local: true);
    }

    protected override void OnCreated()
    {
        chassis = new StageObject("Body", Object);
        chassis.Add(new SpriteRenderer(body));
        foreach (var side in (int[])[-1, 1])
            wheels.Add(
                Object.Put("Wheel", new SpriteRenderer(Street.Wheel) { Order = 1 }, new(side * wheelsApart, 0)).Object
            );
        Object.Add(new SortingGroup { Order = 4 });
    }

    protected override void OnFirstFrame() => Object.EnsureCollider();

    protected override void Update()
    {
        var way = speed * Clock.Delta;
        var x = Object.Position.X + way;
        Object.Position = Object.Position with { X = Math.Abs(x) > FarOut ? -MathF.Sign(speed) * FarOut : x };
        wheels.ForEach(wheel => wheel.LocalAngle -= float.RadiansToDegrees(way / WheelRadius));
    }
}
