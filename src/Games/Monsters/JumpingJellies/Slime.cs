namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>
/// Round and hard inside, soft outside. It hops about by itself, sticks for a moment where it lands, and to the finger
/// that touches it.
/// </summary>
/// <param name="hops">How lively it is.</param>
/// <param name="radius">At scale 1.</param>
abstract class Slime(Hops hops, float radius) : Touchable, IPressed, IReleased, IContactEntered
{
    /// <summary>In front of all the others, and of the dimmed lamp.</summary>
    public const int InFront = 110;

    /// <summary>In front of what sticks to the wall.</summary>
    protected const int Usual = 1;

    /// <summary>In front of the others, but behind the front of the room.</summary>
    public const int BehindFront = 10;

    const float LongestRest = 3;
    const float Highest = 4;
    const float Leash = 0.7f;
    const float Clinging = 0.35f;

    readonly Body body = new(BodyKind.Free)
    {
        Frozen = BodyAxes.Turn,
        Friction = 0.8f,
        GravityScale = hops.Weight,
    };
    Pointer? finger;
    Vector2 speed;
    Vector2 home;
    float rest;
    float sinceHop;
    float clings;
    bool stands;

    public event Action<Slime>? Touched;

    /// <summary>It has bumped into something.</summary>
    public event Action<Slime>? Bumped;

    /// <summary>It sits still, to be looked at or tapped.</summary>
    public bool IsCalm { get; set; }

    /// <summary>It can be tapped.</summary>
    public bool IsAwaited => IsReady;

    /// <summary>It sits, and a finger finds it where it is seen.</summary>
    public bool LiesStill => body.Velocity.Length() < 0.3f;

    public Vector2 Middle => Object.Position.AsVector2();

    /// <summary>Half its width now.</summary>
    public float Radius => radius * Object.LocalScale.X;

    /// <summary>It hangs on to walls for a moment, in place of bouncing off.</summary>
    protected virtual bool IsSticky => true;

    protected SoftPaper Paper { get; } = new();

    /// <summary>Nobody moves it but gravity.</summary>
    public bool IsFree => body.Kind == BodyKind.Free;

    protected override bool IsReady => base.IsReady && IsFree;

    /// <summary>It stops where it is.</summary>
    public void Hold()
    {
        body.Kind = BodyKind.Moved;
        body.Velocity = default;
        speed = default;
        home = Middle;
    }

    /// <param name="push">Its speed from now on.</param>
    public void Release(Vector2 push = default)
    {
        (body.Kind, body.Velocity, finger) = (BodyKind.Free, push, null);
        Paper.Feel(push - speed);
        speed = push;
        RestAgain();
    }

    /// <summary>Whoever bursts beside it blows it away.</summary>
    public void Push(Vector2 push)
    {
        if (IsFree && !IsCalm)
            body.Velocity = push;
    }

    /// <summary>For a story: until its next tap.</summary>
    public Beat Tap() => Invite(CueRole.Wanted);

    public void Wobble() => Paper.Poke(Chance.Range(-1f, 1));

    void IPressed.OnPressed(Pointer pointer)
    {
        Paper.Poke((Middle.X - pointer.InWorld.X) / Radius);
        if (!IsReady)
            return;
        finger = pointer;
        Press();
    }

    /// <summary>As a finger does that has come down on it, or nearly.</summary>
    public void Press()
    {
        Accept();
        Touched?.Invoke(this);
    }

    void IReleased.OnReleased(Pointer pointer) => finger = null;

    void IContactEntered.OnContactEntered(Contact contact)
    {
        if (!IsFree)
            return;
        var way = contact.Point - Middle;
        if (way.Y < -0.5f * way.Length())
            Land();
        else if (IsSticky && contact.Other.Object.Get<Slime>() == null && Math.Abs(way.X) > Math.Abs(way.Y))
            Cling();
        Bumped?.Invoke(this);
    }

    protected override void OnCreated()
    {
        body.Bounce = IsSticky ? 0 : 0.7f;
        Object.Add(new CircleCollider(radius));
        Object.Add(body);
        Paper.Order = Usual;
        Object.Put("Paper", Paper, new Vector2(0, -radius));
        RestAgain();
    }

    protected override void Update()
    {
        if (IsFree)
            HopAbout();
        else if (finger != null)
            StickTo(finger.InWorld);
        Paper.Feel(body.Velocity - speed);
        speed = body.Velocity;
    }

    void HopAbout()
    {
        sinceHop += Clock.Delta;
        rest -= Clock.Delta;
        if (clings > 0 && (clings -= Clock.Delta) <= 0)
            body.GravityScale = hops.Weight;
        if (IsCalm)
            return;
        // One that lies on others, or hangs between them, gets away by itself.
        if ((stands && rest <= 0) || sinceHop > LongestRest)
            Hop();
        if (Middle.Y > Highest && body.Velocity.Y > 0)
            body.Velocity *= new Vector2(1, 0.5f);
    }

    void Hop()
    {
        body.Velocity = new Vector2(Chance.Range(-1f, 1) * hops.Aside, Chance.Range(hops.Up.Least, hops.Up.Most));
        RestAgain();
    }

    void Land()
    {
        body.Velocity *= new Vector2(0.2f, 1);
        if (!stands)
            rest = Chance.Range(hops.Rest.Least, hops.Rest.Most);
        stands = true;
    }

    // On a wall it hangs on for a moment before it slides down.
    void Cling()
    {
        (body.Velocity, body.GravityScale, clings) = (default, 0.1f, Clinging);
    }

    void StickTo(Vector2 touch)
    {
        var pull = touch - home;
        if (pull.Length() > Leash)
            pull *= Leash / pull.Length();
        var before = Middle;
        Object.Position = new Vector3(Vector2.Lerp(before, home + pull, Math.Min(1, 14 * Clock.Delta)), 0);
        Paper.Feel((Middle - before) * 12);
    }

    void RestAgain()
    {
        (stands, sinceHop) = (false, 0);
        rest = Chance.Range(hops.Rest.Least, hops.Rest.Most);
    }
}
