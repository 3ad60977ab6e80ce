namespace Corvanta.Dovodizudud.Homeroom.Rurizu;

/// <summary>Tells that Rurizu was tapped in its hiding place.</summary>
public sealed class RurizuInputHandler : InteractableObject
{
    public RurizuInputHandler() => (Draggable, Role) = (false, CueRole.Wanted);

    public static event Action? OnRurizuTapped
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    protected override void OnStartPointerDown() => Events.Raise(nameof(OnRurizuTapped), this);

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
