namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>What robots, ducklings and their keepers say and play.</summary>
public static class RoboRepeatAudioDB
{
    public enum Clips
    {
        // Filled in by authoring/lines/make.
        SFX_BGM = 1,
        SFX_Belt = 2,
        Robo_Repeat_CartoonFallFast = 3,
        SFX_Correct = 4,
        SFX_ElectricAppear = 5,
        SFX_Flyback = 6,
        SFX_Incorrect = 7,
        SFX_LockIn = 8,
        Robo_Repeat_MechanicalOut = 9,
        SFX_PlatformIn = 10,
        Dialogue_RoboInstruct = 11,
        Dialogue_RoboIntro = 12,
        SFX_RoboLocked = 13,
        Dialogue_RoboOutro = 14,
        SFX_Tap = 15,
        SFX_WipeDown = 16,
        SFX_WipeUp = 17,
        Dialogue_DuckGnome1 = 18,
        Dialogue_DuckGnome2 = 19,
        SFX_Quack = 20,
        SFX_Wave = 21,
        SFX_ScaleUp = 22,
        SFX_PlatformOut = 23,
        SFX_FadeIn = 24,
        SFX_Correct2 = 25,
        SFX_Topple = 26,
    }
}
