namespace Corvanta.Stage;

/// <summary>
/// Something to work with a pointer or the keyboard. It is touched on the <see cref="Panel"/> of its object, or on a
/// collider. It has no look: its builder gives it pictures and follows <see cref="LookChanged"/>. It works during a pause.
/// </summary>
public abstract class Control : Component, IPressed, IReleased
{
    Pointer? finger;

    private protected Control() { }

    /// <summary>Its value, or whether it is pressed, focused or interactable, may have changed, by whomever.</summary>
    public event Action? LookChanged;

    /// <summary>The one that hears the keyboard.</summary>
    public static Control? Focused => Theatre.Keep<FocusDesk>().Holder;

    /// <summary>Switched off, it still catches presses, and does nothing with them.</summary>
    public bool Interactable
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (!value)
                Withdraw();
            Show();
        }
    } = true;

    /// <summary>Held down by a pointer that is still on it, or by a key.</summary>
    public bool IsPressed { get; private set; }

    public bool HasFocus { get; private set; }

    /// <summary>Switched on while keys work it.</summary>
    public StageObject? FocusMark
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>A pointer or a key came down on it.</summary>
    public CallList Pressed { get; } = [];

    /// <summary>It got the focus.</summary>
    public CallList Selected { get; } = [];

    /// <summary>A person, and no code, has clicked or changed it: the moment for a sound.</summary>
    public CallList Used { get; } = [];

    public bool IsUsable => IsRunning && Interactable;

    /// <summary>Where it can be touched, in its object's own space.</summary>
    internal virtual Box? Reach => Object.Get<Panel>()?.Box;

    /// <summary>It has the focus from a key or from code, and not from a mere press.</summary>
    private protected bool IsMarked { get; private set; }

    private protected virtual bool ShowsFocus => IsMarked;

    private protected virtual bool IsHeldByKey => false;

    /// <summary>Lets it hear the keyboard, and shows that.</summary>
    public void Focus()
    {
        if (IsUsable)
            Theatre.Keep<FocusDesk>().Give(this, marked: true);
    }

    public void Unfocus()
    {
        if (HasFocus)
            Theatre.Keep<FocusDesk>().Give(null);
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        if (!Interactable)
        {
            pointer.Sparkle();
            return;
        }
        if (finger != null)
            return;
        finger = pointer;
        Theatre.Keep<FocusDesk>().Give(this);
        OnPressed(pointer);
        FeelPress();
    }

    void IReleased.OnReleased(Pointer pointer)
    {
        if (finger == pointer)
            finger = null;
        FeelPress();
    }

    internal void TakeFocus(bool hasFocus, bool marked)
    {
        var had = HasFocus;
        (HasFocus, IsMarked) = (hasFocus, marked);
        if (had != hasFocus)
            OnFocusChanged();
        Show();
        if (hasFocus && !had)
            Selected.Run(this);
    }

    /// <summary>Keys have led to it.</summary>
    internal virtual void Enter() => Focus();

    /// <summary>A key, or typed text, while it has the focus.</summary>
    internal abstract void Hear(InputEvent news);

    protected internal override IEnumerable<string> CheckWiring() =>
        [.. Pressed.Faults(), .. Selected.Faults(), .. Used.Faults()];

    protected override void OnEnabled()
    {
        Theatre.Keep<FocusDesk>().Controls.Add(this);
        Show();
    }

    protected override void Update() => FeelPress();

    protected override void OnDisabled()
    {
        Theatre.Keep<FocusDesk>().Controls.Remove(this);
        Withdraw();
    }

    /// <summary>Another finger beside it is not heard.</summary>
    private protected bool IsHeldBy(Pointer pointer) => finger == pointer;

    private protected virtual void OnPressed(Pointer pointer) { }

    private protected virtual void OnFocusChanged() { }

    private protected virtual void Show()
    {
        FocusMark?.IsOn = ShowsFocus;
        if (!IsDestroyed)
            Guard.Raise(LookChanged, this);
    }

    private protected void FeelPress()
    {
        // A press that has turned into the scrolling of a list is over.
        if (finger?.Dragged is { } dragged && dragged != Object)
            finger = null;
        var isOnIt = finger is { IsDragging: true } || finger?.Over?.Object.IsWithin(Object) == true;
        if (IsPressed == (isOnIt || IsHeldByKey))
            return;
        IsPressed = !IsPressed;
        Show();
        if (IsPressed)
            Pressed.Run(this);
    }

    void Withdraw()
    {
        finger = null;
        Unfocus();
        FeelPress();
    }
}
