namespace Corvanta.Games.Codes.Rubbish;

enum GiftKind
{
    Flower,
    Brocoli,
    IceCream,
    Bubbles,
}

/// <summary>Zovo's thanks for a program. It is tapped until nothing is left of it.</summary>
sealed class Gift(GiftKind kind) : Component
{
    const int Petals = 5;
    const float BetweenPops = 0.2f;

    static readonly Sheet sheet = new("gifts");
    static readonly Sprite stalk = sheet.Add("flower", GiftDrawings.DrawFlower, lift: 6);
    static readonly Sprite petal = sheet.Add("petal", GiftDrawings.DrawPetal, lift: 4);
    static readonly Sprite bubble = sheet.Add("bubble", GiftDrawings.DrawBubble);

    // From whole to the last bite.
    static readonly IReadOnlyList<Sprite> broccoli =
    [
        .. Enumerable
            .Range(0, 3)
            .Select(bites => sheet.Add($"broccoli {bites}", c => GiftDrawings.DrawBroccoli(c, bites), lift: 6)),
    ];
    static readonly IReadOnlyList<Sprite> iceCream =
    [
        .. ((int[])[2, 1, 0]).Select(left =>
            sheet.Add($"ice cream {left}", c => GiftDrawings.DrawIceCream(c, left), lift: 6)
        ),
    ];

    static readonly SoundTable noises = SoundTable.Named("WorldZeridodoz.Scene");
    static readonly Vector2 middleOfFlower = new(0, 196 / Screen.PixelsPerUnit);

    readonly SoundSource noise = new();
    readonly SpriteRenderer paper = new(stalk) { Order = 1 };
    readonly List<SpriteRenderer> pieces = [];
    bool isPopping;

    public static IEnumerable<Asset> Needs => [sheet, noises];

    /// <summary>So many taps, or petals, or bubbles.</summary>
    public int Left { get; private set; }

    public bool IsDone => Left == 0;

    /// <summary>The rest goes by itself: the child only watches.</summary>
    public Story Finish()
    {
        while (!IsDone)
        {
            Touch();
            yield return Wait.Seconds(0.45f);
        }
    }

    protected override void OnCreated()
    {
        Object.Add(noise);
        Object.Add(new SortingGroup { Order = Beach.InHand });
        Object.Add(new BoxCollider(2.4f, 2.6f) { Offset = new Vector2(0, 1) });
        Object.Add(new Tappable { Role = CueRole.Wanted, Tapped = { Touch } });
        Left = kind is GiftKind.Flower or GiftKind.Bubbles ? Petals : broccoli.Count;
        if (kind == GiftKind.Flower)
            for (var i = 0; i < Petals; i++)
                Put(petal, middleOfFlower).Object.LocalAngle = i * 360f / Petals;
        else if (kind == GiftKind.Bubbles)
            for (var i = 0; i < Petals; i++)
                Put(bubble, new Vector2(i.CenterAlign(Petals) * 0.62f, 0.7f + i % 2 * 0.75f))
                    .Sized(0.9f + i * 37 % 50 / 100f);
        if (kind != GiftKind.Bubbles)
            Object.Add(paper);
        ShowRest();
    }

    SpriteRenderer Put(Sprite picture, Vector2 at)
    {
        var piece = Object.Put("Piece", new SpriteRenderer(picture), at);
        pieces.Add(piece);
        return piece;
    }

    void Touch()
    {
        if (IsDone || isPopping)
            return;
        noise.Play(noises[$"NormalGiftZeridodoz {kind}"]);
        if (kind == GiftKind.Bubbles)
            StartRoutine(PopAll());
        else
            Take();
    }

    // One tap is enough for all of them.
    Story PopAll()
    {
        isPopping = true;
        while (!IsDone)
        {
            Take();
            yield return Wait.Seconds(BetweenPops);
            noise.Play(noises[$"NormalGiftZeridodoz {kind}"]);
        }
    }

    void Take()
    {
        Left--;
        if (pieces.Count > 0)
        {
            var piece = Chance.Pick(pieces);
            pieces.Remove(piece);
            if (kind == GiftKind.Bubbles)
                Pop(piece);
            else
                FlyOff(piece);
        }
        else
            Particles.Burst(ParticleKind.Dust, Object.Position.AsVector2() + Vector2.UnitY);
        this.PunchScale(0.12f, 0.4f, vibrato: 3);
        ShowRest();
    }

    static void Pop(SpriteRenderer piece)
    {
        Particles.Burst(ParticleKind.Sparkles, piece.Object.Position.AsVector2());
        piece.Object.Destroy();
    }

    static void FlyOff(SpriteRenderer piece)
    {
        var side = Chance.Pick([-1, 1]);
        piece.TurnBy(side * -300, 0.9f);
        piece
            .JumpTo(piece.Object.Position.AsVector2() + new Vector2(side * Chance.Range(3f, 5f), -6), 3.4f, 0.9f)
            .Then(piece.Object.Destroy);
    }

    void ShowRest()
    {
        if (kind is GiftKind.Brocoli or GiftKind.IceCream && Left > 0)
            paper.Sprite = (kind == GiftKind.Brocoli ? broccoli : iceCream)[^Left];
        if (Left == 0)
            this.ScaleTo(0, 0.35f).Eased(Ease.InBack).Then(Object.Destroy);
    }
}
