using Sounds = Corvanta.Games.Party.GenieInTheLampGame.GenieInTheLampAudioDB;

namespace Corvanta.Games.Party.GenieInTheLampGame;

/// <summary>Something to bring. Pressed, it says what it is; dropped beside everybody, it flies home.</summary>
/// <param name="paper">What it is printed on, and what shines behind it as a hint.</param>
sealed class Answer(Item item, Emblem emblem, (Sprite Sheet, Sprite Glow) paper) : InteractableObject, IChoice
{
    public const int Order = 10;

    const float UntilLanded = 0.2f;

    static readonly Rgba dim = new(0.6f, 0.55f, 0.7f);

    readonly SpriteRenderer sheet = new(paper.Sheet) { Order = Order + 1 };
    readonly SpriteRenderer glow = new(paper.Glow) { Order = Order };
    readonly Springy spring = new();

    public event Action<Answer>? Lifted;
    public event Action<Answer>? LetGo;
    public event Action<Answer>? Brought;

    public Item Means => item;

    /// <summary>What it does for a child that has erred.</summary>
    public Help Help { get; private set; }

    /// <summary>Somebody is looking at it, and nobody else can take it.</summary>
    public bool IsAway { get; set; }

    protected override bool InputAvailable => base.InputAvailable && !IsAway;

    public void Show(Help help)
    {
        Help = help;
        if (help == Help.PointOut && !glow.Object.IsOn)
            Shine();
    }

    /// <summary>It appears, and lives where it is then.</summary>
    public Tween Settle(Vector2 home, float height, float seconds)
    {
        OriginalPosition = new Vector3(home, 0);
        return Object.JumpTo(home, height, seconds).Eased(Ease.InOutSine).Then(Land);
    }

    public Tween Pulse() => this.PunchScale(0.2f, 0.6f, vibrato: 4);

    public void Wobble() => spring.Nudge(260);

    public Beat Read() => emblem.Read();

    public Tween FlyHome()
    {
        Slotted = false;
        return Object.JumpTo(OriginalPosition, 1.2f, 0.55f).Then(Land);
    }

    public void Dim() => sheet.TintTo(dim, 0.3f);

    public Tween Vanish() => this.ScaleTo(0, 0.3f).Eased(Ease.InBack).Then(() => Object.IsOn = false);

    /// <summary>Its paper is gone; what was on it stays.</summary>
    public void Unwrap() => (sheet.Object.IsOn, glow.Object.IsOn) = (false, false);

    protected override void OnCreated()
    {
        base.OnCreated();
        (Slottable, InteractionScale, OriginalSize) = (true, 1.12f, Vector3.One);
        Object.Add(new CircleCollider { Radius = 1.2f });
        Object.Add(spring);
        Object.Put("Glow", glow).Sized(0.6f).Object.IsOn = false;
        Object.Put("Paper", sheet);
        Object.Put("Emblem", emblem);
    }

    protected override void OnStartPointerDown()
    {
        spring.Nudge();
        if (!IsExplained)
            emblem.Read();
        Lifted?.Invoke(this);
    }

    protected override void OnDragComplete()
    {
        if (InteractionResults.Count == 0)
        {
            Sounds.SFX_FlyBack.Play();
            Tween.Rest(this, UntilLanded).Then(() => Sounds.SFX_ObjectsLand.Play());
        }
        base.OnDragComplete();
    }

    protected override void OnPointerUpComplete() => LetGo?.Invoke(this);

    protected override void OnHoldInterrupted() => LetGo?.Invoke(this);

    protected override void ObjectSlotted(DraggableSlot slot)
    {
        base.ObjectSlotted(slot);
        Brought?.Invoke(this);
    }

    // Something warm is behind it.
    void Shine()
    {
        glow.Object.IsOn = true;
        glow.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        glow.TurnTo(8, 1.2f).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    void Land() => this.PunchScale(new Vector2(0.12f, -0.12f), 0.4f, vibrato: 4);
}
