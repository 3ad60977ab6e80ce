namespace Corvanta.Games.Empty;

/// <summary>What this game says and plays.</summary>
public enum EmptyGameAudioDB
{
    // Filled in by authoring/lines/make.
    Wake = 1,
    WakeHint = 2,
    Hat = 3,
    HatHint = 4,
    Miss = 5,
    Praise = 6,
    Goodbye = 7,
    Tap = 8,
    Drag = 9,
    Drop = 10,
    Right = 11,
    Music = 12,
    Hello = 13,
    Rustle = 14,
    Chirp = 15,
}
