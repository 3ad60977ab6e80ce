namespace Corvanta.Games.Beetles.BeetleBotsGame;

/// <summary>What the beetles and their landing place sound like.</summary>
public enum BeetleBotAudioDB
{
    // Filled in by authoring/lines/make.
    BGMusic = 1,
    Helipad_Dialogue = 2,
    Tap = 3,
    Helipad_Tap = 4,
    Correct = 9,
    Collect = 10,
    Wrong = 11,
    TapOnColorBot = 12,
    Pop = 13,
    Move = 14,
    HelipadScale = 15,
    BeetleBotTap = 16,
    MovingTowardHelipad = 17,
    Ambient = 18,
    Rainbow = 19,
}
