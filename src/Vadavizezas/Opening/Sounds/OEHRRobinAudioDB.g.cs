namespace Corvanta.Dovodizudud.OpeningExperience.Homeroom;

/// <summary>What Robin says when the cabinet rattles.</summary>
public static class OEHRRobinAudioDB
{
    public enum AudioEvent
    {
        // Filled in by authoring/lines/make.
        OE_HR3_Robin_002_0 = 1,
    }
}
