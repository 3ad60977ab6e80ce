namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>What the game says and plays.</summary>
public static class EnergyGirlAudioDB
{
    public enum Clips
    {
        // Filled in by authoring/lines/make.
        Dialogue_AnotherWord = 1,
        Dialogue_AnotherOne = 2,
        Dialogue_GettingSmaller = 3,
        Dialogue_HelpMeFly = 4,
        Dialogue_SaveTheDay = 5,
        Dialogue_SetFree = 6,
        Dialogue_TooFast = 7,
        SFX_BG = 8,
        SFX_EnergyBlast = 9,
        SFX_EnergyPulse = 10,
        SFX_Explosion = 14,
        SFX_Flying = 15,
        SFX_GenericFanfare = 16,
        SFX_LowRumble = 17,
        SFX_Shrink = 18,
        SFX_SmallBlast = 19,
        SFX_Swipe = 20,
        SFX_Tap = 21,
        SFX_TapOnMe = 22,
        SFX_Woosh = 23,
        SFX_EnergyTeleport = 24,
        SFX_EnergyScale = 25,
        SFX_EnergyShake = 26,
        SFX_MoveOnTrack = 27,
        SFX_MoveOffTrack = 28,
        SFX_EnergyShrink = 29,
        SFX_PathUnfill = 30,
        SFX_FlyIn = 31,
        SFX_FlyOut = 32,
        SFX_Cat = 33,
    }
}
