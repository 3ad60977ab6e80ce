namespace Corvanta.Zadarid.MiniMission;

/// <summary>A piece of a torn map. It lies small on the heap, and is as large as its place once it is held.</summary>
/// <param name="lockedIn">It has found its place.</param>
public sealed class MapPiece(Sprite picture, Action lockedIn) : InteractableObject
{
    const float OnTheHeap = 0.72f;
    const float Seconds = 0.2f;

    /// <summary>It was laid there before.</summary>
    public void LieInPlace() => (Draggable, Slotted) = (false, true);

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(new SpriteRenderer(picture));
        if (!Slotted)
            Object.LocalScale = new Vector3(OnTheHeap, OnTheHeap, 1);
    }

    protected override void OnStartPointerDown()
    {
        if (Slotted)
            this.PunchScale(0.06f, 0.3f);
        else
            this.ScaleTo(1, Seconds);
    }

    protected override void OnDragComplete()
    {
        base.OnDragComplete();
        if (!Slotted)
            this.ScaleTo(OnTheHeap, Seconds);
    }

    protected override void ObjectSlotted(DraggableSlot slot)
    {
        base.ObjectSlotted(slot);
        Draggable = false;
        Tweens.Of(Object).Complete();
        Object.LocalScale = Vector3.One;
        this.PunchScale(0.06f, 0.3f);
        lockedIn();
    }
}
