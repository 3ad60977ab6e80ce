namespace Corvanta.Origin.VedudRedo;

/// <summary>What Vedud says by himself.</summary>
public enum Dialogues
{
    // Filled in by authoring/lines/make.
    FingerDown = 1,
    TapAndHold = 2,
    WrongAnswer = 3,
    TryAgain = 4,
    Mechanic = 5,
    MakeFriends = 6,
    HelpRobot = 7,
    LiftFinger = 8,
    PowerfulVoice = 9,
    BoardExplanation = 10,
    DontKnow = 11,
    DontKnowDetected = 12,
    GoogleZero = 13,
    VedudIntro = 14,
    Incorrect = 15,
    JumpDetected = 16,
    ProcessingNow = 17,
    SpeakLoudly = 19,
    TapBoard = 20,
    HelpToJump = 21,
    EarMuffs = 22,
    Together = 23,
    Understood = 24,
    HeardAll = 25,
    JumpLater = 26,
    StayOrGo = 27,
    ClimbOn = 28,
}
