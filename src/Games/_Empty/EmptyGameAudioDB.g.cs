namespace Corvanta.Games.Empty;

/// <summary>What this game says and plays.</summary>
public enum EmptyGameAudioDB
{
    // Filled in by authoring/lines/make.
    Greeting = 1,
    Goodbye = 2,
    Tap = 3,
    Right = 4,
    Music = 5,
    Hello = 6,
    Rustle = 7,
    Chirp = 8,
}
