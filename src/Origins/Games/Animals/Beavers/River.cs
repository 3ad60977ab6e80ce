using static Corvanta.Games.Animals.Beavers.OriginAudioDataDamBeavers;

namespace Corvanta.Games.Animals.Beavers;

/// <summary>It carries the logs, turns them in its eddies, and has them knock against each other.</summary>
sealed class River : Component
{
    const float Pull = 1.8f;
    const float Water = 1.5f;
    const float Push = 22;
    const float Eddy = 0.32f;
    const float HardKnock = 0.9f;
    const float BetweenKnocks = 0.5f;
    const float Thickness = 1.2f;

    // What somebody reaches for waits a little, for hands that are slow with a mouse.
    const float Reaching = 2;
    const float Waiting = 0.2f;

    // Under the banks it is quicker: the log that fits is soon to be seen again.
    const float Rapids = 3;

    // So far it goes there.
    static readonly Box beyond = new(Screen.Spot(40, 1110), Screen.Spot(1820, 850));

    // From there, quick water carries them past everything.
    static readonly Vector2[] upstream = [Screen.Spot(1380, 885), Screen.Spot(1240, 1085)];

    readonly Dictionary<FloatingLog, Vector2> before = [];
    double nextKnock;

    public List<FloatingLog> Logs { get; } = [];

    /// <summary>
    /// In units a second, to the left. What it carries away under one bank comes back under the other; at 0 the logs lie
    /// in their berths.
    /// </summary>
    public float Flow { get; set; }

    /// <summary>The hand is showing it, and has to find it where it was.</summary>
    public FloatingLog? Shown { get; set; }

    /// <summary>Where nobody lies yet.</summary>
    public int FreeBerth() =>
        Enumerable.Range(0, Valley.Berths.Count).FirstOrDefault(berth => !Logs.Exists(log => log.Berth == berth));

    /// <summary>Where a log that is thrown comes down.</summary>
    public Vector2 LandingOf(FloatingLog log) =>
        Flow > 0 ? upstream[log.Berth % upstream.Length] : Valley.Berths[log.Berth];

    protected override void Update()
    {
        if (Clock.Delta <= 0)
            return;
        foreach (var log in Logs)
            if (log.IsAfloat)
                Carry(log);
            else if (log.IsHeld)
                log.Drift = (log.Place - before.GetValueOrDefault(log, log.Place)) / Clock.Delta;
        for (var one = 0; one < Logs.Count; one++)
        for (var other = 0; other < one; other++)
            Part(Logs[one], Logs[other]);
        before.Clear();
        foreach (var log in Logs)
            before[log] = log.Place;
    }

    void Carry(FloatingLog log)
    {
        var time = 0.35f * (float)Clock.Time;
        var eddy = new Vector2(Noise.At(time, log.Berth) - 0.5f, Noise.At(time, log.Berth + 9) - 0.5f);
        var goal = LandingOf(log) + 2 * Eddy * eddy;
        if (log == Shown)
            (goal, log.Drift) = (log.Place, default);
        else if (Flow > 0)
            goal.X = log.Place.X - Flow * Water / Pull * PaceOf(log);
        log.Drift = (log.Drift + Pull * Clock.Delta * (goal - log.Place)) * MathF.Exp(-Water * Clock.Delta);
        var place = (Flow > 0 ? beyond : Valley.Stream).Closest(log.Place + Clock.Delta * log.Drift);
        if (place.X <= beyond.Min.X)
            place.X = beyond.Max.X;
        log.Object.Position = new Vector3(place, log.Object.Position.Z);
    }

    static float PaceOf(FloatingLog log) =>
        Vector2.Distance(log.Place, Input.InWorld) < Reaching ? Waiting
        : Valley.Stream.Contains(log.Place) ? 1
        : Rapids;

    // Two that overlap push each other away, and only what floats gives way.
    void Part(FloatingLog one, FloatingLog other)
    {
        if (!(one.IsAfloat || one.IsHeld) || !(other.IsAfloat || other.IsHeld))
            return;
        var way = one.Place - other.Place;
        var reach = new Vector2((one.Width + other.Width) / 2, Thickness);
        // They are as good as square: each goes the shorter way out.
        var overlap = Vector2.One - Vector2.Abs(way) / reach;
        var nearness = Math.Min(overlap.X, overlap.Y);
        if (nearness <= 0)
            return;
        way = overlap.X < overlap.Y ? new(way.X < 0 ? -1 : 1, 0) : new(0, way.Y < 0 ? -1 : 1);
        if ((one.Drift - other.Drift).Length() > HardKnock && Clock.Time >= nextKnock)
        {
            nextKnock = Clock.Time + BetweenKnocks;
            Knock.Play();
            one.Rock();
            other.Rock();
        }
        var push = Push * nearness * Clock.Delta * way;
        if (one.IsAfloat)
            one.Drift += push;
        if (other.IsAfloat)
            other.Drift -= push;
    }
}
