namespace Corvanta.Games.Words.Windows;

/// <summary>What the two streets say and play.</summary>
public enum WindowsAudioDB
{
    // Filled in by authoring/lines/make.
    Music = 1,
    Ambience = 2,
    Opens = 3,
    Closes = 4,
    WindowAppears = 5,
    Wiggles = 6,
    Match = 7,
    FifthPair = 8,
    Toss = 9,
    NextHouse = 10,
    LightsOn = 11,
    PotFalls = 12,
    Finale = 13,
    Hello = 14,
    TapWindow = 15,
    TapAgain = 16,
    FindPicture = 17,
    TryThis = 18,
    PairFound = 19,
    OneLeft = 20,
    WhatsInside = 21,
    Yawns = 22,
    PillowFight = 23,
    Thump = 24,
}
