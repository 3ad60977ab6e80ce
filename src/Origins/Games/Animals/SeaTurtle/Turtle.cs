using static Corvanta.Games.Animals.SeaTurtle.OriginAudioDataTurtleSwim;

namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>
/// The finger leads, and she follows with all her weight: it takes her a while to set off, she leans into the way, and
/// glides on a little when she is there.
/// </summary>
sealed class Turtle(Sea sea) : Component
{
    const float Lag = 0.62f;
    const float Lean = 7;
    const float MostLean = 26;
    const float Bob = 0.1f;
    const float Racing = 4.2f;
    const float Moving = 0.7f;
    const float Bite = 0.95f;
    const float Home = 0.4f;
    const float Dazed = 1.4f;

    /// <summary>From the middle of her shell.</summary>
    public static readonly Vector2 ToNose = new(2.05f, 0.3f);

    // What her flippers leave behind when she hurries.
    static readonly ParticleKind wake = ParticleKind.Bubbles with
    {
        Rate = 0,
        Burst = 0,
        Area = new(0.4f, 1.6f),
        Size = (0.12f, 0.34f),
    };

    static readonly Box room = new(new(-5.2f, -2.5f), new(1.1f, 3.5f));

    readonly StageObject[] threads = new StageObject[2];
    readonly Particles trail = new(wake) { Duration = float.PositiveInfinity, Order = Reef.Turtle - 2 };
    Pointer? leader;
    Vector2 grip;
    Vector2 before;
    Vector2 lastSeen;
    Vector2 goal;
    Vector2 place;
    Vector2 velocity;
    double dazedUntil;

    public Actor Actor { get; } = new(TurtlePuppets.Shelly) { Order = Reef.Turtle, HasShadow = false };

    /// <summary>She listens to fingers. If not, the story moves her.</summary>
    public bool IsFree { get; private set; }

    public Vector2 Nose => place + ToNose;

    /// <summary>Something in front of her, or under her chin.</summary>
    public bool Reaches(Vector2 thing)
    {
        var along = Math.Clamp(Vector2.Dot(thing - place, ToNose) / ToNose.LengthSquared(), 0, 1);
        return Vector2.Distance(thing, place + along * ToNose) < Bite;
    }

    /// <summary>Where the finger is, or last was.</summary>
    public Vector2 Finger { get; private set; }

    /// <summary>So often somebody has led her.</summary>
    public int Leads { get; private set; }

    /// <summary>By the child.</summary>
    public bool IsLed => leader is { IsHelping: false };

    /// <summary>She is only being shown the way, or comes back from it.</summary>
    public bool IsShown { get; private set; }

    /// <summary>What the finger means there, if anything: her nose goes to it.</summary>
    public Func<Vector2, Vector2?>? Attracted { get; set; }

    /// <param name="byHer">It has taken hold of her, and not of the water in front of her.</param>
    /// <param name="isShown">She will be brought back.</param>
    public void Take(Pointer pointer, bool byHer, bool isShown)
    {
        // A finger that slides off her into the water still leads her.
        before = pointer == leader ? before : goal;
        (leader, IsShown) = (pointer, isShown);
        grip = byHer ? place - pointer.InWorld : -ToNose;
        Leads += isShown ? 0 : 1;
        Follow(pointer);
    }

    /// <summary>To a thing that was touched.</summary>
    public void SwimTo(Vector2 thing)
    {
        IsShown = false;
        Leads++;
        GoAfter(thing);
    }

    /// <summary>It has moved on meanwhile.</summary>
    public void GoAfter(Vector2 thing) => (Finger, goal) = (thing, room.Closest(thing - ToNose));

    /// <summary>Back to where she waits.</summary>
    public void GoHome() => (Finger, goal) = (Reef.Start, Reef.Start);

    /// <summary>From something hard.</summary>
    public void Bounce()
    {
        Actor.Play("bounce");
        dazedUntil = Clock.Time + Dazed;
        velocity = new Vector2(-9, 1);
        GoHome();
    }

    /// <summary>From now on she is the child's.</summary>
    public void SetFree()
    {
        (place, velocity, IsFree) = (Object.Position.AsVector2(), default, true);
        GoHome();
        foreach (var thread in threads)
            thread.IsOn = true;
    }

    /// <summary>The story has her again.</summary>
    public void TakeBack()
    {
        (IsFree, trail.Rate) = (false, 16);
        foreach (var thread in threads)
            thread.IsOn = false;
    }

    protected override void OnCreated()
    {
        Object.Add(Actor.SpeaksAs("Shelly"));
        Object.Add(new BoxCollider { Size = new(3.6f, 2.4f), Offset = new(0.5f, 0.1f) });
        Object.Put("Trail", trail, new Vector2(-1.9f, 0)).Play();
        foreach (var (number, x) in new[] { -0.75f, 0.7f }.Index())
        {
            threads[number] = Object
                .Put("Thread", new SpriteRenderer(Reef.Thread) { Order = Reef.Turtle - 1 }, new Vector2(x, 0.85f))
                .Object;
            threads[number].IsOn = false;
        }
    }

    protected override void Update()
    {
        if (!IsFree)
            return;
        if (leader is { Touch: null })
            LoseLeader();
        else if (leader != null && leader.Position != lastSeen && Clock.Time >= dazedUntil)
            Follow(leader);
        place = Smoothing.Step(place, goal, ref velocity, Lag, Clock.Delta);
        IsShown &= leader != null || Vector2.Distance(place, goal) > Home;
        var bob = Bob * MathF.Sin(1.9f * (float)Clock.Time);
        Object.Position = new Vector3(place + new Vector2(0, bob), Object.Position.Z);
        Object.LocalAngle = Math.Clamp(Lean * velocity.Y, -MostLean, MostLean);
        foreach (var thread in threads)
            thread.LocalAngle = -Object.LocalAngle;
        Row();
    }

    // Only where it moves: once she has gone home or bounced off, a finger that lies still wants nothing.
    void Follow(Pointer finger)
    {
        (lastSeen, Finger) = (finger.Position, finger.InWorld);
        goal = room.Closest(Attracted?.Invoke(Finger) is { } thing ? thing - ToNose : Finger + grip);
    }

    void LoseLeader()
    {
        if (IsShown)
            (goal, Finger) = (before, before);
        leader = null;
    }

    void Row()
    {
        var speed = sea.Speed + velocity.Length();
        var stroke =
            speed > Racing ? "race"
            : speed > Moving ? "swim"
            : "idle";
        trail.Rate = speed > Racing ? 16 : 0;
        if (Actor.Doing is "race" or "swim" or "idle" && Actor.Doing != stroke)
            Actor.Play(stroke);
    }
}
