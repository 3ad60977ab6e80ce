namespace Corvanta.Games.Runners.JumpRun;

/// <summary>An item of the lesson on a stand.</summary>
sealed class Token(Land land, Item item, Kind kind, Pen pen, int height) : Encounter(kind)
{
    public const float Radius = 0.8f;

    const int Order = 10;
    static readonly Rgba dim = new(0.62f, 0.58f, 0.7f);

    readonly SpriteRenderer plate = new(land.Plate) { Order = Order + 2 };
    readonly SpriteRenderer glow = new(land.Glow) { Order = Order + 1 };
    readonly Springy spring = new();
    Emblem? emblem;

    public Item Item => item;

    public override Vector2 Top => plate.Object.Position.AsVector2() + new Vector2(0, Radius * 0.8f);

    public override IPlaced Middle => plate;

    /// <summary>It is not in the tray: whoever has erred once sees that from afar.</summary>
    public bool IsDim
    {
        set => plate.Colour = value ? dim : land.TintOf(item);
    }

    public bool Glows
    {
        set => glow.Object.IsOn = value;
    }

    public Beat Say() => emblem?.Read() ?? Wait.Seconds(item.Audio.PlayCurriculum());

    /// <summary>Under the weight of somebody.</summary>
    public void GiveWay()
    {
        spring.Nudge(60);
        plate.PunchScale(new Vector2(0.16f, -0.2f), 0.5f, vibrato: 5);
    }

    /// <summary>It is not the one: away with it.</summary>
    public Tween Sink() => this.MoveBy(new Vector2(0, -6), 0.5f).Eased(Ease.InBack);

    /// <summary>From now on it is free to be moved, in front of everything.</summary>
    public StageObject TakeOff()
    {
        var free = plate.Object;
        free.SetParent(null);
        free.Add(new SortingGroup { Order = Tray.Order + 10 });
        Glows = false;
        return free;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(spring);
        Object.Put("Stand", new SpriteRenderer(land.Stands[height]) { Order = Order });
        var top = Object.Put("Plate", plate, new Vector2(0, land.TopOf(height) + Radius * 0.9f)).Object;
        top.Put("Glow", glow).Object.IsOn = false;
        plate.Colour = land.TintOf(item);
        if (land.HasLettering)
            emblem = pen.Write(item, top, 1.25f, Order + 3);
        Object.Add(new BoxCollider(2.4f, 3.4f) { Offset = new Vector2(0, 1.4f) });
    }
}
