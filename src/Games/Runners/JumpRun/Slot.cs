namespace Corvanta.Games.Runners.JumpRun;

/// <summary>One thing that is to be caught, and how much of it has been. It says itself.</summary>
sealed class Slot(LandWithTray land, Item item, Pen pen) : InteractableObject
{
    const float Prominent = 1.25f;

    readonly SortingGroup group = new() { Order = Tray.Order + 1 };
    readonly SpriteRenderer glow = new(land.Glow) { Order = -1 };
    readonly SpriteRenderer paper = new(land.Filled(0));
    Emblem emblem = null!;

    public event Action<Slot>? Touched;

    public Item Item => item;

    /// <summary>In quarters, with what is still on its way.</summary>
    public int Filled
    {
        get;
        set => field = Math.Min(value, LandWithTray.Quarters);
    }

    public bool IsFull => Filled == LandWithTray.Quarters;

    /// <summary>It is its turn.</summary>
    public bool Glows
    {
        set
        {
            glow.Object.IsOn = value;
            group.Order = Tray.Order + (value ? 2 : 1);
            this.ScaleTo(value ? Prominent : 1, 0.3f).Eased(Ease.OutBack);
        }
    }

    public Beat Say() => emblem.Read();

    /// <summary>All has arrived.</summary>
    public void Show() => paper.Sprite = land.Filled(Filled);

    /// <summary>Only what was in it is left.</summary>
    public void Unwrap() => paper.Enabled = false;

    public Tween Pulse() => this.PunchScale(0.2f, 0.5f, vibrato: 4);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(group);
        Object.Add(paper);
        Object.Put("Glow", glow).Sized(0.64f).Object.IsOn = false;
        emblem = pen.Write(item, Object, 0.85f, order: 1);
        Object.Add(new CircleCollider { Radius = 0.62f });
    }

    protected override void OnStartPointerDown()
    {
        Pulse();
        emblem.Read();
        Touched?.Invoke(this);
    }
}
