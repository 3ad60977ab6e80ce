namespace Corvanta;

/// <summary>
/// The dice of the newer half. With the seed from the log and the same calls, a run can be played again.
/// </summary>
public static class RandomGenerator
{
    public static int Seed => Kept.Seed;

    /// <summary>How often the generator was handed out since it was seeded.</summary>
    public static int RandomTick => Kept.Tick;

    /// <summary>From 0 up to, but never, 1.</summary>
    public static float value => MathF.Min(Range(0f, 1f), MathF.BitDecrement(1));

    /// <summary>Points gather towards the centre.</summary>
    public static Vector2 insideUnitCircle
    {
        get
        {
            var radius = value;
            var (sine, cosine) = MathF.SinCos(Range(-MathF.PI, MathF.PI));
            return radius * new Vector2(cosine, sine);
        }
    }

    static State Kept => Theatre.Keep<State>();

    public static Random GetRandomObject()
    {
        if (Kept.Generator == null)
            Initialize();
        Kept.Tick++;
        return Kept.Generator!;
    }

    /// <summary>Begins the seed's numbers again.</summary>
    public static void Initialize()
    {
        Log.Info($"Random seed {Seed}");
        (Kept.Generator, Kept.Tick) = (new Random(Seed), 0);
    }

    public static void SetSeed(int seed)
    {
        Kept.Seed = seed;
        Initialize();
    }

    /// <summary>A whole number from <paramref name="min"/> up to, but never, <paramref name="max"/>.</summary>
    public static int Range(int min, int max) => GetRandomObject().Next(min, max);

    public static float Range(float min, float max) => (float)(GetRandomObject().NextDouble() * (max - min) + min);

    /// <summary>Whatever is drawn in there, with these dice or the theatre's, comes out the same for the same seed.</summary>
    public static T Replay<T>(int seed, Func<T> draw)
    {
        var (generator, tick, next) = (Kept.Generator, Kept.Tick, Chance.Range(0, int.MaxValue));
        Kept.Generator = new Random(seed);
        Chance.Reseed(seed);
        try
        {
            return draw();
        }
        finally
        {
            (Kept.Generator, Kept.Tick) = (generator, tick);
            Chance.Reseed(next);
        }
    }

    /// <summary>Dice for <see cref="Workers.RunWith"/>, fixed by one throw of these.</summary>
    public static object ForWorker() => ForWorker(GetRandomObject().Next());

    /// <summary>The same dice once more.</summary>
    public static object ForWorker(int seed) => new State(seed) { Generator = new Random(seed) };

    sealed class State(int seed)
    {
        // Drawn from the theatre's dice, so that --seed fixes these too.
        public State()
            : this(Chance.NewGenerator().Next(1000)) { }

        public int Seed { get; set; } = seed;
        public Random? Generator { get; set; }
        public int Tick { get; set; }
    }
}
