namespace Corvanta.Stage;

/// <summary>The theatre's dice. The same seed gives the same run.</summary>
public static class Chance
{
    static Random Generator => Theatre.Keep<Dice>().Generator;

    /// <summary>From 0 up to, but never, 1.</summary>
    public static float Value => Generator.NextSingle();

    /// <summary>A whole number from <paramref name="low"/> up to, but never, <paramref name="high"/>.</summary>
    public static int Range(int low, int high) => high > low ? Generator.Next(low, high) : low;

    public static float Range(float low, float high) => float.Lerp(low, high, Value);

    public static T Pick<T>(IReadOnlyList<T> choices) => choices[Range(0, choices.Count)];

    /// <summary>A generator of one's own, so that sparks and blinks do not change what a game draws next.</summary>
    public static Random NewGenerator() => new(Theatre.Keep<Dice>().Seeds.Next());

    public static void Reseed(int seed) => Theatre.Keep<Dice>().Generator = new Random(seed);

    sealed class Dice
    {
        public Dice()
        {
            Seeds = Theatre.Current.Options.Seed is { } seed ? new Random(seed) : new Random();
            Generator = new Random(Seeds.Next());
        }

        public Random Seeds { get; }
        public Random Generator { get; set; }
    }
}
