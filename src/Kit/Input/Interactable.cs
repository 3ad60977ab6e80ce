namespace Corvanta.Dovodizudud;

/// <summary>
/// What <see cref="InteractableObject"/> and <see cref="LegacyInteractableObject"/> share. Each shows the pretend child
/// its cue while it takes input: say what it is with <see cref="Touchable.Role"/> and <see cref="DropTarget"/>.
/// </summary>
public abstract partial class Interactable : Touchable, IPressed, IDragged, IReleased
{
    bool hasStarted;

    // It came down while the paper hand had this.
    Pointer? waiting;

    private protected Interactable() { }

    /// <summary>If not, a press is a tap.</summary>
    public bool Draggable { get; set; } = true;

    /// <summary>So many times its size while it is held.</summary>
    public float InteractionScale { get; set; } = 1;

    /// <summary>The seconds that it takes to swell, and to shrink again.</summary>
    public float ScaleSpeed { get; set; } = 0.2f;

    /// <summary>The seconds that it takes to glide home or into a slot.</summary>
    public float MoveSpeed { get; set; } = 0.2f;

    /// <summary>So far it is lifted towards the child. Its sorting order stays.</summary>
    public float ZReorderAmount { get; set; } = 0.001f;

    /// <summary>Its scale at rest. Left at zero, it is that of its first frame.</summary>
    public Vector3 OriginalSize { get; set; }

    /// <summary>Its home in the world. Left at zero, it is where it stands in its first frame.</summary>
    public Vector3 OriginalPosition { get; set; }

    /// <summary>It has been moved since the press.</summary>
    public bool Dragged { get; protected set; }

    /// <summary>Where a child sees that it belongs.</summary>
    public StageObject? DropTarget { get; set; }

    /// <summary>Where else it may be put down. Tapped twice, it still goes to its own place.</summary>
    public IReadOnlyList<StageObject> OtherPlaces { get; set; } = [];

    /// <summary>
    /// Those of them where it is right as well: tapped after it they get it, even if they speak. Unset, they are as right as
    /// its own place.
    /// </summary>
    public IReadOnlyList<StageObject>? RightPlaces { get; set; }

    /// <summary>The paper hand has it. Only what that lets go there counts as brought.</summary>
    protected bool IsShown => Grip.Shown == this;

    /// <summary>Somebody says why, too. What it would say itself can wait.</summary>
    protected bool IsExplained => IsShown && Ducking.IsAnyoneHeard();

    protected virtual bool InputAvailable => InputController.InputAvailable;

    protected sealed override bool IsReady => IsRunning && InputAvailable;

    /// <summary>What has a place to go to is wanted there, unless its role says otherwise.</summary>
    protected override CueRole OwnRole =>
        Role == CueRole.Toy && Draggable && Destination != null ? CueRole.Wanted : Role;

    private protected virtual StageObject? Destination => DropTarget.OrNone();

    /// <summary>It can be taken somewhere now.</summary>
    internal bool IsToCarry => Draggable && IsReady && Destination != null;

    /// <summary>Touched, it says a word.</summary>
    internal bool Speaks { get; private set; }

    /// <summary>Something else is asked for.</summary>
    internal bool IsWrongNow => IsReady && Cue.Role == CueRole.Wrong;

    /// <summary>It would be right there now.</summary>
    internal bool BelongsTo(StageObject place) =>
        RightPlaces?.Contains(place) == true
        || (!IsWrongNow && Places.Concat(RightPlaces == null ? OtherPlaces : []).Contains(place));

    /// <summary>The child has tapped something before that comes here at this tap.</summary>
    protected bool IsBroughtSomething => Errands.Brings(Object);

    /// <summary>Wherever it may be put down.</summary>
    internal virtual IEnumerable<StageObject> Places => Destination is { } place ? [place] : [];

    private protected static Errands Errands => Theatre.Keep<Errands>();

    private protected abstract Grip Grip { get; }

    /// <summary>What is moved and scaled.</summary>
    private protected virtual StageObject Body => Object;

    public abstract void OnPointerDown(Pointer pointer);

    public abstract void OnDrag(Pointer pointer);

    public abstract void OnPointerUp(Pointer pointer);

    /// <summary>For a story: until its next press.</summary>
    public Beat Tap(CueRole role = CueRole.Wanted)
    {
        awaitsTap = true;
        return Invite(role);
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        waiting = !pointer.IsHelping && Grip.Shown == this ? pointer : null;
        if (!IsReady || !Grip.CanTake(this, pointer))
            pointer.Sparkle();
        var words = AudioHandler.WordsAsked;
        // A finger can come down in the very frame in which the scene opens.
        if (hasStarted)
            OnPointerDown(pointer);
        Speaks = AudioHandler.WordsAsked > words;
    }

    void IDragged.OnDragged(Pointer pointer)
    {
        // What the paper hand is showing is the child's as soon as that pulls at it, and so it is a moment later. What that does
        // itself is seen to its end.
        if (IsShown ? !pointer.IsHelping && !Guide.IsActing : waiting == pointer)
        {
            waiting = null;
            EndHold();
            OnPointerDown(pointer);
            // That may have carried it away from where it was pressed: it comes to the finger, with all that it pulls.
            dragOffset = (Object.Position - Body.Position).AsVector2();
        }
        OnDrag(pointer);
    }

    void IReleased.OnReleased(Pointer pointer)
    {
        var isLost = !IsReady || pointer.Touch is { WasInterrupted: true };
        var isTap = IsOnlyTugged && !pointer.IsHelping;
        if (Grip.Holds(this, pointer) && (isLost || isTap))
        {
            Abandon();
            if (!isLost && IsToCarry)
                Errands.NoteTap(this);
        }
        else if (IsRunning)
            OnPointerUp(pointer);
    }

    protected sealed override void OnFirstFrame()
    {
        base.OnFirstFrame();
        hasStarted = true;
        Start();
    }

    /// <summary>Has the pretend child's cue follow; an override calls this too.</summary>
    protected override void LateUpdate()
    {
        AskToCarry(Draggable ? Destination : null);
        Errands.Watch(this);
        base.LateUpdate();
    }

    /// <summary>In its first frame.</summary>
    protected virtual void Start()
    {
        if (IsUnset(OriginalSize))
            OriginalSize = Body.LocalScale;
        if (IsUnset(OriginalPosition))
            OriginalPosition = Body.Position;
    }

    protected virtual float GetInteractionScale() => InteractionScale;

    protected virtual float GetScaleSpeed() => ScaleSpeed;

    protected virtual float GetMoveSpeed() => MoveSpeed;

    protected virtual float GetZReorderAmount() => ZReorderAmount;

    protected virtual Vector3 GetReturnPosition() => OriginalPosition;

    /// <summary>For a child that taps it and then a place: where its middle comes to lie, in virtual pixels.</summary>
    protected internal virtual Vector2 MiddleIn(StageObject place) => Sight.Centre(place);

    /// <summary>It keeps its own pace, and still comes after the finger.</summary>
    protected internal virtual bool IsStillComing => false;

    /// <summary>At the start of a press that it takes.</summary>
    protected virtual void OnStartPointerDown() { }

    protected virtual void OnDragStarted() { }

    /// <summary>It leaves its place. Who only pulls a little at it has tapped it, and may tap where it belongs next.</summary>
    protected virtual void OnPickedUp() { }

    /// <summary>Answers where it goes, given where the finger would take it.</summary>
    protected virtual Vector3 OnPostDrag(Vector3 position) => position;

    /// <summary>It was dragged and is let go.</summary>
    protected abstract void OnDragComplete();

    /// <summary>
    /// The gate closed, or the window lost the focus, while it was held; or it was only pulled a little. It is on its way back.
    /// </summary>
    protected virtual void OnHoldInterrupted() { }

    static bool IsUnset(Vector3 vector) => vector.LengthSquared() < 1e-10f;
}
