namespace Corvanta.Games.Toybox.ShortCircuitGame;

/// <summary>What the workshop sounds like.</summary>
public enum ShortCircuitDB
{
    // Filled in by authoring/lines/make.
    CabinetOpen = 0,
    CabinetClose = 1,
    Kachunk = 2,
    Tap = 4,
    CogLock = 5,
    Correct = 6,
    Wrong = 7,
    Jiggle = 8,
    ScreenLower = 9,
    ScreenUp = 10,
    RoboFix = 11,
    Win = 12,
    CogDrop = 13,
    LookDown = 14,
    RobotBroken = 15,
    FixMeUp = 16,
    OneMoreFix = 17,
    BGM = 19,
    RobotCorrectShort = 20,
    CorrectAnswerHighlight = 21,
    FallApart = 22,
}
