namespace Corvanta.Games.Trainer;

/// <summary>What this game says and plays.</summary>
public enum TrainerGameAudioDB
{
    // Filled in by authoring/lines/make.
    Greeting = 1,
    Goodbye = 2,
    Music = 3,
    Right = 4,
    Rustle = 5,
    Chirp = 6,
}
