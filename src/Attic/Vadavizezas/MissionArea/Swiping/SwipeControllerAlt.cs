namespace Corvanta.MissionArea;

/// <summary>Follows swipes as far as a dizzy bot that has the view in tow allows.</summary>
public sealed class SwipeControllerAlt : SwipeFollower, ISwipeFollower
{
    public event Action? CancelFollowing;

    /// <summary>With the way that it has moved to the left.</summary>
    public static ref Action<float>? OnMovement => ref Theatre.Keep<State>().Of<Action<float>?>(null);

    public bool interaction { get; set; } = true;

    /// <summary>The one side to which it follows, until a swipe that way frees both; 0 for both.</summary>
    public int drunkbotDirection { get; set; }

    protected override bool IsListening => canMove && interaction;

    protected override void Announce(float moved) => OnMovement?.Invoke(moved);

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

    sealed class State : Pigeonholes;
}
