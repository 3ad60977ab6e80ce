namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>What the kangaroo says.</summary>
public enum RobotRooKangarooAudioDB
{
    // Filled in by authoring/lines/make.
    RooChallenge1 = 21,
    RooChallenge2 = 22,
    RooChallenge3 = 23,
    RooCodeBlocks = 24,
    RooCodeHere = 25,
    RooController = 26,
    RooIntro = 27,
    RooRunCode = 28,
    RooTapPlay = 29,
    RooRunCodeScaffolding = 30,
    RooWakeRobot = 31,
    RooAgain = 32,
    RooDanceOn = 33,
}
