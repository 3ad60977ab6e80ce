namespace Corvanta.PetRoom;

/// <summary>
/// The broom. It waits beside a pile, with the dust pan on the other side. A tap sweeps; in a child's hand it goes wherever the
/// finger does, and sweeps what it comes across. Left alone for a while, it goes back to the shed.
/// </summary>
public sealed class BroomStickController(PetManager room)
    : Component,
        IPressed,
        IClicked,
        IDragBegun,
        IDragged,
        IDragEnded
{
    const float TimeToHide = 15;
    const float TimeToExplain = 1;
    const float BetweenPiles = 0.7f;
    const float RaisedAngle = -28;
    const float SweptAngle = 38;
    const float LeanOfAUnit = 90;
    const int InFront = 470;

    // A push is enough: from there, the broom does not hop back to its pile.
    const float ReachOfAPush = 2;

    // Of its bristles.
    const float Width = 0.62f;

    static readonly Vector2 besidePile = new(-0.85f, 0.05f);

    // Wherever the child has taken hold of it: it looks at its finger, and that is where it wants to sweep.
    static readonly Vector2 lowGrip = new(0, -0.25f);

    readonly SortingGroup group = new();
    readonly SpriteRenderer broom = new(ShedDrawings.Broom);
    readonly Cue cue = Cue.Tap();
    PoopController? poopArea;
    Vector2 grip;
    float lean;
    bool isSweeping;
    bool isHeld;
    bool hasSwept;
    double hidesAt;

    Vector2 Here => Object.Position.AsVector2();

    public bool IsAt(PoopController pile) => poopArea == pile;

    public void SetPosition(PoopController pile)
    {
        poopArea?.ShowPan(false);
        pile.ShowPan(true);
        (poopArea, isSweeping, room.Shed.Broom.IsUsing) = (pile, false, true);
        if (!Object.IsOn)
        {
            Object.IsOn = true;
            Object.Position = room.Shed.Broom.Object.Position;
        }
        this.JumpTo(pile.Here + besidePile * pile.Meadow.Size, 0.4f, 0.3f);
        this.ScaleTo(pile.Meadow.Size, 0.3f);
        group.Order = pile.Meadow.OrderAt(pile.Here.Y) + 2;
        broom.Object.LocalAngle = RaisedAngle;
        hidesAt = Clock.Time + TimeToHide;
        cue.Renew();
        room.MakeRoomAt(pile.Here);
        StartRoutine(Explain(pile));
    }

    public void PutAwayBroom()
    {
        poopArea?.ShowPan(false);
        (poopArea, isHeld, isSweeping) = (null, false, false);
        room.Shed.Broom.IsUsing = false;
        Object.IsOn = false;
        room.Shed.Broom.OnOpenShed();
    }

    /// <summary>The child means this pile.</summary>
    public void SweepAt(PoopController pile)
    {
        if (isSweeping || isHeld || pile.IsSwept)
            return;
        if (poopArea != pile)
            SetPosition(pile);
        StartRoutine(Sweep(pile));
    }

    /// <summary>Into the child's hand, from wherever it is.</summary>
    public void PickUp(Vector2 finger)
    {
        if (!Object.IsOn)
        {
            Object.IsOn = true;
            Object.Position = room.Shed.Broom.Object.Position;
            room.Shed.Broom.IsUsing = true;
        }
        Tweens.Of(Object).Kill();
        isHeld = true;
        hasSwept = false;
        lean = 0;
        grip = Object.Position.AsVector2() - finger;
        group.Order = InFront;
    }

    public void Carry(Vector2 finger)
    {
        if (!isHeld)
            return;
        grip = Vector2.Lerp(grip, lowGrip, 0.12f);
        var (place, before) = (finger + grip, Object.Position.AsVector2());
        Object.Position = new Vector3(place, 0);
        lean = float.Lerp(lean, Math.Clamp((before.X - place.X) * LeanOfAUnit, -SweptAngle, SweptAngle), 0.3f);
        broom.Object.LocalAngle = lean;
        hidesAt = Clock.Time + TimeToHide;
        foreach (var pile in room.Poops.Piles.ToList())
            if (!pile.IsSwept && Vector2.Distance(pile.Here, place) < Width * pile.Meadow.Size)
            {
                hasSwept = true;
                room.Play("BroomSweep");
                pile.StartRoutine(pile.MoveToBroom());
            }
        if (room.BunnyAt(place) is { IsFree: true } bunny)
            bunny.Begin(bunny.BeTickled());
    }

    public void LetGo()
    {
        if (!isHeld)
            return;
        isHeld = false;
        var pile = room.Poops.Piles.Where(each => !each.IsSwept).MinBy(each => Vector2.Distance(each.Here, Here));
        if (!hasSwept && pile != null && Vector2.Distance(pile.Here, Here) < ReachOfAPush)
            SweepAt(pile);
        else
            StartRoutine(GoOn());
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        hidesAt = Clock.Time + TimeToHide;
        broom.PunchScale(0.06f, 0.3f, vibrato: 6);
        room.Play("BroomTap", 0.6f);
    }

    void IClicked.OnClicked(Pointer pointer)
    {
        if (!isHeld && poopArea != null)
            SweepAt(poopArea);
    }

    void IDragBegun.OnDragBegun(Pointer pointer)
    {
        if (!isSweeping)
            PickUp(pointer.InWorld);
    }

    void IDragged.OnDragged(Pointer pointer) => Carry(pointer.InWorld);

    void IDragEnded.OnDragEnded(Pointer pointer) => LetGo();

    protected override void OnCreated()
    {
        Object.Add(group);
        Object.Put("Broom", broom);
        Object.Add(new BoxCollider(3.2f, 2.8f) { Offset = new(0.85f, 0.9f) });
        Object.Add(cue);
        Object.IsOn = false;
    }

    protected override void Update()
    {
        if (!room.IsInGame || !isSweeping && !isHeld && Clock.Time >= hidesAt)
            PutAwayBroom();
    }

    /// <summary>To a child that has not begun by itself.</summary>
    Story Explain(PoopController pile)
    {
        yield return Wait.Seconds(TimeToExplain);
        if (isHeld || isSweeping || poopArea != pile)
            yield break;
        room.Dialogue.Explain("Sweep");
        room.Dialogue.Nod(this);
    }

    Story Sweep(PoopController pile)
    {
        isSweeping = true;
        yield return Wait.Until(() => Tweens.Of(Object).Count == 0);
        room.Play("BroomSweep");
        broom.TurnTo(SweptAngle, 0.18f).Eased(Ease.OutQuad);
        this.MoveBy(new Vector2(1.05f * pile.Meadow.Size, 0), 0.18f);
        yield return Wait.Seconds(0.08f);
        pile.StartRoutine(pile.MoveToBroom());
        yield return Wait.For(GoOn());
    }

    Story GoOn()
    {
        isSweeping = true;
        yield return Wait.Seconds(BetweenPiles);
        isSweeping = false;
        room.Poops.ShowBroomStick();
    }
}
