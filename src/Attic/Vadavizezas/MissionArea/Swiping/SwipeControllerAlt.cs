namespace Corvanta.MissionArea;

/// <summary>Follows swipes as far as a dizzy bot that has the view in tow allows.</summary>
public sealed class SwipeControllerAlt : SwipeFollower, ISwipeFollower
{
    public event Action? CancelFollowing;

    /// <summary>With the way that it has moved to the left.</summary>
    public static event Action<float>? OnMovement
    {
        add => Events.Of<Action<float>?>(null) += value;
        remove => Events.Of<Action<float>?>(null) -= value;
    }

    public bool interaction { get; set; } = true;

    /// <summary>The one side to which it follows, until a swipe that way frees both; 0 for both.</summary>
    public int drunkbotDirection { get; set; }

    protected override bool IsListening => canMove && interaction;

    protected override void Announce(float moved) => Events.Tell<float>(nameof(OnMovement), moved);

    protected override bool Follows(int side, bool isGlide)
    {
        if (side != drunkbotDirection)
            return drunkbotDirection == 0;
        if (isGlide)
            drunkbotDirection = 0;
        else
            CancelFollowing?.Invoke();
        return true;
    }

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
