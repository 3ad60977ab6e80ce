namespace Corvanta.Stage;

/// <summary>A finger or the mouse, as the objects that it touches hear of it. Places are virtual pixels.</summary>
public sealed class Pointer
{
    /// <summary>So far a pressed pointer may wander before it drags.</summary>
    public const float DragThreshold = 30;

    // In seconds: sooner, nobody has seen what came of the first tap.
    const double Twice = 0.4;

    // No hand comes down twice at the same place.
    const float Spread = 80;

    readonly List<(StageObject Object, Audience Audience)> entered = [];
    Audience pressed;
    Audience clicked;
    Audience dragged;
    StageObject? lastOver;

    internal Pointer(int finger) => Finger = finger;

    public int Finger { get; }

    /// <summary>Not the child's: it is being shown how.</summary>
    public bool IsHelping => Finger == Input.HelpingFinger;

    public Vector2 Position { get; private set; }

    /// <summary>How far it has moved in this frame.</summary>
    public Vector2 Delta { get; private set; }

    /// <summary>None while the mouse only hovers.</summary>
    public Touch? Touch { get; private set; }

    /// <summary>What is under it now, apart from what it drags.</summary>
    public Hit? Over { get; private set; }

    /// <summary>What it came down on.</summary>
    public Hit? PressedOn { get; private set; }

    /// <summary>
    /// A finger has come down here just before: small hands tap twice where once would do. By now there may be another question,
    /// or another button.
    /// </summary>
    public bool IsSecond { get; private set; }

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
        (Touch, Position, Delta) = (touch, touch.Position, touch.Delta);
        Look();
        if (touch.Phase == TouchPhase.Began)
            Press();
        else if (touch.Path.Count > 1)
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
        var front = Picking.Front(Position);
        Over =
            front is { } hit && Dragged is { } load && hit.Object.IsWithin(load)
                ? Picking.Front(Position, load)
                : front;
        PassOver(front?.Object);
    }

    void Press()
    {
        var last = Theatre.Keep<LastPress>();
        IsSecond = Clock.UnscaledTime - last.At < Twice && Vector2.Distance(last.Place, Position) < Spread;
        if (!IsHelping)
            (last.Place, last.At) = (Position, Clock.UnscaledTime);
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
            IsDragging = true;
            Look();
            dragged.Tell<IDragBegun>(static (each, pointer) => each.OnDragBegun(pointer), this);
        }
        dragged.Tell<IDragged>(static (each, pointer) => each.OnDragged(pointer), this);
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

    sealed class LastPress
    {
        public Vector2 Place { get; set; }
        public double At { get; set; } = double.NegativeInfinity;
    }
}
