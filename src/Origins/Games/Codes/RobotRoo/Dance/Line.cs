namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>What kangaroo and bilby both say, each in words of its own, in the order of their tables.</summary>
enum Line
{
    Challenge1,
    Challenge2,
    Challenge3,
    CodeBlocks,
    CodeHere,
    Controller,
    Intro,
    RunCode,
    TapPlay,
    RunCodeScaffolding,
    WakeRobot,
    Again,
    DanceOn,
}
