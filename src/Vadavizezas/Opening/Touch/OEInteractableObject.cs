namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>A bot, a door or a pouch whose tap a story of the opening experience waits for. It tells as the finger comes down.</summary>
public class OEInteractableObject : InteractableObject
{
    public OEInteractableObject() => (Draggable, Role) = (false, CueRole.Wanted);

    /// <summary>With its own object.</summary>
    public event Action<StageObject>? OnTapped;

    /// <summary>As if the child had tapped it, even while the gate is closed.</summary>
    [Operation]
    public void ForceTapByCode() => Guard.Raise(OnTapped, Object, this);

    protected override void OnStartPointerDown() => ForceTapByCode();
}
