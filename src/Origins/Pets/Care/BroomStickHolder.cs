namespace Corvanta.PetRoom;

/// <summary>The broom on its hook, which swings out from behind the open shed. A tap sends it sweeping, a finger takes it along.</summary>
public sealed class BroomStickHolder(PetManager room) : Component, IPressed, IClicked, IDragBegun, IDragged, IDragEnded
{
    const float Swinging = 0.4f;

    static readonly Vector2 hidden = Screen.Spot(690, 800);
    static readonly Vector2 ready = Screen.Spot(846, 838);

    readonly Springy spring = new();
    readonly Cue cue = Cue.Tap(CueRole.Toy);
    readonly SpriteRenderer paper = new(ShedDrawings.Broom);

    /// <summary>It is out, sweeping.</summary>
    public bool IsUsing
    {
        get;
        set => paper.Enabled = !(field = value);
    }

    public event Action? Taken;

    public void OnOpenShed()
    {
        if (IsUsing || !room.Shed.IsOpenShed)
            return;
        Object.IsOn = true;
        this.MoveTo(ready, Swinging).Eased(Ease.OutBack);
    }

    public void Hide() => this.MoveTo(hidden, Swinging).Then(() => Object.IsOn = false);

    void IPressed.OnPressed(Pointer pointer)
    {
        room.Play("BroomTap");
        spring.Nudge();
    }

    void IClicked.OnClicked(Pointer pointer)
    {
        if (IsUsing || !room.IsInGame || !room.Poops.IsAvailablePoop)
            return;
        Take();
        room.Poops.ShowBroomStick();
        room.Shed.Close();
    }

    void IDragBegun.OnDragBegun(Pointer pointer)
    {
        if (!room.IsInGame)
            return;
        Take();
        room.Poops.BroomStick.PickUp(pointer.InWorld);
    }

    void IDragged.OnDragged(Pointer pointer)
    {
        room.Shed.KeepOpen();
        room.Poops.BroomStick.Carry(pointer.InWorld);
    }

    void IDragEnded.OnDragEnded(Pointer pointer)
    {
        room.Poops.BroomStick.LetGo();
        room.Shed.Close();
    }

    protected override void Update() => cue.Role = room.Poops.IsAvailablePoop ? CueRole.Wanted : CueRole.Toy;

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { Order = 326 });
        Object.Put("Broom", paper).Object.LocalAngle = 11;
        Object.Add(spring);
        Object.Add(new BoxCollider(1.3f, 2.6f) { Offset = new(0, 1) });
        Object.Add(cue);
        Object.Position = new Vector3(hidden, 0);
        Object.IsOn = false;
    }

    void Take()
    {
        room.Dialogue.Forget("TakeBroom");
        Guard.Raise(Taken, this);
    }
}
