namespace Corvanta.Dovodizudud;

// Dropping it into a slot.
public partial class InteractableObject
{
    readonly List<Collider> slotsUnder = [];
    DraggableSlot? awaitedSlot;
    Tween? settling;

    public bool Slottable { get; set; }

    /// <summary>Only slots with the same number take it.</summary>
    public int SlotLayer { get; set; }

    /// <summary>A game that takes it out again says so here.</summary>
    public bool Slotted { get; set; }

    /// <summary>What must overlap a slot; if none, the collider by which it is touched.</summary>
    public Collider? InteractionCollider { get; set; }

    /// <summary>The colliders of the slots that would take it where it is now.</summary>
    protected IReadOnlyList<Collider> InteractionResults => slotsUnder;

    private protected sealed override StageObject? Destination =>
        Slotted ? null : base.Destination ?? (Slottable ? DraggableSlot.FirstActive(SlotLayer)?.Object : null);

    internal sealed override IEnumerable<StageObject> Places =>
        Slotted ? []
        : Slottable && !awaitedSlot.IsAlive() ? DraggableSlot.AllActive(SlotLayer).Select(static slot => slot.Object)
        : base.Places;

    /// <summary>For a story: until it has settled in this slot. No other takes it meanwhile.</summary>
    public Beat DropOn(DraggableSlot slot, CueRole role = CueRole.Wanted)
    {
        (awaitedSlot, Draggable, Slottable, Slotted, SlotLayer) = (slot, true, true, false, slot.SlotLayer);
        return InviteToCarry(slot.Object, role);
    }

    protected override Vector3 OnPostDrag(Vector3 position) => Slottable && Slotted ? Body.Position : position;

    /// <summary>True for what does not count as a slot.</summary>
    protected virtual bool FilterSlotInteractions(Collider other) =>
        other.Object.Get<DraggableSlot>() is not { SlotActive: true } slot
        || slot.SlotLayer != SlotLayer
        || (awaitedSlot.IsAlive() && slot != awaitedSlot);

    /// <summary>Of two that are equally near, the earlier.</summary>
    protected virtual Collider? GetClosestInteraction() =>
        slotsUnder.MinBy(slot => slot.Object.Position.FastDistance(Body.Position));

    /// <summary>It has arrived in a slot.</summary>
    protected virtual void ObjectSlotted(DraggableSlot slot) => Slotted = true;

    void FindSlots()
    {
        if (InteractionCollider == null)
            return;
        Geometry.Overlapping(InteractionCollider, ColliderFilter.Solid, slotsUnder);
        for (var i = slotsUnder.Count - 1; i >= 0; i--)
            if (FilterSlotInteractions(slotsUnder[i]))
                slotsUnder.RemoveAt(i);
    }

    void SnapIntoSlot()
    {
        if (GetClosestInteraction()?.Object is { } place)
            settling = GlideTo(place.Position - ZReorderAmount * Vector3.UnitZ, GetMoveSpeed())
                .Then(() => Settle(place.Need<DraggableSlot>()));
    }

    void Settle(DraggableSlot slot)
    {
        if (slot == awaitedSlot)
        {
            (awaitedSlot, DropTarget) = (null, null);
            Accept();
        }
        ObjectSlotted(slot);
    }
}
