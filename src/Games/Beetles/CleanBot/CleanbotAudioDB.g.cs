namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>What the cleaning robot and its pictures sound like.</summary>
public enum CleanbotAudioDB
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
    ElevatorOpen = 8,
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
    ElevatorClose = 22,
    Item_s_pulsation = 23,
    CorrectAnswerHighlight = 25,
    RobotDance = 26,
}
