namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The news by which the home room and the mission area hand the child to each other.</summary>
public static class HomeRoomPortal
{
    /// <summary>The child is through the door, and the screen is covered.</summary>
    public static event Action? OnLoadMissionArea
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    /// <summary>The mission area has opened beside the room, which is about to go.</summary>
    public static event Action? OnTransitionToMissionArea
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    /// <summary>Raised by whoever has opened the home room and asked for the mission area to be unloaded.</summary>
    public static event Action? OnTransitionToHomeRoom
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public static event Action? OnLoadingComplete
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    internal static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
