namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>One of the two who wait for treats. Tapped, it says again what it wishes for.</summary>
/// <param name="mouth">The part into which treats go: a bag, or a real mouth.</param>
sealed class Eater(Puppet puppet, Voice voice, (string Part, Vector2 Inside) mouth, Board board)
    : InteractableObject,
        IChoice
{
    const float Reach = 1.5f;
    const float Swelling = 0.05f;
    const int MostSwelling = 4;

    readonly Actor actor = new(puppet) { HasShadow = false, Order = Places.Eaters };

    public Voice Voice => voice;

    public Board Board => board;

    public Wish Wish { get; private set; } = null!;

    public Item Means => Wish.Item;

    /// <summary>For a child that has erred, it calls for what is its own, or leaves.</summary>
    public Help Help { get; private set; }

    public StageObject Mouth { get; private set; } = null!;

    /// <summary>The treats that it has got.</summary>
    public List<Sprite> Eaten { get; } = [];

    /// <summary>It waits below until the other one has got its treat.</summary>
    public bool IsAway { get; private set; }

    public event Action? Touched;

    protected override bool InputAvailable => base.InputAvailable && !IsAway;

    // Treats are brought to it. Its touch only makes it speak.
    protected override CueRole OwnRole => CueRole.Toy;

    public void Show(Help help) => Help = help;

    public bool Catches(Vector2 place) => !IsAway && Vector2.Distance(place, Mouth.Position.AsVector2()) < Reach;

    /// <summary>
    /// Its face or its board: what is laid there is meant for it, too. Once it has left, the other one takes that.
    /// </summary>
    public bool IsAt(Vector2 place) =>
        place.Y > Mouth.Position.Y
        && new[] { Object, board.Object }.Any(part => part.EnsureCollider() is { } shape && shape.Contains(place));

    public Beat Play(string motion) => actor.Play(motion);

    public void LookAt(Vector2 place) => actor.LookAt(place);

    /// <summary>Holds its bag up, or opens its mouth as wide as it can.</summary>
    public void Open(bool on)
    {
        if (!IsAway)
            actor.Play(on ? "open" : "idle");
    }

    public void Ask(Wish wish)
    {
        Wish = wish;
        board.Show(wish);
    }

    /// <summary>Says what it wishes for.</summary>
    public Beat Read() => Wish.Said is { } name ? name(voice).Play() : board.Read();

    /// <summary>Rounder with each treat, as long as there is room beside its board.</summary>
    public Tween Swell() => this.ScaleTo(1 + Math.Min(Eaten.Count, MostSwelling) * Swelling, 0.5f).Eased(Ease.OutBack);

    /// <summary>Treats look out of its bucket.</summary>
    public void Fill(bool on = true) => actor.Wear(on ? "full" : "empty");

    public Beat Leave()
    {
        IsAway = true;
        board.Object.MoveBy(new Vector2(0, -6), 0.6f).Eased(Ease.InBack);
        return actor.Play("duck");
    }

    public Beat Return()
    {
        IsAway = false;
        board.Object.MoveBy(new Vector2(0, 6), 0.6f).Eased(Ease.OutBack);
        return actor.Play("rise");
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(actor.SpeaksAs(voice.Speaker));
        Mouth = new StageObject("Mouth", actor.Pin(mouth.Part)) { LocalPosition = new Vector3(mouth.Inside, 0) };
        board.Touched += () => Touched?.Invoke();
    }

    protected override void OnStartPointerDown() => Touched?.Invoke();
}
