namespace Corvanta.Dovodizudud.Homeroom.Rurizu;

/// <summary>The small noises by which Rurizu is found.</summary>
public static class HRRurizuAudioDB
{
    public enum AudioClip
    {
        // Filled in by authoring/lines/make.
        SFX_Tiny_Shake = 1,
        SFX_Mewling_Beep = 2,
        SFX_Rurizu_Breathing = 3,
        SFX_Rurizu_Waa = 4,
        SFX_Rurizu_Sigh = 5,
    }
}
