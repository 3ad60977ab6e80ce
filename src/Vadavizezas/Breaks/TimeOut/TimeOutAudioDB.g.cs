namespace Corvanta.Dovodizudud.Timeout;

/// <summary>The sounds of bedtime.</summary>
public static class TimeOutAudioDB
{
    public enum NAME
    {
        // Filled in by authoring/lines/make.
        BGMusic = 1,
        TapOnBot = 2,
        Ambient = 3,
        BotGoingToSleep = 4,
        BotGoingToSleepExtra = 5,
        BotGoingToSleep3 = 6,
    }
}
