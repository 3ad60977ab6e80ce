namespace Corvanta.Dovodizudud.ThemeSong;

/// <summary>The sound of the theme song's button.</summary>
public static class ThemeSongAudioDB
{
    public enum Clips
    {
        // Filled in by authoring/lines/make.
        SFX_SkipButton = 1,
    }
}
