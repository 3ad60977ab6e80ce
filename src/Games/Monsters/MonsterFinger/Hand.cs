namespace Corvanta.Games.Monsters.MonsterFingerGame;

/// <summary>A word or number to be woken finger by finger. Its card says which.</summary>
sealed class Hand(Question question, LetterColours colours, HandPaper paper, Card card) : InteractableObject
{
    const float PixelsPerUnit = Screen.PixelsPerUnit;
    const int PalmOrder = 10;

    // In degrees, for the left one.
    const float ClosedLeaf = -9;
    const float OpenLeaf = 78;

    // A second finger of the same tap wakes nobody.
    const float BetweenTaps = 0.45f;

    readonly List<SleepyFinger> fingers = [];
    readonly SpriteRenderer thumb = new(paper.Thumb) { Order = 1 };
    readonly SpriteRenderer front = new(paper.Asleep) { Order = PalmOrder + 4 };
    readonly SpriteRenderer[] leaves = paper.Leaf is { } leaf
        ? [new(leaf) { Order = PalmOrder + 6 }, new(leaf) { Order = PalmOrder + 5 }]
        : [];
    StageObject body = null!;
    double lastTap;
    bool isTapped;

    public event Action<Hand>? Touched;

    public Question Question => question;

    public IReadOnlyList<SleepyFinger> Fingers => fingers;

    public Card Card => card;

    /// <summary>All its fingers are awake.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>Where the camera looks to see all of it.</summary>
    public Vector2 Middle => Object.ToWorld(new Vector3(0, 1.1f, 0)).AsVector2();

    public Vector2 Palm => Object.ToWorld(new Vector3(0, 0.7f, 0)).AsVector2();

    /// <summary>Until the next tap. One that came while a finger was still speaking counts, too.</summary>
    public Beat NextTap() => Wait.Until(() => isTapped);

    /// <summary>Forgets what was tapped until now.</summary>
    public void TakeTap() => (isTapped, lastTap) = (false, Clock.Time);

    public Beat Wave() => body.PunchTurn(14, 1.1f, vibrato: 3);

    /// <summary>Something in it would like to come out.</summary>
    public Beat Twitch()
    {
        foreach (var (i, leaf) in leaves.Index())
            leaf.PunchTurn(7 * SideOf(i), 0.8f, vibrato: 3);
        return body.PunchTurn(6, 0.8f, vibrato: 4);
    }

    public Tween Pulse() => this.PunchScale(0.14f, 0.6f, vibrato: 4);

    /// <summary>It has been chosen, and the leaves around it fall open.</summary>
    public void Unfold()
    {
        foreach (var (i, leaf) in leaves.Index())
            leaf.TurnTo(SideOf(i) * OpenLeaf, 0.5f).Eased(Ease.OutBack);
    }

    /// <summary>All of it is awake. The thumb goes up as well, if it has one.</summary>
    public Beat Open()
    {
        IsOpen = true;
        front.Sprite = paper.Awake;
        if (paper.Thumb == null)
            return Wait.Frame;
        thumb.Object.IsOn = true;
        return thumb.ScaleTo(1, 0.35f).Eased(Ease.OutBack);
    }

    /// <summary>For a child that has woken all its fingers before.</summary>
    public void OpenAgain()
    {
        Open();
        card.TurnRound();
    }

    /// <summary>Wiggles all its fingers: one stretches, two hop like a rabbit's ears.</summary>
    public Beat Jazz()
    {
        foreach (var (i, finger) in fingers.Index())
            finger.Nod().After(i * 0.06f);
        thumb.PunchTurn(16, 0.8f, vibrato: 4);
        return fingers.Count switch
        {
            1 => body.PunchScale(new Vector2(-0.14f, 0.28f), 1.1f, vibrato: 4),
            2 => body.JumpUp(0.45f, 1.1f, hops: 3),
            _ => body.ShakeTurn(9, 1.1f, vibrato: 7),
        };
    }

    /// <summary>Whoever is not asked stands in the dusk.</summary>
    public void Darken(bool isDark)
    {
        foreach (var part in Object.AllInChildren<SpriteRenderer>(includeInactive: true))
            part.TintTo(isDark ? new Rgba(0.88f, 0.85f, 0.94f) : Rgba.White, 0.35f);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SortingGroup());
        body = new StageObject("Body", Object);
        body.Put("Thumb", thumb, new Vector2(84, 70) / PixelsPerUnit).Object.LocalAngle = -66;
        thumb.Object.LocalScale = default;
        thumb.Object.IsOn = false;
        body.Put("Palm", new SpriteRenderer(paper.Palm) { Order = PalmOrder });
        foreach (var (i, unit) in question.Parts.Index())
            fingers.Add(AddFinger(i, unit));
        body.Put("Front", front);
        foreach (var (i, leaf) in leaves.Index())
            Object.Put("Leaf", leaf, new Vector2(-0.3f * SideOf(i), 0)).Object.LocalAngle = SideOf(i) * ClosedLeaf;
        Object.Put("Reach", new BoxCollider(2.5f, 3.2f), new Vector2(0, 0.9f));
    }

    /// <summary>A finger has come down on it, or on what it grows in.</summary>
    public void Touch()
    {
        if (Clock.Time - lastTap >= BetweenTaps)
            (isTapped, lastTap) = (true, Clock.Time);
        this.PunchScale(new Vector2(0.06f, -0.06f), 0.3f, vibrato: 4);
        Touched?.Invoke(this);
    }

    protected override void OnStartPointerDown() => Touch();

    static int SideOf(int leaf) => leaf == 0 ? 1 : -1;

    SleepyFinger AddFinger(int i, StandardCurriculumData unit)
    {
        var count = question.Parts.Count;
        // One alone is a forefinger, and never stands in the middle.
        var fromMiddle = i - Math.Max(count - 1, 1) / 2f;
        var spread = count switch
        {
            <= 3 => 28,
            4 => 24,
            _ => 21,
        };
        var knuckle = new Vector2(fromMiddle * paper.Gap, 150 - MathF.Abs(fromMiddle) * 16) / PixelsPerUnit;
        var place = new StageObject("Finger", body)
        {
            LocalPosition = new Vector3(knuckle, 0),
            LocalAngle = -fromMiddle * spread,
        };
        return place.Add(new SleepyFinger(unit, question.InkOf(i, colours), colours, paper));
    }
}
