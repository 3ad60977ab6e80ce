namespace Corvanta.MissionArea;

/// <summary>Follows every swipe.</summary>
public sealed class SwipeController : SwipeFollower
{
    /// <summary>With the way that it has moved to the left.</summary>
    public static event Action<float>? OnMovement
    {
        add => Events.Of<Action<float>?>(null) += value;
        remove => Events.Of<Action<float>?>(null) -= value;
    }

    protected override void Announce(float moved) => Events.Tell<float>(nameof(OnMovement), moved);

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
