namespace Corvanta.MissionArea;

/// <summary>The mission area's own music.</summary>
public static class MissionAreaAudioDB
{
    public enum Clips
    {
        // Filled in by authoring/lines/make.
        Music_MapRoom_BGM = 0,
    }
}
