namespace Corvanta.PetRoom;

/// <summary>
/// The broom beside a pile, with the dust pan on the other side. A stroke to the right sweeps, and so does a tap; then it goes
/// to the next pile. Left alone, it goes back to the shed.
/// </summary>
public sealed class BroomStickController(PetManager room) : Component, IPressed, IDragged, IClicked
{
    const float StrokePixels = 15;
    const float TimeToHide = 6;
    const float RaisedAngle = -28;
    const float SweptAngle = 38;

    static readonly Vector2 besidePile = new(-0.85f, 0.05f);
    static readonly Vector2 panPlace = new(1.3f, 0);

    readonly SortingGroup group = new();
    readonly SpriteRenderer broom = new(ShedDrawings.Broom);
    readonly SpriteRenderer dustPan = new(ShedDrawings.DustPan);
    readonly Cue cue = Cue.Tap();
    PoopController? poopArea;
    bool isSweeping;
    double hidesAt;

    public void SetPosition(PoopController pile)
    {
        (poopArea, isSweeping, room.Shed.Broom.IsUsing) = (pile, false, true);
        Object.IsOn = true;
        Object.Position = new Vector3(pile.Here, 0);
        Object.LocalScale = new Vector3(0.3f, 0.3f, 1);
        this.ScaleTo(pile.Meadow.Size, 0.2f).Eased(Ease.OutBack);
        group.Order = pile.Meadow.OrderAt(pile.Here.Y) + 2;
        broom.Object.LocalAngle = RaisedAngle;
        hidesAt = Clock.Time + TimeToHide;
        cue.Renew();
        room.MakeRoomAt(pile.Here);
    }

    public void PutAwayBroom()
    {
        poopArea = null;
        room.Shed.Broom.IsUsing = false;
        Object.IsOn = false;
        room.Shed.Broom.OnOpenShed();
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        hidesAt = Clock.Time + TimeToHide;
        broom.PunchScale(0.06f, 0.3f, vibrato: 6);
    }

    void IDragged.OnDragged(Pointer pointer)
    {
        var way = pointer.Position.X - pointer.Touch!.Start.X;
        hidesAt = Clock.Time + TimeToHide;
        if (isSweeping || way <= 0)
            return;
        broom.Object.LocalAngle = RaisedAngle + Math.Min(way / 4, 20);
        if (way > StrokePixels)
            StartRoutine(Sweep());
    }

    void IClicked.OnClicked(Pointer pointer)
    {
        if (!isSweeping)
            StartRoutine(Sweep());
    }

    protected override void OnCreated()
    {
        Object.Add(group);
        Object.Put("Broom", broom, besidePile);
        Object.Put("Dust pan", dustPan, panPlace);
        Object.Add(new BoxCollider(3.2f, 2.8f) { Offset = new(0, 0.9f) });
        Object.Add(cue);
        Object.IsOn = false;
    }

    protected override void Update()
    {
        if (!isSweeping && (Clock.Time >= hidesAt || !room.IsInGame))
            PutAwayBroom();
    }

    Story Sweep()
    {
        if (poopArea is not { } pile)
            yield break;
        isSweeping = true;
        room.Play("BroomSweep");
        broom.TurnTo(SweptAngle, 0.18f).Eased(Ease.OutQuad);
        broom.MoveXTo(0.2f, 0.18f, local: true);
        yield return Wait.Seconds(0.08f);
        pile.StartRoutine(pile.MoveToBroom(dustPan.Object.Position.AsVector2()));
        yield return Wait.Seconds(0.7f);
        Particles.Burst(ParticleKind.Sparkles with { Rate = 0, Burst = 8 }, dustPan.Object.Position.AsVector2());
        broom.Object.LocalPosition = new Vector3(besidePile, 0);
        room.Poops.Remove(pile);
        room.Poops.ShowBroomStick();
    }
}
