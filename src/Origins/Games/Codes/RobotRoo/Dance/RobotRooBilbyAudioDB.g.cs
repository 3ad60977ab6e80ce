namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>What the bilby says, in the same order.</summary>
public enum RobotRooBilbyAudioDB
{
    // Filled in by authoring/lines/make.
    BilbyChallenge1 = 31,
    BilbyChallenge2 = 32,
    BilbyChallenge3 = 33,
    BilbyCodeBlocks = 34,
    BilbyCodeHere = 35,
    BilbyController = 36,
    BilbyIntro = 37,
    BilbyRunCode = 38,
    BilbyTapPlay = 39,
    BilbyRunCodeScaffolding = 40,
    BilbyWakeRobot = 41,
    BilbyAgain = 42,
    BilbyDanceOn = 43,
}
