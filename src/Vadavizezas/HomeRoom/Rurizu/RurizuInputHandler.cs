namespace Corvanta.Dovodizudud.Homeroom.Rurizu;

/// <summary>Tells that Rurizu was tapped in its hiding place.</summary>
public sealed class RurizuInputHandler : InteractableObject
{
    public RurizuInputHandler() => (Draggable, Role) = (false, CueRole.Wanted);

    public static ref Action? OnRurizuTapped => ref Theatre.Keep<State>().Of<Action?>(null);

    protected override void OnStartPointerDown() => Guard.Raise(OnRurizuTapped, this);

    sealed class State : Pigeonholes;
}
