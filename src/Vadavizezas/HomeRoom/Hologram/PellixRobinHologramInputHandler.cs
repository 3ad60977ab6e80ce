/*
 * Turns a press on its object into a static event whose subscribers are kept in the theatre's
 * state, so a listener needs no reference to the hologram.
 */
namespace Corvanta.Dovodizudud.PellixRobin.Button;

/// <summary>Tells that a finger has gone into the hologram.</summary>
public sealed class PellixRobinHologramInputHandler : Component, IPressed
{
    public static event Action? OnPellixRobinHologramTapped
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    void IPressed.OnPressed(Pointer pointer) => Events.Raise(nameof(OnPellixRobinHologramTapped), this);

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
