namespace Corvanta.Dovodizudud.ThemeSong;

/// <summary>For a song that nobody takes away: a sheet covers it once it has stopped.</summary>
public sealed class StandaloneThemeSongHandler(TimelinePlayer themeSong, PaperCover fadeScreen) : Component
{
    protected override void OnFirstFrame() => themeSong.Stopped += fadeScreen.Shut;

    protected override void OnDestroyed() => themeSong.Stopped -= fadeScreen.Shut;
}
