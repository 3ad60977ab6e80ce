namespace Corvanta.PetRoom;

/// <summary>
/// The water barrel. A tap fills an empty one; ten bunnies can drink from it. While there is water, a tap calls the
/// thirstiest.
/// </summary>
public sealed class WaterTank(PetManager room) : Component, IPressed
{
    const float Size = 0.84f;
    const float Drink = 0.1f;
    const float AlmostNothing = 0.01f;
    const float FillingSeconds = 2;

    readonly SpriteRenderer barrel = new(TankDrawings.Barrels[0]);
    readonly SpriteRenderer water = new(TankDrawings.Water) { Masking = Masking.Inside };
    readonly SpriteRenderer trough = new(TankDrawings.Trough) { Order = 4 };
    readonly SpriteRenderer lid = new(TankDrawings.Lid) { Order = 3 };
    readonly SpriteRenderer hose = new(TankDrawings.Hose) { Order = -1 };
    readonly Cue cue = Cue.Tap(CueRole.Toy);
    float level;
    int colour;

    // It stays as the child has painted it.
    static string ColourKey => $"TankColour{Constants.USER_CHILD_PROFILE_ID}";

    public Meadow Meadow { get; } = Meadow.All[2];

    public Vector2 TroughPlace => Object.ToWorld(new Vector3(TankDrawings.TroughPlace, 0)).AsVector2();

    /// <summary>To the left of the trough.</summary>
    public Vector2 DrinkingPlace => TroughPlace - new Vector2(0.98f, 0.02f);

    public bool IsEmpty => level <= AlmostNothing && !IsFilling;

    public bool IsFilling { get; private set; }

    /// <summary>A bunny is on its way to it, or drinks.</summary>
    public bool IsEngaged { get; private set; }

    public bool IsReadyToDrink => !IsEngaged && !IsFilling && !IsEmpty;

    /// <summary>For whoever goes there, until it lets go.</summary>
    internal Engagement Engage() => new(this);

    public void OnDrinkWater(float seconds)
    {
        Particles.Burst(
            ParticleKind.Bubbles with
            {
                Duration = seconds,
            },
            Object.ToWorld(new(TankDrawings.PanePlace, 0)).AsVector2()
        );
        SetLevel(level - Drink, seconds);
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        this.PunchTurn(1.6f, 0.5f, vibrato: 6);
        if (IsFilling || !room.IsInGame)
            room.Play("BroomTap");
        else if (IsEmpty)
            StartRoutine(Fill());
        else
        {
            room.Play("BunnyDrinking", 0.4f);
            if (room.FindNearestThirstyBunny(TroughPlace) is { } bunny)
                bunny.Status.IsThirsty = true;
            else
                room.FindTooMuchWaterBunnies().ForEach(each => each.PlayTooMuchAnim());
        }
    }

    protected override void OnCreated()
    {
        Object.LocalScale = new Vector3(Size, Size, 1);
        Object.Add(new SortingGroup { Order = Meadow.OrderAt(Object.Position.Y) });
        colour = Settings.GetInt(ColourKey) % TankDrawings.Barrels.Length;
        barrel.Sprite = TankDrawings.Barrels[colour];
        Object.Put("Barrel", barrel);
        var pane = Object.Put("Pane", new SortingGroup { Order = 1 }, TankDrawings.PanePlace).Object;
        pane.Put("Shape", new Mask(TankDrawings.Pane));
        pane.Put("Water", water);
        Object.Put("Trough", trough, TankDrawings.TroughPlace);
        Object.Put("Lid", lid, TankDrawings.LidPlace);
        Object.Put("Hose", hose, TankDrawings.HosePlace).Object.IsOn = false;
        var board = Object.Put("Board", new SpriteRenderer(TankDrawings.Board) { Order = 2 }, TankDrawings.BoardPlace);
        board.Object.Add(new BoxCollider(1.4f, 1.2f));
        board.Object.Add(new Tappable()).Tapped.Add(ChangeColour);
        Object.Add(new BoxCollider(2.6f, 3.9f) { Offset = new(0, 1.9f) });
        Object.Add(cue);
        SetLevel(PetSaveManager.LoadWaterLevel(), 0);
    }

    protected override void Update() => cue.Role = IsEmpty && room.IsWaterWanted ? CueRole.Wanted : CueRole.Toy;

    Story Fill()
    {
        IsFilling = true;
        room.Dialogue.Forget("PetThirsty");
        room.Dialogue.NoteHelp();
        lid.TurnTo(-38, 0.3f).Eased(Ease.OutBack);
        hose.Object.IsOn = true;
        hose.Object.LocalScale = new Vector3(1, 0.1f, 1);
        yield return hose.ScaleYTo(1, 0.4f).Eased(Ease.OutBack);
        room.Play("WaterRefill");
        room.Happens(TroughPlace);
        SetLevel(1, FillingSeconds);
        var mouth = Object.ToWorld(new Vector3(TankDrawings.HoseMouth, 0)).AsVector2();
        for (var gush = 0; gush < 8; gush++)
        {
            Particles.Burst(ParticleKind.Splash with { Burst = 4, Direction = (250, 290), Speed = (0.5f, 2) }, mouth);
            yield return Wait.Seconds(FillingSeconds / 8);
        }
        hose.ScaleYTo(0.1f, 0.3f).Eased(Ease.InBack).Then(() => hose.Object.IsOn = false);
        yield return lid.TurnTo(0, 0.3f).Eased(Ease.OutBack);
        IsFilling = false;
    }

    void SetLevel(float wanted, float seconds)
    {
        level = Math.Clamp(wanted, 0, 1);
        PetSaveManager.SaveWaterLevel(level);
        trough.Sprite = level > AlmostNothing ? TankDrawings.FullTrough : TankDrawings.Trough;
        water.MoveYTo(level * TankDrawings.PaneHeight - 0.1f, seconds, local: true).Eased(Ease.Linear);
    }

    void ChangeColour()
    {
        colour = (colour + 1) % TankDrawings.Barrels.Length;
        barrel.Sprite = TankDrawings.Barrels[colour];
        Settings.SetInt(ColourKey, colour);
        room.Play("ChangeColor");
        this.PunchScale(0.04f, 0.4f, vibrato: 5);
        // Whoever was asked to tap the tank may well mean its board.
        if (IsEmpty && room.IsInGame)
            StartRoutine(Fill());
    }

    internal readonly struct Engagement : IDisposable
    {
        readonly WaterTank tank;

        public Engagement(WaterTank tank) => (this.tank = tank).IsEngaged = true;

        public void Dispose() => tank.IsEngaged = false;
    }
}
