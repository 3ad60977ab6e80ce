namespace Corvanta.MissionArea;

/// <summary>What a game asks of whoever brings the mission area back.</summary>
public static class MissionAreaLoader
{
    /// <summary>A game has begun. It comes again after a restart, which leaves a held load as it is.</summary>
    public static ref Action? PreloadMissionArea => ref Theatre.Keep<State>().Of<Action?>(null);

    /// <summary>The game is covered: open the mission area, and unload the game and its pause menu.</summary>
    public static ref Action? LoadMissionArea => ref Theatre.Keep<State>().Of<Action?>(null);

    sealed class State : Pigeonholes;
}
