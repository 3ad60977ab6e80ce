namespace Corvanta.Stage;

/// <summary>
/// Something to carry: <c>yield return apple.DropOn(basket);</c>. Let go anywhere else, it glides back to where it was
/// picked up.
/// </summary>
public sealed class Draggable : Touchable, IPressed, IDragged, IReleased
{
    const int OrderInHand = 1000;
    const float GlideSeconds = 0.25f;

    StageObject? place;
    Pointer? holder;
    Tween? gliding;
    Vector2 grip;
    Vector2 home;
    bool isRaised;

    public CallList PickedUp { get; } = [];

    /// <summary>It was let go elsewhere, and is on its way back.</summary>
    public CallList Missed { get; } = [];

    public bool IsHeld => holder != null;

    /// <summary>
    /// Until it is let go on a place, which is that object's collider or else its picture. It settles in the place's
    /// centre and is switched off; a wrong answer glides back.
    /// </summary>
    public Beat DropOn(StageObject target, CueRole role = CueRole.Wanted)
    {
        (place, Enabled) = (target, true);
        AskToCarry(target);
        return Invite(role);
    }

    /// <inheritdoc cref="DropOn(StageObject, CueRole)"/>
    public Beat DropOn(Component target, CueRole role = CueRole.Wanted) => DropOn(target.Object, role);

    void IPressed.OnPressed(Pointer pointer)
    {
        if (IsHeld)
            return;
        // Caught on its way back, it keeps the home that it had.
        if (gliding is not { IsOver: false })
            home = Object.LocalPosition.AsVector2();
        gliding?.Kill();
        (holder, grip) = (pointer, Object.Position.AsVector2() - pointer.InWorld);
        Raise(true);
        PickedUp.Run(this);
    }

    void IDragged.OnDragged(Pointer pointer)
    {
        if (pointer == holder && Picking.ToWorld(Screen.Bounds.Closest(pointer.Position), Object) is { } at)
            Object.Position = new Vector3(at + grip, Object.Position.Z);
    }

    void IReleased.OnReleased(Pointer pointer)
    {
        if (pointer != holder)
            return;
        holder = null;
        var lands = IsRunning && pointer is { IsDragging: true, Touch.WasInterrupted: false } && Lands(pointer.InWorld);
        if (lands && !IsWrong)
            Settle(place!);
        gliding = Object.MoveTo(home, GlideSeconds, local: true).Finally(() => Raise(IsHeld));
        if (lands)
            Accept();
        else
            Missed.Run(this);
    }

    protected override void OnCopied() => Raise(false);

    protected internal override IEnumerable<string> CheckWiring() => PickedUp.Faults().Concat(Missed.Faults());

    bool Lands(Vector2 finger) =>
        place is { IsActive: true } && (Covers(place, finger) || Covers(place, Object.Position.AsVector2()));

    void Settle(StageObject target)
    {
        var centre = target.Get<Collider>()?.Bounds.Centre ?? target.Position.AsVector2();
        home = Object.Parent?.ToLocal(new Vector3(centre, 0)).AsVector2() ?? centre;
        (place, Enabled) = (null, false);
        AskToCarry(null);
    }

    void Raise(bool raised)
    {
        if (raised != isRaised)
            DrawOrder.Shift(Object, raised ? OrderInHand : -OrderInHand);
        isRaised = raised;
    }

    static bool Covers(StageObject target, Vector2 point) =>
        target.GetInChildren<Collider>()?.Contains(point)
        ?? target.AllInChildren<Renderer>().Exists(picture => picture.Bounds.Contains(point));
}
