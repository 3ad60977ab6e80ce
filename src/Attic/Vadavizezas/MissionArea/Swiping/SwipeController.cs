namespace Corvanta.MissionArea;

/// <summary>Follows every swipe.</summary>
public sealed class SwipeController : SwipeFollower
{
    /// <summary>With the way that it has moved to the left.</summary>
    public static ref Action<float>? OnMovement => ref Theatre.Keep<State>().Of<Action<float>?>(null);

    protected override void Announce(float moved) => OnMovement?.Invoke(moved);

    sealed class State : Pigeonholes;
}
