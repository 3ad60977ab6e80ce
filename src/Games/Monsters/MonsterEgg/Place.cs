namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>An empty egg. It knows which part belongs into it, and shows the letters to whom they help.</summary>
sealed class Place(StandardCurriculumData part, EggPaper paper) : InteractableObject
{
    static readonly Rgba faint = new(0.78f, 0.74f, 0.86f, 0.6f);

    readonly SpriteRenderer hollow = new(paper.Hollow) { Order = Depths.Place };
    readonly TextRenderer text = new(part.Text, 0.8f)
    {
        Area = new Vector2(1.1f, 0.8f),
        AutoSize = (0.3f, 0.8f),
        Wraps = false,
        Colour = Colour.Cream,
        Order = Depths.Place + 1,
    };

    bool isHidden;

    public event Action? Touched;

    public StandardCurriculumData Part => part;

    /// <summary>The one that lies in it.</summary>
    public Egg? Egg { get; set; }

    public bool IsTaken => Egg != null;

    public bool IsFree => !IsTaken && !isHidden;

    /// <summary>Where an egg stands in it.</summary>
    public Vector2 Foot => Object.Position.AsVector2();

    public Vector2 Middle => Object.ToWorld(new Vector3(0, EggPaper.Middle, 0)).AsVector2();

    /// <summary>Twins take each other's eggs.</summary>
    public bool Takes(Egg egg) => !IsTaken && egg.Text.Equals(part.Text, StringComparison.OrdinalIgnoreCase);

    public void ShowLetters(bool isOn) => text.Object.IsOn = isOn;

    public void Light(bool isOn) => hollow.Sprite = isOn ? paper.Lit : paper.Hollow;

    /// <summary>For a child that has erred: the egg belongs here.</summary>
    public void PointOut()
    {
        Light(true);
        Pulse();
        Object.Add(Cue.Hint().While(() => hollow.Sprite == paper.Lit));
    }

    public void Fade(bool isFaint) => hollow.TintTo(isFaint ? faint : Rgba.White, 0.3f);

    /// <summary>Only the right one is left.</summary>
    public void Hide(bool isHidden)
    {
        if (this.isHidden != isHidden)
            hollow.ScaleTo(isHidden ? 0 : 1, 0.3f).Eased(isHidden ? Ease.InBack : Ease.OutBack);
        this.isHidden = isHidden;
    }

    public Beat Pulse() => this.PunchScale(0.14f, 0.6f, vibrato: 3);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Put("Hollow", hollow);
        Object.Put("Letters", text, new Vector2(0, 0.68f)).Object.IsOn = false;
    }

    protected override void OnStartPointerDown()
    {
        Pulse();
        if (!IsBroughtSomething)
            Touched?.Invoke();
    }
}
