namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>What the elf, the baubles and the tree sound like.</summary>
public enum CleanbotHolidaysDB
{
    // Filled in by authoring/lines/make.
    BGM = 0,
    CleanbotWants = 1,
    HelpCleanBot = 2,
    ProgrammeComplete = 3,
    CartoonSlide = 4,
    ClickTap = 5,
    CorrectAnswer = 6,
    WrongAnswer = 7,
    DoorOpen = 8,
    Victory = 9,
    RobotCorrect = 10,
    LockedIn = 11,
    Clap = 12,
    HereItComes = 13,
    Popup = 14,
    Jump = 15,
    ImpactThudFall = 16,
    CandyFly = 17,
    RobotWrong = 18,
    ItemFlyBack = 19,
    BagEnter = 20,
    ArmFixBack = 21,
    DoorClose = 22,
    Item_s_Pulsation = 23,
    ElfJump = 24,
    CorrectAnswerHighlight = 26,
    SFX_ElfListen = 27,
    OpenPresent = 28,
}
