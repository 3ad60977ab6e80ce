namespace Corvanta.Dovodizudud.Scatterbots.Rurizu;

/// <summary>Tells when Rurizu, running in circles, leaves the floor and lands again.</summary>
public sealed class RurizuAnimationEventListener : Component
{
    public static ref Action? OnRurizuCircleJumpStart => ref Theatre.Keep<State>().Of<Action?>(null);

    public static ref Action? OnRurizuCircleJumpEnd => ref Theatre.Keep<State>().Of<Action?>(null);

    public void RurizuCircleJumpStart() => Guard.Raise(OnRurizuCircleJumpStart, this);

    public void RurizuCircleJumpEnd() => Guard.Raise(OnRurizuCircleJumpEnd, this);

    sealed class State : Pigeonholes;
}
