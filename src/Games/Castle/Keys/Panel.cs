namespace Corvanta.Games.Castle.KeysGame;

/// <summary>Blinks while the child may choose it, until the pattern behind it is in order again.</summary>
sealed class Panel(Question pattern) : InteractableObject
{
    const int Order = 9;
    const float BlinkSeconds = 0.5f;

    readonly SpriteRenderer hatch = new(Cockpit.Hatch) { Order = Order };
    readonly SpriteRenderer lid = new(Cockpit.Lid) { Order = Order + 2 };

    public event Action<Panel>? Touched;

    public Question Pattern => pattern;

    public bool IsDone { get; private set; }

    public Tween Pulse() => this.PunchScale(0.12f, 0.6f, vibrato: 4);

    public Tween Slide(bool isOpen) => lid.ScaleXTo(isOpen ? 0.06f : 1, 0.4f).Eased(Ease.InOutSine);

    /// <summary>From now on it stays closed and quiet.</summary>
    public void Finish() => IsDone = true;

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new BoxCollider { Size = new Vector2(2.7f, 1.8f) });
        Object.Add(hatch);
        Object.Put("Lid", lid);
    }

    protected override void Update()
    {
        base.Update();
        lid.Sprite =
            IsDone ? Cockpit.FinishedLid
            : Role == CueRole.Wanted && Clock.Time % (2 * BlinkSeconds) < BlinkSeconds ? Cockpit.BlinkingLid
            : Cockpit.Lid;
    }

    protected override void OnStartPointerDown() => Touched?.Invoke(this);
}
