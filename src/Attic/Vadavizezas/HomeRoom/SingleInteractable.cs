namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Bounces when it is tapped, and tells of every tap, also of those during a bounce.</summary>
public sealed class SingleInteractable : InteractableObject
{
    Tween? current;

    public SingleInteractable() => (Draggable, InteractionScale) = (false, 1.1f);

    public event Action? OnTap;

    protected override void OnStartPointerDown()
    {
        if (current is not { IsOver: false })
            current = Object.ScaleTo(OriginalSize * GetInteractionScale(), GetScaleSpeed()).ThereAndBack();
        Guard.Raise(OnTap, this);
    }
}
