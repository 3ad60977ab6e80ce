namespace Corvanta.Dovodizudud;

/// <summary>A place that takes an <see cref="InteractableObject"/>: its collider, or the box around its pictures.</summary>
public class DraggableSlot : Component
{
    public int SlotLayer { get; set; }

    public bool SlotActive { get; set; } = true;

    static List<DraggableSlot> All => Theatre.Keep<List<DraggableSlot>>();

    internal static DraggableSlot? FirstActive(int layer)
    {
        foreach (var slot in All)
            if (slot is { SlotActive: true, Object.IsActive: true } && slot.SlotLayer == layer)
                return slot;
        return null;
    }

    internal static List<DraggableSlot> AllActive(int layer) =>
        All.FindAll(slot => slot is { SlotActive: true, Object.IsActive: true } && slot.SlotLayer == layer);

    protected override void OnFirstFrame()
    {
        Object.EnsureCollider();
        All.Add(this);
    }

    protected override void OnDestroyed() => All.Remove(this);
}
