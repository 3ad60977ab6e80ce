namespace Corvanta.HQ;

/// <summary>Something in one of the headquarters' rooms that must know whether that room is shown.</summary>
public abstract class HQControllerBase : Component
{
    protected bool _isDisplayed { get; private set; }

    /// <param name="from">The room that the child has left; at the start, the room itself.</param>
    public virtual void OnTransitionedTo(HQRotationController.Scene from) => _isDisplayed = true;

    public virtual void OnTransitionAway() => _isDisplayed = false;
}
