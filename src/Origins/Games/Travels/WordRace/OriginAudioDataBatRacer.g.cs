namespace Corvanta.Games.Travels.WordRace;

/// <summary>What is heard in a race, on wheels or on wings.</summary>
public enum OriginAudioDataBatRacer
{
    // Filled in by authoring/lines/make.
    Music = 1,
    ChoosingMusic = 2,
    FinishMusic = 3,
    Engine = 4,
    PageTurns = 5,
    Taken = 6,
    Tap = 7,
    CardsCome = 8,
    Right = 9,
    Bump = 10,
    Splash = 11,
    Ramp = 12,
    Animal = 13,
    Confetti = 14,
    CountDown = 15,
    Choose = 16,
    Hello = 17,
    First = 18,
    Second = 19,
    Third = 20,
    Arrived = 21,
    Call = 22,
    Begins = 23,
    Cone = 24,
}
