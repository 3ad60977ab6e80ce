using static Corvanta.Games.Words.Wormy.OriginAudioDataWormy;

namespace Corvanta.Games.Words.Wormy;

/// <summary>
/// A paper concertina that crawls on until it bumps into something. Its head goes where it is steered, and its folds
/// follow on the same way.
/// </summary>
/// <param name="words">So many has it eaten before: each has made it longer.</param>
sealed class Worm(Actor head, int words) : Component
{
    /// <summary>So near to something, it can eat it.</summary>
    public const float Reach = 1.2f;

    const int Order = 30;
    const int FoldsAtBirth = 11;
    const int FoldsOfAWord = 2;
    const float FoldsApart = 0.37f;
    const float Neck = 0.62f;

    // Of the way that is kept, in units between two points.
    const float Grain = 0.08f;
    const float StepLength = 0.6f;
    const float SecondsOfSpeed = 3;

    // Of two headings, how nearly they are one.
    const float SameWay = 0.9f;

    static readonly float[] paces = [2, 2.9f, 4];

    readonly List<Vector2> way = [];
    readonly List<SpriteRenderer> folds = [];
    readonly List<float> gulps = [];
    double steeredAt;
    double awakeAt;
    float crawled;
    int gear;

    Vector2? goal;

    /// <summary>It has run into the edge of the path.</summary>
    public Action? Bumped { get; set; }

    public Action? FellAsleep { get; set; }

    public bool IsCrawling => goal != null;

    /// <summary>Somebody else moves its folds.</summary>
    public bool IsLed { get; set; }

    /// <summary>What is put there is hidden by its folds.</summary>
    public bool LiesOn(Vector2 place) =>
        folds.Exists(fold =>
            fold.Object.IsOn && Vector2.Distance(fold.Object.Position.AsVector2(), place) < Stone.Radius
        );

    public bool IsAsleep => head.Doing == "doze";

    public Vector2 Heading { get; private set; } = Vector2.UnitX;

    public Actor Head => head;

    public IReadOnlyList<SpriteRenderer> Folds => folds;

    public Vector2 Place => Object.Position.AsVector2();

    /// <summary>The child has sent it there. Twice the same way, and it hurries.</summary>
    public void Steer(Vector2 place)
    {
        var (before, isSoon) = (Heading, IsCrawling && Clock.Time - steeredAt < SecondsOfSpeed);
        CrawlTo(place);
        gear = isSoon && Vector2.Dot(before, Heading) > SameWay ? Math.Min(gear + 1, paces.Length - 1) : 0;
        (
            gear == 0 ? Step
            : gear == 1 ? Faster
            : Fastest
        ).Play();
        steeredAt = Clock.Time;
    }

    /// <summary>Straight on. Over when it is there or has bumped into something, or the child has sent it elsewhere.</summary>
    public Beat CrawlTo(Vector2 place)
    {
        if (IsAsleep)
        {
            Snores.Stop();
            head.Play("idle");
        }
        goal = place;
        if (place != Place)
            Heading = Vector2.Normalize(place - Place);
        head.Gaze = Heading;
        if (MathF.Abs(Heading.X) > 0.1f)
            head.FacesLeft = Heading.X < 0;
        return Wait.Until(() => goal != place);
    }

    public void Stop() => (gear, goal) = (0, null);

    /// <summary>Something goes down, fold by fold.</summary>
    public void Swallow()
    {
        head.Play("chew");
        Eats.Play();
        gulps.Add(0);
    }

    /// <summary>By two folds, with a swell that runs down all of them.</summary>
    public void Grow()
    {
        Grows.Play();
        gulps.AddRange([0, -0.8f]);
        for (var i = 0; i < FoldsOfAWord; i++)
            AddFold();
    }

    /// <summary>Up, down, left or right, whichever is nearest.</summary>
    public static Vector2 Along(Vector2 way) =>
        MathF.Abs(way.X) > MathF.Abs(way.Y) ? new(MathF.Sign(way.X), 0) : new(0, way.Y > 0 ? 1 : -1);

    protected override void OnCreated()
    {
        Object.Add(head);
        head.Order = Order + 2;
        way.Add(Place);
        for (var i = 0; i < FoldsAtBirth + FoldsOfAWord * words; i++)
            AddFold();
    }

    protected override void Update()
    {
        if (Clock.Time - steeredAt > SecondsOfSpeed)
            gear = 0;
        // Whoever touches anything still thinks, and whoever is told something begins to.
        if (IsCrawling || Input.IsPressed || Ducking.IsAnyoneHeard())
            awakeAt = Clock.Time;
        if (goal is { } place)
            Advance(place, paces[gear] * Clock.Delta);
        else if (!IsLed && !IsAsleep && Clock.Time > awakeAt + Patience.BetweenBreaths && way.Count > 1)
            FallAsleep();
        for (var i = gulps.Count - 1; i >= 0; i--)
            if ((gulps[i] += 4 * Clock.Delta) > folds.Count * FoldsApart + 2)
                gulps.RemoveAt(i);
        if (!IsLed)
            PlaceFolds();
    }

    void Advance(Vector2 place, float distance)
    {
        if (Vector2.Dot(place - Place, Heading) <= distance)
        {
            Stop();
            return;
        }
        var next = Place + distance * Heading;
        if (!Pavement.Field.Contains(next) && Vector2.Dot(next - Pavement.Field.Closest(next), Heading) > 0)
        {
            Bump();
            return;
        }
        Object.Position = new Vector3(next, Object.Position.Z);
        while (Vector2.Distance(way[^1], next) >= Grain)
            way.Add(way[^1] + Grain * Vector2.Normalize(next - way[^1]));
        // It is no longer than this, and may grow by a word.
        var kept = (int)((Neck + FoldsApart * (folds.Count + FoldsOfAWord + 1)) / Grain);
        if (way.Count > 2 * kept)
            way.RemoveRange(0, way.Count - kept);
        var steps = MathF.Floor(crawled / StepLength);
        crawled += distance;
        if (MathF.Floor(crawled / StepLength) > steps)
            Step.Play();
    }

    void Bump()
    {
        Stop();
        Bumps.Play();
        Bumped?.Invoke();
        head.Play("bump");
        Particles.Burst(ParticleKind.Stars with { Burst = 5 }, Place + 0.7f * Heading);
    }

    void FallAsleep()
    {
        head.Play("doze");
        Snores.Play();
        FellAsleep?.Invoke();
    }

    void AddFold()
    {
        var fold = new SpriteRenderer(Pavement.Folds[folds.Count % 2]) { Order = Order - folds.Count };
        new StageObject($"Fold {folds.Count}").Add(fold);
        fold.Object.IsOn = false;
        folds.Add(fold);
    }

    void PlaceFolds()
    {
        for (var i = 0; i < folds.Count; i++)
        {
            // It pulls itself together and stretches as it goes.
            var stretch = IsCrawling ? 0.07f * MathF.Sin(2.2f * crawled * MathF.Tau / 2 - 0.9f * i) : 0;
            var behind = Neck + FoldsApart * i + stretch;
            var fold = folds[i].Object;
            fold.IsOn = behind / Grain < way.Count - 1;
            if (!fold.IsOn)
                continue;
            var (before, after) = (Behind(behind - 0.12f), Behind(behind + 0.12f));
            fold.Position = new Vector3(Behind(behind), 0);
            fold.LocalAngle = AngleOf(before - after) + Tilt(i);
            var size = SizeOf(i) * (1 + gulps.Sum(gulp => Swell(gulp - FoldsApart * i)));
            fold.LocalScale = new Vector3(size, size, 1);
        }
    }

    /// <summary>It tapers off to its tail.</summary>
    public float SizeOf(int fold) => 0.55f + 0.45f * Math.Min(1, (folds.Count - fold) / 7f);

    /// <summary>Its folds lie crosswise, a little askew.</summary>
    public static float Tilt(int fold) => fold % 2 == 0 ? 7 : -7;

    public static float AngleOf(Vector2 way) => float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));

    static float Swell(float distance) => 0.4f * MathF.Exp(-4 * distance * distance);

    Vector2 Behind(float distance)
    {
        var sinceLast = Vector2.Distance(way[^1], Place);
        if (distance <= sinceLast)
            return Vector2.Lerp(Place, way[^1], sinceLast > 0 ? Math.Max(0, distance) / sinceLast : 0);
        var back = (distance - sinceLast) / Grain;
        var index = way.Count - 1 - (int)back;
        return index < 1 ? way[0] : Vector2.Lerp(way[index], way[index - 1], back % 1);
    }
}
