namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>What a game asks of whoever brings the opening experience's next mission area.</summary>
public static class OEMissionAreaManager
{
    /// <summary>A game is being left, completed or not.</summary>
    public static ref Action? PreloadMissionArea => ref Theatre.Keep<State>().Of<Action?>(null);

    public static ref Action? PreloadMissionAreaForSkippedGame => ref Theatre.Keep<State>().Of<Action?>(null);

    /// <summary>The game is covered: open the mission area, and unload the game and its pause menu.</summary>
    public static ref Action? LoadMissionArea => ref Theatre.Keep<State>().Of<Action?>(null);

    sealed class State : Pigeonholes;
}
