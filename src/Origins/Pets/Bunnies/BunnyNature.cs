namespace Corvanta.PetRoom;

/// <summary>
/// By what a child tells its bunny from the others. Most numbers say how often it does something: 1 is now and then, 0 never.
/// </summary>
/// <param name="Food">What it likes best.</param>
public sealed record BunnyNature(string Food)
{
    /// <summary>In the order of <see cref="PetBunny.Names"/>.</summary>
    public static BunnyNature[] All { get; } =
    [
        // Mop trips over her ears, and goes to everybody to cuddle.
        new("Apple")
        {
            Own = 3,
            Friends = 5,
            Looks = 2,
            Pitch = 1,
        },
        // Fizz cannot stand still.
        new("Carrot")
        {
            Own = 4,
            Hops = 7,
            Leaps = 3,
            Sits = 0,
            Naps = 0,
            Leap = 1.3f,
            Pause = 0,
            Rest = 0.3f,
            Pitch = 1.3f,
        },
        // Fern hides by playing a plant, and never hurries.
        new("Lettuce")
        {
            Own = 4,
            Sniffs = 4,
            Nibbles = 2,
            Friends = 0.5f,
            Leap = 0.7f,
            Pause = 0.25f,
            Rest = 2,
            Pitch = 0.9f,
        },
        // Dusk nods off wherever she stands.
        new("Radish")
        {
            Own = 5,
            Naps = 3,
            Hops = 1,
            Leaps = 0,
            Leap = 0.75f,
            Pause = 0.3f,
            Rest = 2.4f,
            Pitch = 0.72f,
        },
        // Puff sneezes, and startles everybody.
        new("Banana")
        {
            Own = 4,
            Washes = 3,
            Looks = 2,
            Leap = 0.8f,
            Rest = 1.2f,
            Pitch = 1.45f,
        },
        // Berry thinks of food.
        new("Strawberry")
        {
            Own = 4,
            Nibbles = 4,
            Sniffs = 3,
            Digs = 0,
            Pitch = 0.85f,
        },
        // Twirl dances, alone if need be.
        new("Peas")
        {
            Own = 3,
            Dances = 5,
            Leaps = 1.5f,
            Digs = 0,
            Rest = 0.7f,
            Pitch = 1.12f,
        },
        // Patch digs, is in every burrow, and plays tricks.
        new("Corn")
        {
            Own = 3,
            Digs = 3,
            Burrows = 4,
            Friends = 3,
            Looks = 0.5f,
            Leap = 1.1f,
            Pitch = 1.2f,
        },
    ];

    /// <summary>Its little act, which no other has.</summary>
    public float Own { get; init; }

    public float Looks { get; init; } = 1;
    public float Sniffs { get; init; } = 1;
    public float Washes { get; init; } = 1;
    public float Nibbles { get; init; } = 0.6f;
    public float Leaps { get; init; } = 0.6f;
    public float Digs { get; init; } = 0.4f;
    public float Dances { get; init; } = 0.5f;
    public float Hops { get; init; } = 3;
    public float Burrows { get; init; } = 0.9f;
    public float Friends { get; init; } = 1.6f;
    public float Naps { get; init; } = 0.25f;
    public float Sits { get; init; } = 1;

    /// <summary>The length of a hop on a lawn of size 1, in units.</summary>
    public float Leap { get; init; } = 0.95f;

    /// <summary>Seconds between two hops.</summary>
    public float Pause { get; init; } = 0.1f;

    /// <summary>At most so many seconds between two things that it does.</summary>
    public float Rest { get; init; } = 1.4f;

    /// <summary>Of its voice.</summary>
    public float Pitch { get; init; } = 1;
}
