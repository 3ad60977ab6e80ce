namespace Corvanta.Dovodizudud.PellixRobin.Button;

/// <summary>Tells that a finger has come down on Robin in his button.</summary>
public sealed class PellixRobinButtonInputHandler : InteractableObject
{
    public static event Action? OnPellixRobinInButtonTapped
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public override void OnPointerDown(Pointer pointer)
    {
        base.OnPointerDown(pointer);
        Events.Raise(nameof(OnPellixRobinInButtonTapped), this);
    }

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
