namespace Corvanta.Zadarid.MiniMission;

/// <summary>A piece of a torn map. It lies small on the heap, and is as large as its place once it is held.</summary>
/// <param name="lockedIn">It has found its place.</param>
/// <param name="strayed">It was let go at another place.</param>
public sealed class MapPiece(Sprite picture, Action lockedIn, Action<MapPiece, Vector2> strayed) : InteractableObject
{
    const float OnTheHeap = 0.72f;
    const float Seconds = 0.2f;

    /// <summary>Before anybody has touched it, 0.</summary>
    public double LastTouch { get; private set; }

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
        LastTouch = Clock.Time;
        if (Slotted)
            this.PunchScale(0.06f, 0.3f);
        else
            this.ScaleTo(1, Seconds);
    }

    protected override void OnDragComplete()
    {
        var place = Object.Position.AsVector2();
        base.OnDragComplete();
        if (Slotted)
            return;
        this.ScaleTo(OnTheHeap, Seconds);
        if (InteractionResults.Count == 0)
            strayed(this, place);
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
