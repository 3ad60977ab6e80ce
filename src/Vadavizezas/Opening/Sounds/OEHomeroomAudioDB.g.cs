namespace Corvanta.Dovodizudud.OEHomeroom;

/// <summary>The music of a child's first visit to the home room.</summary>
public static class OEHomeroomAudioDB
{
    public enum Clips
    {
        // Filled in by authoring/lines/make.
        BGM_OEHomeroom = 1,
    }
}
