namespace Corvanta.Stage;

/// <summary>A finger or the mouse, as the objects that it touches hear of it. Places are virtual pixels.</summary>
public sealed class Pointer
{
    /// <summary>So far a pressed pointer may wander before it drags.</summary>
    public const float DragThreshold = 30;

    // What is dragged would jump as far as that. So it comes after the finger, each frame as much nearer.
    const float SlipLeftAfterFrame = 0.7f;

    readonly List<(StageObject Object, Audience Audience)> entered = [];
    Audience pressed;
    Audience clicked;
    Audience dragged;
    StageObject? lastOver;
    Vector2 slip;

    internal Pointer(int finger) => Finger = finger;

    public int Finger { get; }

    /// <summary>Not the child's: it is being shown how.</summary>
    public bool IsHelping => Finger == Input.HelpingFinger;

    /// <summary>Of what it holds: a drag begins where the finger came down, and has caught up with it a moment later.</summary>
    public Vector2 Position { get; private set; }

    /// <summary>How far it has moved in this frame.</summary>
    public Vector2 Delta { get; private set; }

    /// <summary>None while the mouse only hovers.</summary>
    public Touch? Touch { get; private set; }

    /// <summary>What is under it now, apart from what it drags.</summary>
    public Hit? Over { get; private set; }

    /// <summary>What it came down on.</summary>
    public Hit? PressedOn { get; private set; }

    /// <inheritdoc cref="Burst.IsSecond"/>
    public bool IsSecond => Touch == Input.Main && Theatre.Keep<Burst>().IsSecond;

    /// <summary>From the start of a drag through the last event of its release.</summary>
    public bool IsDragging { get; private set; }

    /// <summary>The object that hears of its drag.</summary>
    public StageObject? Dragged => IsDragging ? dragged.Target : null;

    /// <summary>Its place in the world of what it came down on, or else of what it is over.</summary>
    public Vector2 InWorld =>
        (PressedOn ?? Over) is { } hit && Picking.ToWorld(Position, hit.Object) is { } seen
            ? seen
            : Camera.Main.ToWorld(Position);

    /// <summary>
    /// The least answer to a press: a few sparks. A press that nobody hears gets it by itself; whoever hears one, and has
    /// nothing better to show for it now, calls this.
    /// </summary>
    public void Sparkle() => Theatre.Keep<Sparks>().FlyAt(this);

    internal void Follow(Touch touch)
    {
        Touch = touch;
        ComeAfter(touch, from: touch.Path[0] - slip, slip);
        Look();
        if (touch.Phase == TouchPhase.Began)
            Press();
        else if (touch.Path.Count > 1 || Delta != default)
            Drag(touch);
        if (touch.Phase == TouchPhase.Ended)
            Release(touch);
    }

    internal void Hover(Vector2 at)
    {
        (Position, Delta) = (at, at - Position);
        Look();
    }

    internal void Scroll() =>
        Audience
            .Nearest(Over?.Object, static each => each is IScrolled)
            .Tell<IScrolled>(static (each, pointer) => each.OnScrolled(pointer), this);

    internal void Leave() => PassOver(null);

    void Look()
    {
        // An exit is the end of a press for many: what is dragged stays entered for as long as the pointer is on it.
        var finger = Touch?.Position ?? Position;
        var front = Picking.Front(finger);
        Over =
            front is { } hit && Dragged is { } load && hit.Object.IsWithin(load) ? Picking.Front(finger, load) : front;
        PassOver(front?.Object);
    }

    void Press()
    {
        PressedOn = Over;
        pressed = Audience.Nearest(Over?.Object, static each => each is IPressed or IReleased);
        clicked = Audience.Nearest(Over?.Object, static each => each is IClicked);
        dragged = Audience.Nearest(Over?.Object, static each => each is IDragBegun or IDragged or IDragEnded);
        pressed.Tell<IPressed>(static (each, pointer) => each.OnPressed(pointer), this);
        if (!pressed.Has<IPressed>())
            Sparkle();
    }

    void Drag(Touch touch)
    {
        if (!IsDragging)
        {
            if (dragged.Target is not { IsActive: true } || Vector2.Distance(touch.Start, Position) < DragThreshold)
                return;
            // A press that slips where there is nothing to scroll is still one.
            if (dragged.Target.Get<ScrollView>() is { IsWhole: true })
                return;
            IsDragging = true;
            var way = touch.Position - touch.Start;
            ComeAfter(touch, from: touch.Start, way * Math.Min(1, DragThreshold / way.Length()));
            Look();
            dragged.Tell<IDragBegun>(static (each, pointer) => each.OnDragBegun(pointer), this);
        }
        dragged.Tell<IDragged>(static (each, pointer) => each.OnDragged(pointer), this);
    }

    void ComeAfter(Touch touch, Vector2 from, Vector2 slipBefore)
    {
        var hasCome = touch.Phase == TouchPhase.Ended || slipBefore.Length() < 1;
        slip = hasCome ? default : slipBefore * SlipLeftAfterFrame;
        Position = touch.Position - slip;
        Delta = Position - from;
    }

    void Release(Touch touch)
    {
        var isClick = !touch.WasInterrupted && IsOnClicked() && (!IsDragging || dragged.Target == clicked.Target);
        var isDrop = !touch.WasInterrupted && IsDragging;
        pressed.Tell<IReleased>(static (each, pointer) => each.OnReleased(pointer), this, evenIfOff: true);
        if (isClick)
            clicked.Tell<IClicked>(static (each, pointer) => each.OnClicked(pointer), this);
        if (isDrop)
            Audience
                .Nearest(Over?.Object, static each => each is IDroppedOn)
                .Tell<IDroppedOn>(static (each, pointer) => each.OnDroppedOn(pointer), this);
        if (IsDragging)
            dragged.Tell<IDragEnded>(static (each, pointer) => each.OnDragEnded(pointer), this, evenIfOff: true);
        (pressed, clicked, dragged) = (default, default, default);
        (Touch, PressedOn, IsDragging) = (null, null, false);
    }

    bool IsOnClicked() => Audience.Nearest(lastOver, static each => each is IClicked).Target == clicked.Target;

    void PassOver(StageObject? over)
    {
        if (over != lastOver)
            CrossTo(over);
    }

    void CrossTo(StageObject? over)
    {
        lastOver = over;
        foreach (var left in entered.FindAll(each => over?.IsWithin(each.Object) != true))
        {
            entered.Remove(left);
            left.Audience.Tell<IExited>(static (each, pointer) => each.OnExited(pointer), this, evenIfOff: true);
        }
        for (var reached = over; reached != null; reached = reached.Parent)
            if (!entered.Exists(each => each.Object == reached))
                Enter(reached);
    }

    void Enter(StageObject reached)
    {
        var audience = Audience.On(reached, static each => each is IEntered or IExited);
        entered.Add((reached, audience));
        audience.Tell<IEntered>(static (each, pointer) => each.OnEntered(pointer), this);
    }
}
