namespace Corvanta.Dovodizudud.OpeningExperience.MissionArea;

/// <summary>The sounds and the music of a new child's first trip.</summary>
public static class OEMAAudioDB
{
    public enum AudioEvent
    {
        // Filled in by authoring/lines/make.
        BushShake = 1,
        BotHint = 2,
        BGM_OEMissionArea = 3,
        SFX_ScaffoldingHandAppear = 4,
        SFX_ScaffoldingHandTap = 5,
        SFX_ScaffoldingHandDisappear = 6,
        SFX_ScaffoldingHandRelease = 7,
        SFX_ScaffoldingHandHold = 8,
        SFX_BotPeepOut = 9,
        SFX_BotReturn = 10,
        SFX_CameraSlideBack = 11,
        SFX_FirstCameraPan = 12,
        SFX_ScaffoldingCameraPan = 13,
    }
}
