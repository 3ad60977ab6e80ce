namespace Corvanta.Dovodizudud.Scatterbots.Rurizu;

/// <summary>Tells when Rurizu, running in circles, leaves the floor and lands again.</summary>
public sealed class RurizuAnimationEventListener : Component
{
    public static event Action? OnRurizuCircleJumpStart
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public static event Action? OnRurizuCircleJumpEnd
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public void RurizuCircleJumpStart() => Events.Raise(nameof(OnRurizuCircleJumpStart), this);

    public void RurizuCircleJumpEnd() => Events.Raise(nameof(OnRurizuCircleJumpEnd), this);

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
