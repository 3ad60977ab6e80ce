namespace Corvanta.Dovodizudud.PellixRobin.Button;

/// <summary>Tells that a finger has come down on Robin in his button.</summary>
public sealed class PellixRobinButtonInputHandler : InteractableObject
{
    public static ref Action? OnPellixRobinInButtonTapped => ref Theatre.Keep<State>().Of<Action?>(null);

    public override void OnPointerDown(Pointer pointer)
    {
        base.OnPointerDown(pointer);
        Guard.Raise(OnPellixRobinInButtonTapped, this);
    }

    sealed class State : Pigeonholes;
}
