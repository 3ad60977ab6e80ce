namespace Corvanta.Games.Toybox.ShortCircuitGame;

/// <summary>It says its sound when it is touched, and turns when it has found its place in the word.</summary>
/// <param name="text">What stands on it.</param>
sealed class Cog(StandardPhonemeData sound, string text, Sprite wheel, LetterColours colours) : InteractableObject
{
    const int InHand = 60;
    const int AtRest = 20;
    static readonly Rgba dim = new(0.55f, 0.5f, 0.68f);

    readonly Lettering lettering = new(colours, 0.85f, new Vector2(0.85f, 0.8f));
    readonly SpriteRenderer rim = new(Workshop.Gap);
    readonly SpriteRenderer gear = new(wheel);
    readonly SpriteRenderer plate = new(Workshop.Plate);
    Vector3 home;
    Tween? fall;

    public event Action<Cog, Slot>? Placed;

    public event Action<Cog>? Missed;

    public event Action? Touched;

    public StandardPhonemeData Sound => sound;

    /// <summary>Right where it belongs, for good.</summary>
    public bool IsFixed { get; private set; }

    /// <summary>
    /// What it does for a child that has erred. Pointed out, it goes only where it belongs; one that steps back falls out of
    /// the cupboard.
    /// </summary>
    public Help Help { get; private set; }

    /// <summary>Nobody has it, and it is not on its way to or from a peg.</summary>
    public bool IsAtHome => Object.Position == home;

    /// <summary>The whole word is being read, and a touch only strikes sparks.</summary>
    public bool IsInTurn { get; set; }

    /// <summary>It shines like the place that waits for it.</summary>
    public bool IsCalling
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            rim.ScaleTo(value ? 1 : 0, 0.2f).Eased(Ease.OutQuad);
        }
    }

    public Beat Read() => lettering.Read(sound.Audio);

    /// <summary>Its sound is part of a word that is complete: its letters take the colour of what the lesson is about.</summary>
    public void ShowSkill() => lettering.Colour = colours.Skill1Color;

    public Tween Pulse() => this.PunchScale(0.22f, 0.6f, vibrato: 4);

    public void Turn(float degrees, float seconds) => gear.TurnBy(degrees, seconds).Eased(Ease.InOutSine);

    public void Dim(bool isDim)
    {
        gear.TintTo(isDim ? dim : Rgba.White, 0.2f);
        plate.TintTo(isDim ? dim : Rgba.White, 0.2f);
    }

    /// <summary>It stays on its peg.</summary>
    public void Fix()
    {
        (IsFixed, Draggable) = (true, false);
        Role = CueRole.Toy;
        Turn(360, 1);
    }

    /// <summary>It was there before.</summary>
    public void PutOn(Slot slot)
    {
        Object.Position = slot.Object.Position;
        Object.LocalScale = Workshop.Grown * Vector3.One;
        (Slotted, slot.SlotActive, slot.Cog) = (true, false, this);
        Fix();
    }

    /// <summary>Shakes its teeth, and rolls home.</summary>
    public Tween RollHome()
    {
        (Slotted, Order) = (false, AtRest);
        Turn(-360, 0.5f);
        this.ScaleTo(1, 0.5f);
        return this.JumpTo(home, 0.8f, 0.5f);
    }

    public void Show(Help help)
    {
        var wasAway = Help == Help.StepBack;
        Help = help;
        if (help == Help.StepBack)
            fall = this.MoveBy(new Vector2(0, -11), 0.8f)
                .Eased(Ease.InQuad)
                .Named(this)
                .Then(() => Object.IsOn = false);
        else if (wasAway)
            PopUp();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Put("Rim", rim).Object.LocalScale = default;
        Object.Put("Gear", gear);
        Object.Put("Plate", plate);
        Object.Put("Text", lettering);
        lettering.Write(text, taught: "");
        Slottable = true;
        InteractionScale = 1.15f;
        OriginalSize = Vector3.One;
        Order = AtRest;
        Object.Add(new CircleCollider(0.85f));
        // Put down on one peg, it does not touch the next.
        InteractionCollider = Object.Add(new CircleCollider(0.2f));
        home = Object.Position;
    }

    protected override bool FilterSlotInteractions(Collider other) =>
        base.FilterSlotInteractions(other) || (Help == Help.PointOut && !other.Object.Need<Slot>().Takes(this));

    protected override void OnStartPointerDown()
    {
        Order = IsFixed ? AtRest : InHand;
        // Whoever catches it as it falls has it.
        if (Help == Help.StepBack)
            Help = Help.None;
        Touched?.Invoke();
        if (IsInTurn)
            Particles.Burst(ParticleKind.Sparks, Object.Position.AsVector2());
        else
            Read();
    }

    protected override void OnDragComplete()
    {
        if (InteractionResults.Count == 0)
            Missed?.Invoke(this);
        base.OnDragComplete();
    }

    protected override void OnReturnedToOriginalPosition() => Order = AtRest;

    protected override void ObjectSlotted(DraggableSlot slot)
    {
        base.ObjectSlotted(slot);
        Order = AtRest;
        this.ScaleTo(Workshop.Grown, 0.25f).Eased(Ease.OutBack);
        Placed?.Invoke(this, (Slot)slot);
    }

    void PopUp()
    {
        fall?.Kill();
        Object.IsOn = true;
        Object.Position = home;
        Object.LocalScale = default;
        this.ScaleTo(1, 0.3f).Eased(Ease.OutBack);
    }

    int Order
    {
        set => (rim.Order, gear.Order, plate.Order, lettering.Order) = (value - 1, value, value + 1, value + 2);
    }
}
