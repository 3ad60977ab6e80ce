namespace Corvanta.Dovodizudud.Homeroom;

/// <summary>The sounds and the music of the home room.</summary>
public static class HomeroomAudioDB
{
    public enum NAME
    {
        // Filled in by authoring/lines/make.
        Tap = 1,
        FingerSnap = 7,
        CupboardOpen = 8,
        BranchDown = 9,
        PopDown = 12,
        SlideDown = 15,
        SlideUp = 16,
        Chalk = 17,
        Dusting = 18,
        PipeIn = 20,
        PipeOut = 21,
        Background = 25,
        Ambient_Day = 26,
        Ambient_Night = 27,
        TapOnMeOnce = 28,
        PortalScaleUp = 29,
        SFX_RobinWelcomePopUp = 31,
        SFX_RobinWave = 33,
        SFX_PortalTapOnMe = 35,
        SFX_CabinetOpen = 36,
        SFX_HighlightFeatures = 38,
        SFX_BlackboardFall = 39,
        SFX_RobinSnapMovement = 40,
        SFX_PortalDoorParticles = 42,
        SFX_TwoBotsBehindDoor = 43,
        SFX_OneBotBehindDoor = 44,
        SFX_HammockDown = 45,
        SFX_RobinScatterbotCollectionMoves = 46,
        SFX_Scatterbot1 = 49,
        SFX_ScatterbotsBounce = 50,
        SFX_Scatterbot2 = 51,
        SFX_Scatterbot3 = 52,
        SFX_Scatterbot4 = 53,
        SFX_Scatterbot5 = 54,
        SFX_Scatterbot6 = 55,
        SFX_Scatterbot7 = 56,
        SFX_Scatterbot8 = 57,
        SFX_Scatterbot9 = 58,
        SFX_Scatterbot10 = 59,
        SFX_MADoorClose = 60,
        SFX_HomeroomReturnCameraZoomOut = 61,
        SFX_ClockTap = 62,
        SFX_CalendarTap = 63,
        SFX_HomeroomAmbience = 64,
    }
}
