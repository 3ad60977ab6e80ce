namespace Corvanta.Games.Travels.WordRace;

/// <summary>
/// The course rolls towards the child, whose racer stays where it is. A finger makes it faster, and pulls it aside. Nothing
/// is decided as long as it is down: before a gate the racer waits, and drives in only once it has been let go. Until it is
/// inside, the child may still take hold of it.
/// </summary>
sealed class Road(Sprite ground, StageObject rider) : Component
{
    const float Rolling = 4.5f;
    const float Driving = 8;
    const float Boosted = 12.5f;
    const float Bumped = 3.5f;
    const float Careful = 3;
    const float Backing = -4;
    const float SpeedingUp = 14;
    const float Braking = 22;
    const float Sideways = 10;
    const float Edge = 4.7f;
    const int Middle = 1;

    // So far from a gate it waits, and so near to the wall it can still go aside.
    const float BeforeGate = 4.6f;
    const float AtWall = 2.2f;

    // From here on the child sees where it goes, and has the time to think again: before each opening alike.
    const float InSight = 6;

    // Whoever taps on and on has not looked at the word yet.
    const float ToLook = 0.6f;

    // The way into an opening begins before it.
    const float Threshold = 1;

    // The racer is as high as this, and the cards hang as low as that.
    static readonly float racer = Course.Start.Y + 2;
    static readonly float cards = Screen.Spot(0, 345).Y;

    readonly List<SpriteRenderer> stretches = [];
    double boostedUntil;
    double bumpedUntil;
    readonly Dictionary<Pointer, Grip> fingers = [];
    Grip? grip;
    double quietSince;
    bool hasLooked;
    int lane;
    bool isSent;
    bool isAhead;

    /// <summary>The latest one.</summary>
    public Gate? Gate { get; private set; }

    /// <summary>Goes where the child steers, at the start's height.</summary>
    public StageObject Rider => rider;

    /// <summary>It has driven into the opening over this lane.</summary>
    public Action<int>? Entered { get; set; }

    public bool IsOpen { get; set; }

    /// <summary>
    /// The hand shows the way, or goes it. Meanwhile, whoever touches the course has not chosen anything, unless it is just that
    /// way.
    /// </summary>
    public Func<bool> IsLed { get; init; } = static () => false;

    public float Travelled { get; private set; }

    public float Speed { get; private set; }

    public float X { get; private set; }

    /// <summary>Units a second to the right.</summary>
    public float Slide { get; private set; }

    /// <summary>A finger is down.</summary>
    public bool IsHeld => grip != null;

    /// <summary>It has come to a gate, and the child has not chosen.</summary>
    public bool IsWaiting => IsOpen && !isSent && Gap < BeforeGate + 0.5f;

    /// <summary>To the gate, if the child has not driven through it yet.</summary>
    public float Gap => isAhead ? Gate!.Foot - Travelled : float.MaxValue;

    /// <summary>The opening into which it drives, or will drive once it is let go.</summary>
    public int? Goal =>
        !isAhead ? null
        : isSent ? Meant ?? lane
        : Meant;

    /// <summary>In which it belongs, or to which it is being led.</summary>
    public int Lane => grip?.Lane ?? lane;

    // Before the child has looked, it goes to a lane and no further, whether that is the right one or not.
    int? Meant => hasLooked && grip != null && (Lane != lane || grip.IsForward(Ahead)) ? Lane : null;

    float Wish => Math.Clamp(grip?.X ?? Course.MiddleOf(lane), -Edge, Edge);

    // At this height begin the openings and the cards.
    float Ahead => Math.Clamp(Course.Start.Y + Gap - Threshold, racer, cards);

    /// <summary>A finger has come down.</summary>
    public void Take(Pointer pointer, bool isOnRacer)
    {
        if (IsLed() && !pointer.IsHelping && (isOnRacer || !IsOnWay(pointer)))
            return;
        grip = fingers[pointer] = new Grip(pointer, lane, isOnRacer, Ahead);
        Stir();
    }

    /// <summary>Of several fingers, the child's own that moves is the one that counts.</summary>
    public void Steer(Pointer pointer)
    {
        if (!IsOpen || IsLed() && !pointer.IsHelping)
            return;
        if (!fingers.TryGetValue(pointer, out var moving))
            moving = fingers[pointer] = new Grip(pointer, lane, isOnRacer: true, Ahead);
        if (!pointer.IsHelping)
            grip = moving;
    }

    public void LetGo(Pointer pointer)
    {
        if (!fingers.Remove(pointer, out var lifted) || lifted != grip)
            return;
        // What was only shown goes home, where the child looks for it.
        if (pointer.Touch is not { WasInterrupted: true })
            (isSent, lane) = (isSent || Meant != null, Lane);
        grip = null;
        Stir();
    }

    public void StartIn(int start) => X = Course.MiddleOf(lane = start);

    /// <summary>There is something to choose, and nothing is chosen yet.</summary>
    public void Approach(Gate gate)
    {
        Gate = gate;
        isAhead = true;
        isSent = false;
        lane = Lane;
        (hasLooked, quietSince) = (false, Clock.Time);
        grip?.Rest();
    }

    public void Boost(float seconds) => boostedUntil = Clock.Time + seconds;

    public void Bump(float seconds) => bumpedUntil = Clock.Time + seconds;

    /// <summary>The race is over: it rolls out in the middle.</summary>
    public void Halt() => (IsOpen, grip, lane) = (false, null, Middle);

    protected override void OnCreated()
    {
        foreach (var number in (int[])[0, 1])
            stretches.Add(Object.Put($"Stretch {number}", new SpriteRenderer(ground)).With(new Steering(this)));
        Lay();
    }

    protected override void Update()
    {
        hasLooked |= Clock.Time > quietSince + ToLook;
        if (Gap < InSight && Meant == null)
            grip?.ComeToGate();
        var wanted = WantedSpeed();
        Speed = Course.Approach(Speed, wanted, (Speed < wanted ? SpeedingUp : Braking) * Clock.Delta);
        Travelled += Speed * Clock.Delta;
        // Nobody runs into a pillar.
        var goal = Gate?.IsNarrowAt(rider.Position.Y) == true ? Course.MiddleOf(Course.LaneAt(X)) : Wish;
        var fastest = Sideways * Math.Clamp(Speed / Rolling, 0.6f, 1);
        Slide = Math.Clamp(8 * (goal - X), -fastest, fastest);
        X += Slide * Clock.Delta;
        Lay();
        if (Gap > 0)
            return;
        // From the middle, the next word may belong to any opening.
        (isAhead, lane) = (false, Middle);
        Entered?.Invoke(Course.LaneAt(X));
    }

    bool IsOnWay(Pointer finger) =>
        isAhead && Course.IsOn(finger.InWorld.X) && Course.LaneAt(finger.InWorld.X) == Gate!.RightLane;

    // At a gate it makes no difference how fast somebody taps.
    void Stir()
    {
        if (!IsWaiting)
            quietSince = Clock.Time;
    }

    float WantedSpeed()
    {
        var free =
            Clock.Time < bumpedUntil ? Bumped
            : Clock.Time < boostedUntil ? Boosted
            : IsHeld ? Driving
            : Rolling;
        if (!IsOpen || !isAhead)
            return IsOpen ? free : 0;
        // Whoever taps once more where it goes already does not hold it up.
        var isDriving = isSent && Lane == lane && (Meant != null || grip is not { IsOnRacer: true });
        var isAside = Math.Abs(Course.MiddleOf(Lane) - X) > 0.3f;
        var halt =
            !isDriving ? BeforeGate
            : isAside ? AtWall
            : float.MinValue;
        var fastest = isDriving && Gap < InSight ? Careful : free;
        return Math.Clamp(2.5f * (Gap - halt), isAside && Gap < AtWall ? Backing : 0, fastest);
    }

    // Two stretches take turns, so that it never ends. Every second one is mirrored: where they meet, they are alike.
    void Lay()
    {
        rider.Position = Course.Start.AtX(X, 0);
        Object.Position = new Vector3(0, Course.Start.Y - Travelled, 0);
        var upper = (int)MathF.Ceiling((Course.Corner.Y - Object.Position.Y) / Course.Stretch);
        foreach (var (number, stretch) in stretches.Index())
        {
            var top = upper - number;
            var isMirrored = top % 2 != 0;
            var corner = (isMirrored ? top - 1 : top) * Course.Stretch;
            // With the whole object, so that a finger finds it where it is seen.
            stretch.Object.LocalScale = new Vector3(1, isMirrored ? -1 : 1, 1);
            stretch.Object.LocalPosition = new Vector3(Course.Corner.X, corner, 0);
        }
    }
}
