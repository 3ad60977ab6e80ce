namespace Corvanta.Dovodizudud;

// In the child's hand.
public abstract partial class Interactable
{
    // On the screen, however near the camera is. Who lets go sooner has only pulled at it.
    const float Tug = 84;

    // What was only shown goes back slowly: a child sees that it is still to be done.
    const float ShownBack = 1.2f;

    // Some hop where they stand.
    const float NearHome = 1.5f;

    Tween? homeward;
    Vector2 dragOffset;
    Vector2 pressedAt;
    float liftedZ;
    bool isLifted;
    bool awaitsTap;

    /// <summary>Where it stood at the press.</summary>
    protected Vector3 StartDragPosition { get; private set; }

    /// <summary>It is gliding home.</summary>
    protected bool Returning => homeward is { IsOver: false };

    /// <summary>It was picked up where it lives. Even there it may reach over a place that takes it.</summary>
    protected virtual bool IsFromHome =>
        ReturnsByItself && Vector3.Distance(StartDragPosition, GetReturnPosition()) < NearHome;

    private protected abstract bool ReturnsByItself { get; }

    /// <summary>So far it was only pulled a little, and that brings it nowhere.</summary>
    protected bool IsOnlyTugged => IsTugged && IsFromHome;

    /// <summary>It was pulled further than that since the press, or is being put down somewhere.</summary>
    protected bool IsPickedUp { get; private set; }

    bool IsTugged => Dragged && !IsCarried;

    // A view that moves on meanwhile pulls at nothing.
    bool IsCarried => Vector2.Distance(pressedAt, Camera.Main.ToScreen(Body.Position)) >= Tug;

    /// <summary>Ends the hold without a drop: it goes home, or else to where it was picked up.</summary>
    internal void Abandon()
    {
        var (wasLifted, seconds) = (isLifted, IsShown ? ShownBack : GetMoveSpeed());
        EndHold();
        if (wasLifted)
        {
            ScaleBack();
            if (ReturnsByItself)
                Return(seconds);
            else
                GlideTo(StartDragPosition, seconds);
        }
        OnHoldInterrupted();
    }

    /// <summary>Ends the hold and leaves it as it is.</summary>
    internal virtual void EndHold()
    {
        Grip.LetGo(this);
        (Dragged, isLifted) = (false, false);
    }

    private protected void AcceptTap()
    {
        if (awaitsTap)
            Accept();
        awaitsTap = false;
    }

    private protected Beat InviteToCarry(StageObject place, CueRole role)
    {
        (DropTarget, awaitsTap) = (place, false);
        return Invite(role);
    }

    private protected void Lift(Pointer pointer)
    {
        // It may have popped up from nothing since its first frame.
        if (IsUnset(OriginalSize))
            OriginalSize = Body.LocalScale;
        (StartDragPosition, isLifted, IsPickedUp) = (Body.Position, true, false);
        pressedAt = Camera.Main.ToScreen(StartDragPosition);
        dragOffset = FingerAt(pointer) - StartDragPosition.AsVector2();
        Body.WorldZ(liftedZ = StartDragPosition.Z - GetZReorderAmount());
        Body.ScaleTo(OriginalSize * GetInteractionScale(), GetScaleSpeed()).Named(this);
    }

    /// <summary>False if this finger does not carry it, or no longer.</summary>
    private protected bool Follow(Pointer pointer, BoxCollider? bounds)
    {
        if (!InputAvailable || !Draggable || !isLifted || !Grip.Holds(this, pointer))
            return false;
        if (!Dragged)
            OnDragStarted();
        if (!Grip.Holds(this, pointer))
            return false;
        Dragged = true;
        if (!IsOnlyTugged)
            PickUp();
        var place = FingerAt(pointer) - dragOffset;
        Body.Position = OnPostDrag(new Vector3(bounds?.Closest(place) ?? place, liftedZ));
        return Grip.Holds(this, pointer);
    }

    /// <summary>The hold is over before the hooks run: a gate that they close finds nothing to send back.</summary>
    private protected void PutDown(Action withoutDrag)
    {
        var (wasLifted, wasCarried, isByHand) = (isLifted, Dragged && IsCarried, IsShown);
        isLifted = false;
        Grip.LetGo(this);
        if (!wasLifted)
            return;
        ScaleBack();
        if (Dragged)
        {
            PickUp();
            OnDragComplete();
        }
        else
            withoutDrag();
        if (wasCarried)
            Errands.NoteCarried();
        else if (!IsToCarry)
            Errands.Forget(this);
        else if (!isByHand)
            Errands.NoteTap(this);
        Dragged = false;
    }

    void PickUp()
    {
        if (IsPickedUp)
            return;
        IsPickedUp = true;
        OnPickedUp();
    }

    private protected virtual Tween Return(float seconds) => homeward = GlideTo(GetReturnPosition(), seconds);

    private protected Tween GlideTo(Vector3 place, float seconds) => Body.MoveTo(place, seconds).Named(this);

    void ScaleBack() => Body.ScaleTo(OriginalSize, GetScaleSpeed()).Named(this);

    // A mouse can leave the window, and must not take anything with it.
    Vector2 FingerAt(Pointer pointer) =>
        Picking.ToWorld(Screen.Bounds.Closest(pointer.Position), Body) ?? pointer.InWorld;
}
