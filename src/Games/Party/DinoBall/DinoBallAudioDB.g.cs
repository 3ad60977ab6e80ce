namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>What is heard on the ball court.</summary>
public enum DinoBallAudioDB
{
    // Filled in by authoring/lines/make.
    SFX_BGMusic = 1,
    SFX_BallDrop = 2,
    SFX_BallShoot = 3,
    SFX_Bounce = 4,
    SFX_Correct = 5,
    Dialogue_CorrectAnswer_1 = 6,
    Dialogue_CorrectAnswer_2 = 7,
    SFX_DinoCheer = 8,
    SFX_DinoGive = 9,
    SFX_DinoReady = 10,
    Dialogue_InstructionalDialogue = 11,
    SFX_Miss = 12,
    SFX_Shot = 13,
    SFX_SlideSports = 14,
    SFX_Tap = 15,
    SFX_Victory = 16,
    Dialogue_VictoryDialogue = 17,
    Dialogue_WrongAnswer = 18,
    Dialogue_WrongAnswerScaffolding = 19,
    Dialogue_WrongAnswer2 = 20,
    SFX_ScaleUp = 21,
    SFX_ZoomOut = 22,
    SFX_CowHop = 23,
    SFX_NextCurriculum = 24,
    SFX_DinoSlideUp = 25,
    SFX_DinoSlideDown = 26,
    SFX_BallDropped = 27,
    Dialogue_CorrectAnswer_3 = 28,
    SFX_Moo = 29,
    SFX_Gallop = 30,
    SFX_Leap = 31,
}
