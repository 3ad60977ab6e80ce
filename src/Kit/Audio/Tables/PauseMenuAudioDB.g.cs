namespace Corvanta.Dovodizudud;

/// <summary>What the pause menu says and plays.</summary>
public static class PauseMenuAudioDB
{
    public enum Clips
    {
        // Filled in by authoring/lines/make.
        Dialogue_MusicOn = 1,
        Dialogue_MusicOff = 2,
        Dialogue_SFXOn = 3,
        Dialogue_SFXOff = 4,
        Dialogue_Pause = 5,
        Dialogue_BreakTime = 6,
        Dialogue_HoldUp = 7,
        SFX_Tap = 8,
    }
}
