namespace Corvanta.Dovodizudud.FrontDoor;

/// <summary>The sounds of the front door, and what Robin calls from inside.</summary>
public static class FrontDoorAudioDB
{
    public enum AudioClips
    {
        // Filled in by authoring/lines/make.
        DoorOpenHalf = 1,
        SFX_DoorOpen = 2,
        SFX_DoorKnock = 3,
        SFX_DoorHandleGlow = 4,
        SFX_BushRustle = 5,
        RobinGreet1 = 6,
        RobinGreet2 = 7,
        RobinGreet3 = 8,
        RobinGreet4 = 9,
        RobinGreet5 = 10,
        RobinGreet6 = 11,
        RobinGreet7 = 12,
        RobinGreet8 = 13,
        RobinGreet9 = 14,
        RobinGreet10 = 15,
    }
}
