namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>The summer's day around a new child's first rooms.</summary>
public static class OpeningExperienceCommonAudioDB
{
    public enum Clips
    {
        // Filled in by authoring/lines/make.
        SFX_AmbientSummerDay = 1,
    }
}
