/*
 * Moves an answer ball between two states held by its body: led by finger or tween after Catch,
 * and left to physics after Free or LetFly. Update watches a free ball that has a home: a thrown
 * one near the ring is caught and arrives, and one that has been free too long rolls home.
 * LateUpdate then only adjusts the picture, turning the leather, placing the shade and sizing the
 * figure. The arena supplies gravity, the sprite, the size high up and the say whether a throw
 * counts.
 */
using Sounds = Corvanta.Games.Party.DinoBallGame.DinoBallAudioDB;

namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>It is carried or thrown, bounces, and rolls home. Near the hoop it counts as a shot. Its emblem stays upright.</summary>
sealed class Ball(Arena arena, int number, Item means, Emblem? emblem) : CarriedAnswer(means), IContactEntered
{
    /// <summary>
    /// Glow, leather and tag take 20, 21 and 22, so the emblem's tag lies on top.
    /// </summary>
    const int Order = 20;
    const float Reach = 1.9f;
    const float LongestFlight = 2.6f;
    const float Kick = 9;

    /// <summary>
    /// The body itself doesn't turn; rolling is drawn on the leather alone, which keeps the emblem
    /// upright.
    /// </summary>
    readonly Body body = new()
    {
        Bounce = 0.74f,
        Frozen = BodyAxes.Turn,
        GravityScale = arena.Gravity,
    };
    readonly SpriteRenderer paper = new(arena.Ball(number)) { Order = Order + 1 };
    readonly SpriteRenderer glow = new(Pitch.Glow) { Order = Order };
    readonly SpriteRenderer shade = new(Pitch.Shade);
    StageObject figure = null!;
    Vector2? home;
    float lastX;
    double freeSince;
    /// <summary>
    /// Set when a drag completes and cleared by Catch, so a ball let go again by Free after a shot
    /// can't count twice.
    /// </summary>
    bool isThrown;

    public event Action? Touched;

    /// <summary>Of whoever throws it in: 0 is to the left.</summary>
    public int Side => Home?.X < 0 ? 0 : 1;

    public bool IsFree => body.Kind == BodyKind.Free;

    /// <summary>Where it comes to rest; without a home it bounces as long as it likes.</summary>
    public Vector2? Home
    {
        get => home;
        // OriginalPosition follows along; without a home it becomes the origin.
        set => (home, OriginalPosition) = (value, new Vector3(value ?? default, 0));
    }

    public override Beat Read() => emblem?.Read() ?? Wait.Frame;

    public Tween Pulse() => this.PunchScale(0.18f, 0.6f, vibrato: 4);

    public override void Show(Help help) => (Help, glow.Object.IsOn) = (help, help == Help.PointOut);

    public Tween Vanish() => this.ScaleTo(0, 0.3f).Then(() => Object.IsOn = false);

    /// <summary>From now on it is led.</summary>
    public void Catch() => (isThrown, body.Kind) = (false, BodyKind.Moved);

    /// <summary>From now on it falls.</summary>
    public void Free(Vector2 velocity)
    {
        freeSince = Clock.Time;
        body.Kind = BodyKind.Free;
        body.Velocity = velocity;
    }

    /// <summary>
    /// Catch comes first, or physics would pull against the tween. Without a home the target is
    /// where the ball already is.
    /// </summary>
    public Beat RollHome()
    {
        Catch();
        return Object.MoveTo(Home ?? Object.Position.AsVector2(), 0.5f).Eased(Ease.OutSine);
    }

    public void OnContactEntered(Contact contact)
    {
        if (body.Velocity.Length() > 1)
            Sounds.SFX_BallDrop.Play();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (InteractionScale, OriginalSize) = (1.1f, Vector3.One);
        Object.Add(new CircleCollider { Radius = Pitch.BallRadius });
        Object.Add(body);
        // The figure holds what grows and shrinks with height. The shade hangs on the ball's own
        // object, outside that scaling.
        figure = new StageObject("Figure", Object);
        figure.Put("Glow", glow).Object.IsOn = false;
        glow.TurnTo(20, 1.2f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        figure.Put("Leather", paper);
        if (emblem != null)
            figure.Put("Tag", new SpriteRenderer(Pitch.Tag) { Order = Order + 2 }).Object.Put("Emblem", emblem);
        Object.Put("Shade", shade);
        lastX = Object.Position.X;
    }

    protected override void OnStartPointerDown()
    {
        Catch();
        Touched?.Invoke();
        Sounds.SFX_Tap.Play();
        base.OnStartPointerDown();
    }

    protected override void OnDragComplete()
    {
        LetFly();
        isThrown = true;
    }

    protected override void OnDragPointerUpComplete()
    {
        // A ball without a home is tossed up with a random sideways push. The other branch leaves
        // isThrown alone, so this release doesn't make it a throw.
        if (Home == null)
            Free(new Vector2(Chance.Range(-2f, 2f), Kick));
        else
            LetFly();
    }

    protected override void Update()
    {
        if (!IsFree || Home == null)
            return;
        // Whatever falls past the hoop later on has not been thrown at it.
        if (isThrown && arena.Takes(this) && Vector2.Distance(Object.Position.AsVector2(), Pitch.Ring) < Reach)
        {
            // Being led again, the ball is skipped by the next Update and doesn't arrive a second
            // time.
            Catch();
            Arrive();
        }
        else if (Clock.Time - freeSince > LongestFlight)
            RollHome();
    }

    protected override void LateUpdate()
    {
        base.LateUpdate();
        var place = Object.Position;
        // Distance over radius is the angle in radians: rolling one radius to the right turns the
        // leather about 57 degrees clockwise, hence the minus.
        paper.Object.LocalAngle -= float.RadiansToDegrees((place.X - lastX) / Pitch.BallRadius);
        lastX = place.X;
        var height = Math.Max(0, place.Y - Pitch.Ground - Pitch.BallRadius);
        shade.Object.Position = new Vector3(place.X, Pitch.Ground, place.Z);
        // The shade is full size on the ground and half as wide at a height of 5.
        shade.Object.LocalScale = new Vector3(1 / (1 + height * 0.2f));
        var size = float.Lerp(1, arena.SizeFarUp, Math.Min(1, height / Pitch.FarUp));
        figure.LocalScale = new Vector3(size, size, 1);
    }

    // As fast as the finger was.
    void LetFly()
    {
        // Unlike Free, this sets no velocity, so the one the body already has carries on.
        freeSince = Clock.Time;
        body.Kind = BodyKind.Free;
    }
}
