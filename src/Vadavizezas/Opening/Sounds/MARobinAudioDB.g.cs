namespace Corvanta.Dovodizudud.OpeningExperience.PellixRobin;

/// <summary>What Robin says outdoors on a new child's first trip.</summary>
public static class MARobinAudioDB
{
    public enum AudioEvent
    {
        // Filled in by authoring/lines/make.
        OEMA1Robin004 = 4,
        OE_MA2_Robin_006_0 = 22,
        OE_MA2_Robin_007_0 = 23,
    }
}
