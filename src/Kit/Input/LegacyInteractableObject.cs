namespace Corvanta.Dovodizudud;

/// <summary>
/// The plainer thing to tap or carry: no slots, playables or cooldown, and kept inside the <see cref="DragArea"/>. A
/// press kills all tweens that move its object.
/// </summary>
public class LegacyInteractableObject : Interactable
{
    public bool ReturnAfterDrag { get; set; } = true;

    private protected sealed override Grip Grip => Theatre.Keep<InputGate>().Legacy;

    private protected sealed override bool ReturnsByItself => ReturnAfterDrag;

    /// <inheritdoc cref="InteractableObject.ResetCurrentObject"/>
    public static void ResetCurrentObject() => Theatre.Keep<InputGate>().Legacy.LeaveAll();

    public override void OnPointerDown(Pointer pointer)
    {
        if (!InputAvailable || !Grip.CanTake(this, pointer) || !TouchValid(pointer))
            return;
        KillMoves();
        OnStartPointerDown();
        AcceptTap();
        if (!Draggable || !IsReady)
            return;
        Grip.Take(this, pointer);
        Lift(pointer);
    }

    public override void OnDrag(Pointer pointer) => Follow(pointer, DragArea.Box);

    public override void OnPointerUp(Pointer pointer)
    {
        if (!InputAvailable || !Grip.Holds(this, pointer))
            return;
        if (!Returning)
            KillMoves();
        PutDown(OnPointerUp);
    }

    /// <summary>False refuses the press.</summary>
    protected virtual bool TouchValid(Pointer pointer) => true;

    protected override void OnDragComplete() => Return(GetMoveSpeed());

    /// <summary>It was lifted and is let go without having been dragged.</summary>
    protected virtual void OnPointerUp() => Return(GetMoveSpeed());

    protected override Vector3 GetReturnPosition() => Draggable && ReturnAfterDrag ? OriginalPosition : Object.Position;

    void KillMoves() => Tweens.Of(Object).FindAll(tween => tween.Target == Object).Kill();
}
