namespace Corvanta.Games.Travels.WordRace;

/// <summary>
/// The course rolls towards the child, whose racer stays where it is. A finger makes it faster, and steers. Before a gate
/// it waits until the child has chosen a lane; then whoever steers nothing arrives, too.
/// </summary>
sealed class Road(Sprite ground, StageObject rider) : Component
{
    const float Rolling = 4.5f;
    const float Driving = 8;
    const float Boosted = 12.5f;
    const float Bumped = 3.5f;
    const float Careful = 2.5f;
    const float SpeedingUp = 14;
    const float Braking = 22;
    const float Sideways = 10;
    const float Edge = 4.7f;

    // So near to a gate it keeps to the middle of a lane, and so far from it it waits.
    const float NearGate = 3.4f;

    // From here on it keeps its lane, so that nobody runs into a pillar.
    const float Committed = 3;
    const float BeforeGate = 4.6f;

    // A racer is as high as this: nearer, it must be in the middle of an opening.
    const float Height = 1.9f;
    const float InSight = 6;

    // A finger has answered when it rests, or is lifted: it may come down anywhere, and slide. One that was down already when
    // the word came goes to another lane for that, or stays where it is for as long as it takes to read.
    const float ToRead = 7;
    const float ToRest = 0.4f;
    const float Trembling = 0.3f;

    readonly List<SpriteRenderer> stretches = [];
    double boostedUntil;
    double bumpedUntil;
    double choosesAt;
    float finger;
    float resting;
    bool isFresh;
    bool isMeant;
    int? stroked;
    int? laneInGate;
    bool isAhead;
    bool isChosen;

    /// <summary>The latest one.</summary>
    public Gate? Gate { get; private set; }

    /// <summary>Goes where the child steers, at the start's height.</summary>
    public StageObject Rider => rider;

    /// <summary>It has driven into the opening over this lane.</summary>
    public Action<int>? Entered { get; set; }

    public bool IsOpen { get; set; }

    public float Travelled { get; private set; }

    public float Speed { get; private set; }

    public float X { get; private set; }

    /// <summary>Units a second to the right.</summary>
    public float Slide { get; private set; }

    /// <summary>A finger is down.</summary>
    public bool IsHeld { get; private set; }

    /// <summary>It has come to a gate, and the child has not chosen.</summary>
    public bool IsWaiting => IsOpen && isAhead && !isChosen && Gap < BeforeGate + 0.5f;

    /// <summary>To the gate, if the child has not driven through it yet.</summary>
    public float Gap => isAhead ? Gate!.Foot - Travelled : float.MaxValue;

    int Lane => laneInGate ?? Course.LaneAt(finger);

    public void Take(float x)
    {
        (IsHeld, isFresh, stroked) = (true, true, null);
        finger = x;
        Mean();
    }

    /// <summary>Whoever taps its racer may only want to hear it: nothing wrong comes of that.</summary>
    public void TakeRacer()
    {
        (IsHeld, isFresh, resting, choosesAt, stroked) = (true, true, X, double.MaxValue, Lane);
        if (Lane == Gate?.RightLane)
            Mean();
    }

    public void Steer(float x)
    {
        var hasGone = isFresh ? Math.Abs(x - resting) > Trembling : Course.LaneAt(x) != Course.LaneAt(finger);
        finger = x;
        // A racer that is only stroked, or pulled a little, is not sent anywhere.
        if (Lane != stroked)
            stroked = null;
        if (hasGone && stroked == null)
            Mean();
    }

    public void LetGo()
    {
        isChosen |= isMeant;
        (IsHeld, isMeant) = (false, false);
    }

    void Mean()
    {
        (isMeant, resting, choosesAt) = (isFresh, finger, Clock.Time + ToRest);
        isChosen &= Gap < Committed;
    }

    public void StartIn(int lane) => X = finger = Course.MiddleOf(lane);

    /// <summary>There is something to choose, and nothing is chosen yet.</summary>
    public void Approach(Gate gate)
    {
        (Gate, isAhead, isChosen, choosesAt) = (gate, true, false, Clock.Time + ToRead);
        (isFresh, isMeant) = (false, false);
    }

    public void Boost(float seconds) => boostedUntil = Clock.Time + seconds;

    public void Bump(float seconds) => bumpedUntil = Clock.Time + seconds;

    /// <summary>The race is over: it rolls out in the middle.</summary>
    public void Halt() => (IsOpen, IsHeld, finger) = (false, false, 0);

    protected override void OnCreated()
    {
        foreach (var number in (int[])[0, 1])
            stretches.Add(Object.Put($"Stretch {number}", new SpriteRenderer(ground)).With(new Steering(this)));
        Lay();
    }

    protected override void Update()
    {
        isChosen |= IsHeld && Clock.Time > choosesAt;
        if (isChosen && Gap < Committed)
            laneInGate ??= Lane;
        else if (Gate?.IsNarrowAt(rider.Position.Y) != true)
            laneInGate = null;
        var middle = Course.MiddleOf(Lane);
        var wanted = WantedSpeed(isAside: Math.Abs(middle - X) > 0.3f);
        Speed = Course.Approach(Speed, wanted, (Speed < wanted ? SpeedingUp : Braking) * Clock.Delta);
        Travelled += Speed * Clock.Delta;
        var goal = IsHeld && Gap > NearGate && laneInGate == null ? Math.Clamp(finger, -Edge, Edge) : middle;
        var fastest = Sideways * (IsOpen ? Math.Min(1, Speed / Rolling + 0.4f) : 0.6f);
        Slide = Math.Clamp(8 * (goal - X), -fastest, fastest);
        X += Slide * Clock.Delta;
        Lay();
        if (Gap > 0)
            return;
        isAhead = false;
        Entered?.Invoke(Lane);
    }

    float WantedSpeed(bool isAside)
    {
        var free =
            Clock.Time < boostedUntil ? Boosted
            : IsHeld ? Driving
            : Rolling;
        // No gust of wind carries anybody into a gate that is not chosen.
        return !IsOpen ? 0
            : Clock.Time < bumpedUntil ? Bumped
            : !isAhead ? free
            : !isChosen ? Math.Clamp(2.5f * (Gap - BeforeGate), 0, free)
            : isAside && Gap < NearGate ? Math.Clamp(3 * (Gap - Height), 0, Careful)
            : Gap < InSight && Lane != Gate!.RightLane ? Careful
            : free;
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
