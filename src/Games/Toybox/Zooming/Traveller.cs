namespace Corvanta.Games.Toybox.ZoomingGame;

/// <summary>
/// A rocket or penguin that a finger pushes along its way. It keeps its own pace for as long as the finger stays down,
/// even if that rests; a push back halts it.
/// </summary>
sealed class Traveller : LegacyInteractableObject
{
    public const int Order = 30;

    // How far a finger moves before it is clear where to.
    const float ClearPush = 0.2f;

    // In pixels of the stage, from one frame to the next.
    const float FastestFinger = 90;

    readonly Actor paper;
    readonly Trail trail;
    readonly float pace;
    readonly float slippery;
    Vector2 finger;
    bool isPushedBack;
    bool wasMoving;

    public Traveller(Journey journey)
    {
        paper = new Actor(journey.Traveller) { Order = Order, HasShadow = false };
        (pace, slippery) = (journey.Pace, journey.Slippery);
        trail = new Trail(journey.TrailWidth, 0.7f) { Colour = journey.TrailColour, Order = Order - 1 };
        ReturnAfterDrag = false;
    }

    public event Action? Touched;

    /// <summary>It begins to move, or halts.</summary>
    public event Action<bool>? FlightChanged;

    /// <summary>The finger shoots off faster than any rocket.</summary>
    public event Action? Outrun;

    /// <summary>It sets off anew, wherever it was before.</summary>
    public Route? Way
    {
        get;
        set
        {
            field = value;
            trail.Clear();
        }
    }

    /// <summary>How much of its way lies behind it.</summary>
    public float Share
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            if (Way == null)
                return;
            var ahead = Way.DirectionAt(field);
            Object.Position = Way.At(field);
            Object.LocalAngle = float.RadiansToDegrees(MathF.Atan2(ahead.Y, ahead.X));
        }
    }

    /// <summary>It waits where it is, also in the child's hand.</summary>
    public bool Hovers { get; set; }

    /// <summary>So many times its pace.</summary>
    public float Haste { get; set; } = 1;

    /// <summary>The game itself sends it off.</summary>
    public bool IsRacing { get; set; }

    public bool IsFlying => Dragged && !isPushedBack && !Hovers && InputAvailable;

    public Beat Play(string motion) => paper.Play(motion);

    public Tween FlyTo(float share, float seconds) =>
        Tween.Of(this, () => Share, value => Share = value, share, seconds);

    public override void OnPointerDown(Pointer pointer)
    {
        (finger, isPushedBack) = (pointer.InWorld, false);
        base.OnPointerDown(pointer);
    }

    public override void OnDrag(Pointer pointer)
    {
        var push = pointer.InWorld - finger;
        if (push.Length() > ClearPush)
        {
            finger = pointer.InWorld;
            // It may be far ahead, and round the next bend.
            isPushedBack =
                Way != null
                && Vector2.Dot(push, Way.DirectionAt(Way.ShareNear(new Vector3(finger, 0))).AsVector2()) < 0;
        }
        base.OnDrag(pointer);
        // A pointer that comes after its finger catches up at the end.
        if (IsFlying && Math.Min(pointer.Delta.Length(), pointer.Touch!.Delta.Length()) > FastestFinger)
            Outrun?.Invoke();
    }

    protected override bool IsStillComing => IsFlying;

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(paper);
        Object.Add(trail);
        trail.IsDrawing = false;
    }

    protected override void OnStartPointerDown() => Touched?.Invoke();

    // It stays where it has been pushed to.
    protected override void OnDragComplete() { }

    protected override void OnPointerUp() { }

    protected override Vector3 OnPostDrag(Vector3 position) => Object.Position;

    protected override void Update()
    {
        var isFlying = IsFlying;
        if (isFlying && Way != null)
            Share += Haste * pace * (1 - slippery * Way.DirectionAt(Share).Y) * Clock.Delta / Way.Length;
        trail.IsDrawing = isFlying || IsRacing;
        if (trail.IsDrawing == wasMoving)
            return;
        wasMoving = !wasMoving;
        paper.Play(wasMoving ? "fly" : "idle");
        FlightChanged?.Invoke(wasMoving);
    }
}
