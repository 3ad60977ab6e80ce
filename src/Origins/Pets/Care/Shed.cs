namespace Corvanta.PetRoom;

/// <summary>
/// The shed. A tap rolls up its shutter: there are eight crates of food, and the broom swings out beside it. A tap on the roof
/// closes it; left alone, it does so by itself, unless there is something to sweep.
/// </summary>
public sealed class Shed(PetManager room) : Component, IPressed
{
    const int Order = 330;
    const int InFrontOfFood = 20;
    const float TimeToClose = 15;
    const float RollingSeconds = 0.45f;

    // Small hands tap twice, or with two fingers.
    const float SecondsOfATap = 0.5f;

    readonly SpriteRenderer wall = new(ShedDrawings.Walls[0]);
    readonly SpriteRenderer roof = new(ShedDrawings.Roofs[0]) { Order = InFrontOfFood + 2 };
    readonly SpriteRenderer shutter = new(ShedDrawings.Shutter);
    readonly SpriteRenderer board = new(ShedDrawings.Board) { Order = InFrontOfFood + 3 };
    readonly List<FoodBag> bags = [];
    readonly Cue cue = Cue.Tap(CueRole.Toy);
    double closesAt;
    double lastPress = double.NegativeInfinity;
    int colour;

    // It stays as the child has painted it.
    static string ColourKey => $"ShedColour{Constants.USER_CHILD_PROFILE_ID}";

    public BroomStickHolder Broom { get; } = new(room);

    /// <summary>Whoever taps it paints the shed.</summary>
    public IPlaced Board => board;

    public Vector2 Middle => Object.Position.AsVector2() + new Vector2(0, 2);

    public bool IsOpenShed { get; private set; }

    public event Action? Opened;

    public event Action? Closed;

    /// <summary>The crate that a child can take something from.</summary>
    public FoodBag? FindAnyFoodBoxInStock() => bags.Find(bag => !bag.IsEmpty);

    public void KeepOpen() => closesAt = Clock.Time + TimeToClose;

    public void Refresh() => bags.ForEach(bag => bag.Refresh());

    public void Close()
    {
        if (!IsOpenShed)
            return;
        IsOpenShed = false;
        Roll(open: false);
        Broom.Hide();
        Guard.Raise(Closed, this);
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        this.PunchTurn(1.2f, 0.4f, vibrato: 6);
        if (!room.IsInGame)
            return;
        var isOnRoof = pointer.InWorld.Y > Object.Position.Y + ShedDrawings.Window.Max.Y;
        var isSecond = isOnRoof && Clock.Time - lastPress < SecondsOfATap;
        lastPress = Clock.Time;
        if (!IsOpenShed && !isSecond)
            StartRoutine(Open());
        else if (isOnRoof && !isSecond)
            Close();
        else
            room.Play("BroomTap");
        KeepOpen();
    }

    protected override void OnCreated()
    {
        Paint(Settings.GetInt(ColourKey));
        Object.Add(new SortingGroup { Order = Order });
        Object.Put("Wall", wall);
        for (var slot = 0; slot < room.Food.Stock.Count; slot++)
        {
            var crate = Object
                .Put($"Crate {slot}", new SortingGroup { Order = 2 }, ShedDrawings.CratePlace(slot))
                .Object;
            bags.Add(crate.Add(new FoodBag(slot, room)));
        }
        var window = Object.Put("Window", new SortingGroup { Clip = ShedDrawings.Window, Order = InFrontOfFood });
        window.Object.Put("Shutter", shutter, ShedDrawings.Window.Min with { X = 0 });
        shutter.Object.Add(new BoxCollider(5, 3) { Offset = new(0, 1.5f) });
        Object.Put("Roof", roof);
        Object.Put("Board", board, ShedDrawings.BoardPlace);
        board.Object.Add(new BoxCollider(1.3f, 1.3f));
        board.Object.Add(new Tappable()).Tapped.Add(ChangeShed);
        Object.Add(new BoxCollider(6.2f, 4.4f) { Offset = new(0, 2.2f) });
        Object.Add(cue.While(() => !IsOpenShed));
    }

    protected override void Update()
    {
        cue.Role = room.IsFoodWanted || room.Poops.IsAvailablePoop ? CueRole.Wanted : CueRole.Toy;
        if (!IsOpenShed)
            return;
        if (Clock.Time >= closesAt && !room.Poops.IsAvailablePoop || !room.IsInGame)
            Close();
        else if (Clock.Frame % Clock.FramesPerSecond == 0)
            Refresh();
    }

    Story Open()
    {
        IsOpenShed = true;
        Refresh();
        yield return Roll(open: true);
        // Night may have fallen meanwhile.
        if (!IsOpenShed)
            yield break;
        room.Play("Inventory");
        Broom.OnOpenShed();
        room.Happens(Middle);
        Guard.Raise(Opened, this);
    }

    Tween Roll(bool open)
    {
        room.Play("ShedDoorPopAway");
        var height = open ? ShedDrawings.Window.Max.Y - 0.1f : ShedDrawings.Window.Min.Y;
        return shutter.MoveYTo(height, RollingSeconds, local: true).Eased(open ? Ease.InOutSine : Ease.InQuad);
    }

    void ChangeShed()
    {
        Paint(colour + 1);
        Settings.SetInt(ColourKey, colour);
        room.Play("ChangeColor");
        this.PunchScale(0.03f, 0.4f, vibrato: 5);
        KeepOpen();
    }

    void Paint(int number)
    {
        colour = number % ShedDrawings.Walls.Length;
        (wall.Sprite, roof.Sprite) = (ShedDrawings.Walls[colour], ShedDrawings.Roofs[colour]);
    }
}
