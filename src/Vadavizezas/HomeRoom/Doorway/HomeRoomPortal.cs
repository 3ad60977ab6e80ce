namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The news by which the home room and the mission area hand the child to each other.</summary>
public static class HomeRoomPortal
{
    /// <summary>The child is through the door, and the screen is covered.</summary>
    public static ref Action? OnLoadMissionArea => ref Theatre.Keep<State>().Of<Action?>(null);

    /// <summary>The mission area has opened beside the room, which is about to go.</summary>
    public static ref Action? OnTransitionToMissionArea => ref Theatre.Keep<State>().Of<Action?>(null);

    /// <summary>Raised by whoever has opened the home room and asked for the mission area to be unloaded.</summary>
    public static ref Action? OnTransitionToHomeRoom => ref Theatre.Keep<State>().Of<Action?>(null);

    public static ref Action? OnLoadingComplete => ref Theatre.Keep<State>().Of<Action?>(null);

    sealed class State : Pigeonholes;
}
