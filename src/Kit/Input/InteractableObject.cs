namespace Corvanta.Dovodizudud;

public enum InteractionTypes
{
    Tap,
    Drag,
}

/// <summary>
/// Something to tap or carry behind the gate, one at a time. A story waits for it with
/// <c>yield return hat.DropOn(head)</c>; a game's own things derive from it and fill in its hooks. Its tweens are named
/// after itself.
/// </summary>
public partial class InteractableObject : Interactable
{
    Beat? cooldown;

    /// <summary>What is moved and scaled; if none, its own object.</summary>
    public StageObject? Root { get; set; }

    /// <summary>It glides home unless it is dropped into a slot.</summary>
    public bool AutoReturn { get; set; } = true;

    /// <summary>For so many seconds after each release it takes no input.</summary>
    public float InputCooldown { get; set; }

    public bool CooldownActive => cooldown is { IsOver: false };

    /// <summary>Played by a press, stopped by its release.</summary>
    public List<PlayableReference> Playables { get; } = [];

    /// <summary>For each of the playables: whether it plays while this is draggable, or while it is not.</summary>
    public List<InteractionTypes> PlayableInteractionTypes { get; } = [];

    // What is on its way into a slot has been put there, however quick the next finger is.
    protected override bool InputAvailable =>
        base.InputAvailable && !CooldownActive && settling is not { IsOver: false };

    private protected sealed override Grip Grip => Theatre.Keep<InputGate>().Interactable;

    private protected sealed override StageObject Body => Root ?? Object;

    private protected sealed override bool ReturnsByItself => AutoReturn && !Slotted;

    /// <summary>Takes whatever is held out of the child's hand, and leaves it where and as big as it is.</summary>
    public static void ResetCurrentObject() => Theatre.Keep<InputGate>().Interactable.LeaveAll();

    public override void OnPointerDown(Pointer pointer)
    {
        if (!InputAvailable || !Grip.CanTake(this, pointer))
            return;
        Grip.Take(this, pointer);
        KillOwnTweens();
        slotsUnder.Clear();
        OnStartPointerDown();
        AcceptTap();
        EachPlayable(playable => playable.Play());
        if (Draggable && Grip.Holds(this, pointer))
            Lift(pointer);
    }

    public override void OnDrag(Pointer pointer)
    {
        if (Follow(pointer, InputArea.Box) && Slottable && !Slotted)
            FindSlots();
    }

    public override void OnPointerUp(Pointer pointer)
    {
        if (!InputAvailable)
            return;
        if (Grip.Holds(this, pointer) && !Returning)
            KillOwnTweens();
        OnStartPointerUp();
        if (!Grip.Holds(this, pointer))
            return;
        EachPlayable(playable => playable.Stop());
        PutDown(OnDragPointerUpComplete);
        OnPointerUpComplete();
        if (InputCooldown > 0)
            cooldown = InputCooldown.AsDelay();
    }

    internal sealed override void EndHold()
    {
        base.EndHold();
        EachPlayable(playable => playable.Stop());
    }

    protected override IEnumerable<string> CheckWiring() =>
        PlayableInteractionTypes.Count < Playables.Count ? ["Each of its playables needs an interaction type."] : [];

    protected override void Start()
    {
        Root ??= Object;
        InteractionCollider ??= Object.GetInChildren<Collider>(includeInactive: true);
        base.Start();
        Initialize();
    }

    /// <summary>In its first frame, when it knows its home.</summary>
    protected virtual void Initialize() { }

    /// <summary>At each release while it takes input, even if it was not held.</summary>
    protected virtual void OnStartPointerUp() { }

    protected override void OnDragComplete()
    {
        if (!Draggable)
            return;
        if (Slottable && !Slotted && slotsUnder.Count > 0)
            SnapIntoSlot();
        else if (Slottable ? Slotted : !AutoReturn)
            Body.MoveZTo(OriginalPosition.Z, GetMoveSpeed());
        else if (AutoReturn)
            Return(GetMoveSpeed());
    }

    /// <summary>It was lifted and is let go without having been dragged.</summary>
    protected virtual void OnDragPointerUpComplete()
    {
        if (ReturnsByItself)
            Return(GetMoveSpeed());
    }

    /// <summary>After each release that ends a hold.</summary>
    protected virtual void OnPointerUpComplete() { }

    protected virtual void OnReturnedToOriginalPosition() { }

    private protected sealed override Tween Return(float seconds) =>
        base.Return(seconds).Then(OnReturnedToOriginalPosition);

    void KillOwnTweens() => Tweens.In(Body.Scene).Named(this).Kill();

    void EachPlayable(Action<PlayableReference> act)
    {
        var kind = Draggable ? InteractionTypes.Drag : InteractionTypes.Tap;
        foreach (var (playable, type) in Playables.Zip(PlayableInteractionTypes))
            if (type == kind && playable.IsAlive())
                act(playable);
    }
}
