namespace Corvanta.Dovodizudud.PellixRobin.Button;

/// <summary>Tells that a finger has gone into the hologram.</summary>
public sealed class PellixRobinHologramInputHandler : Component, IPressed
{
    public static ref Action? OnPellixRobinHologramTapped => ref Theatre.Keep<State>().Of<Action?>(null);

    void IPressed.OnPressed(Pointer pointer) => Guard.Raise(OnPellixRobinHologramTapped, this);

    sealed class State : Pigeonholes;
}
