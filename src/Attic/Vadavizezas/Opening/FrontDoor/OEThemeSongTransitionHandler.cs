namespace Corvanta.Dovodizudud.ThemeSong;

/// <summary>For a scene that has a theme song of its own: when that stops, played out or not, the opening goes on.</summary>
public sealed class OEThemeSongTransitionHandler(TimelinePlayer themeSongTimeline) : Component
{
    protected override void OnFirstFrame() => themeSongTimeline.Stopped += OriginsTransitions.ShowOpeningExperience;
}
