namespace Corvanta.Games.Magic.Tracing;

/// <summary>Carries Saffi and a word. It leans into its flight, and its fringes and riders come along.</summary>
sealed class FlyingCarpet : Component, IPressed
{
    const int FringesOnASide = 9;
    const float Width = 13;
    const float Height = 5.2f;

    // In units a second for each unit of its way, and at most.
    const float Pull = 1.8f;
    const float Fastest = 9;
    const float LeanInFlight = 2.2f;
    const float MostLean = 16;

    // The farthest places to which a finger can lead its middle.
    static readonly Vector2 farthest = new(6.2f, 3.4f);

    readonly Springy spring = new();
    Vector2 goal;
    Vector2 pace;
    float lean;

    /// <summary>It flies after the child's finger, and leans into its way.</summary>
    public bool IsSteered { get; set; }

    static Vector2 Home => NightSky.CarpetMiddle;

    /// <summary>Out of the lower left, past its place, and back into it.</summary>
    public Beat FlyIn()
    {
        Object.LocalAngle = 14;
        this.TurnTo(0, 1.5f).Eased(Ease.OutBack);
        return Travel(
            1.5f,
            Ease.OutCubic,
            Home + new Vector2(-17, -5),
            Home + new Vector2(-6, -2.4f),
            Home + new Vector2(0.9f, 0.5f),
            Home
        );
    }

    /// <summary>It draws back, and shoots up and away.</summary>
    public Beat FlyOut()
    {
        this.TurnTo(18, 0.7f).Eased(Ease.InBack);
        return Travel(
            1.1f,
            Ease.InCubic,
            Home,
            Home + new Vector2(-0.8f, -0.5f),
            Home + new Vector2(5, 1.2f),
            Home + new Vector2(18, 8)
        );
    }

    /// <summary>Far out, once around the moon, and back.</summary>
    public Beat FlyLoop()
    {
        this.ScaleTo(0.5f, 2.1f).Eased(Ease.InOutSine).ThereAndBack();
        this.TurnBy(360, 4.2f).Eased(Ease.InOutSine);
        return Travel(
            4.2f,
            Ease.InOutSine,
            Home,
            Home + new Vector2(3.6f, -1.2f),
            Home + new Vector2(4.4f, 1.4f),
            Home + new Vector2(0.4f, 2.3f),
            Home + new Vector2(-4, 0.6f),
            Home
        );
    }

    /// <summary>From wherever it was led.</summary>
    public Beat ComeHome()
    {
        (goal, pace, lean) = (Home, default, 0);
        this.ScaleTo(1, 0.9f).Eased(Ease.InOutSine);
        this.TurnTo(0, 0.6f);
        return this.MoveTo(Home, 0.9f).Eased(Ease.InOutSine);
    }

    public bool Meets(IPlaced thing)
    {
        var way = Vector2.Abs((thing.Object.Position - Object.Position).AsVector2()) / Object.LocalScale.X;
        return way.X < Width / 2 && way.Y < Height / 2;
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        spring.Nudge(14);
        WordTraceAudioDB.MagicParticle.Play();
        pointer.Sparkle();
    }

    protected override void OnCreated()
    {
        Object.Add(spring);
        Object.Add(new BoxCollider(Width, Height));
        Object.Position = new Vector3(Home + new Vector2(-17, -5), 0);
        goal = Home;
        for (var i = 0; i < FringesOnASide; i++)
            foreach (var side in (int[])[-1, 1])
                PutFringe(side, i);
    }

    protected override void Update()
    {
        if (!IsSteered)
            return;
        if (Input.IsPressed)
            goal = Vector2.Clamp(Input.InWorld, -farthest, farthest);
        var wanted = Pull * (goal - Object.Position.AsVector2());
        if (wanted.Length() > Fastest)
            wanted *= Fastest / wanted.Length();
        pace = Vector2.Lerp(pace, wanted, Math.Min(1, 4 * Clock.Delta));
        Object.Position += new Vector3(pace * Clock.Delta, 0);
        // By the difference, since it also has a spring.
        var next = Math.Clamp(LeanInFlight * pace.Y, -MostLean, MostLean);
        Object.LocalAngle += next - lean;
        lean = next;
    }

    void PutFringe(int side, int index)
    {
        var y = (0.5f - index / (FringesOnASide - 1f)) * Height * 0.86f + side * 0.25f;
        var fringe = Object.Put(
            "Fringe",
            new SpriteRenderer(NightSky.Fringe) { Order = -1 },
            new Vector2(side * 5.42f, y)
        );
        fringe.Object.LocalScale = new Vector3(side, 1, 1);
        fringe.Object.LocalAngle = -12;
        fringe.TurnTo(14, 0.7f + 0.05f * (index % 3)).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    Tween Travel(float seconds, Ease ease, params Vector2[] way)
    {
        WordTraceAudioDB.MagicFly.Play();
        return Object.MoveAlong(Route.Through([.. way.Select(place => new Vector3(place, 0))]), seconds).Eased(ease);
    }
}
