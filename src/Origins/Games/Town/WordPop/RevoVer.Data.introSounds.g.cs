namespace Corvanta.Games.Town.WordPop;

/// <summary>The practice before the first flight, and the hint for who hesitates.</summary>
public enum PopLines
{
    // Filled in by authoring/lines/make.
    Hello = 0,
    Wobbling = 1,
    CanYouHold = 2,
    HeldStill = 3,
    HoldYourEars = 4,
    SeeThemWiggle = 6,
    OtherSide = 7,
    Ready = 10,
    BoltFills = 11,
    RoundPressed = 12,
    RoundReleased = 15,
    RoundStays = 16,
}
