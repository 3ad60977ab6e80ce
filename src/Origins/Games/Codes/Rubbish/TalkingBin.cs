using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>A hungry bin. It opens its mouth for whatever is held over it, and shakes itself at what it doesn't want.</summary>
/// <param name="lying">All that could still be brought.</param>
/// <param name="wants">Whether this may come in.</param>
/// <param name="describe">It was touched, or was brought the wrong thing more than once: somebody says what it wants.</param>
sealed partial class TalkingBin(
    BinType type,
    IReadOnlyList<Load> lying,
    Func<Load, bool> wants,
    Action<TalkingBin> describe
) : Component
{
    const float HalfWidth = 1.4f;
    const float Reach = 4.2f;
    const float Below = 5.5f;
    const float SignY = 0.36f;
    const float InFront = 1.15f;
    const float Aside = 0.85f;

    // A word is short, and the bin has only just come.
    const float SecondsToLook = 1.5f;
    const int InsideOrder = Beach.Bins - 9;

    readonly Actor actor = new(BinPuppets.All[type]) { Order = Beach.Bins };
    readonly SpriteRenderer inside = new(Beach.Inside) { Order = InsideOrder };
    Tween? walk;
    bool isOpen;
    bool isLeaving;

    public BinType Type => type;

    public Actor Actor => actor;

    /// <summary>So often it was brought something else.</summary>
    public int Refusals { get; private set; }

    public Vector2 Mouth => Object.Position.AsVector2() + new Vector2(0, (BinPuppets.Rim + 0.5f) * Size);

    float Size => Object.LocalScale.Y;

    public Beat Arrival { get; private set; } = Wait.Frame;

    /// <summary>Something is on its way into its mouth.</summary>
    public bool IsEating { get; private set; }

    /// <summary>It has got what it had asked for. Whatever else is brought to it is not taken.</summary>
    public bool IsFull { get; set; }

    /// <summary>Something that it wants is still to come, or what it has in its mouth is still to be counted.</summary>
    public bool IsHungry => !IsFull && (held.Count > 0 || lying.Any(wants));

    public bool Wants(Load load) => !IsFull && wants(load);

    public bool IsBelow(Vector2 place)
    {
        var way = (place - Object.Position.AsVector2()) / Size;
        return Math.Abs(way.X) < HalfWidth && way.Y is > -0.8f and < Reach;
    }

    /// <summary>Something is held over it, or no longer. What that is, the child has to know.</summary>
    public void Notice(bool isAbove)
    {
        if (IsEating)
            return;
        var opens = isAbove && !IsFull;
        if (opens && !isOpen)
            Sounds.Hopeful.Play();
        Open(opens || Held.Count > 0);
    }

    public void PutSign(IReadOnlyList<Sprite> pictures) =>
        PutSign(actor.Pin("body"), pictures, new Vector2(0, SignY), Beach.Bins + 1);

    /// <summary>The same for a bin that came without one, and only for as long as somebody says what it wants.</summary>
    public void PutSign(IReadOnlyList<Sprite> pictures, Func<bool> isSpokenOf)
    {
        var sign = new StageObject("Glimpse", actor.Pin("body")) { IsOn = false };
        PutSign(sign, pictures, new Vector2(0, SignY), Beach.Bins + 1);
        StartRoutine(Showing());

        Story Showing()
        {
            while (true)
            {
                yield return Wait.Until(isSpokenOf);
                sign.IsOn = true;
                yield return Wait.While(isSpokenOf);
                yield return Wait.Seconds(SecondsToLook);
                sign.IsOn = false;
            }
        }
    }

    /// <summary>The same on something else.</summary>
    public static void PutSign(StageObject paper, IReadOnlyList<Sprite> pictures, Vector2 at, int order)
    {
        foreach (var (i, picture) in pictures.Index())
            paper
                .Put(
                    "Sign",
                    new SpriteRenderer(picture) { Order = order },
                    at + new Vector2(i.CenterAlign(pictures.Count) * 0.46f, pictures.Count == 1 ? 0 : 0.08f)
                )
                .Sized(pictures.Count == 1 ? 0.8f : 0.5f);
    }

    public void PutSign(int number) =>
        actor
            .Pin("body")
            .Put(
                "Number",
                new TextRenderer($"{number}", 0.82f) { Order = Beach.Bins + 1, Colour = Colour.Coral },
                new Vector2(0, 0.72f)
            );

    public void Arrive(Vector2 place)
    {
        Sounds.BinArrives.Play();
        Object.Position = new Vector3(place - new Vector2(0, Below), 0);
        Arrival = this.JumpTo(place, 1.2f, 0.55f).Then(() => actor.Play("beg"));
    }

    public void Leave()
    {
        isLeaving = true;
        Sounds.BinLeaves.Play();
        walk?.Kill();
        Open(false);
        this.JumpTo(Object.Position.AsVector2() - new Vector2(0, Below), 1.5f, 0.7f).Then(Object.Destroy);
    }

    /// <summary>To and fro, never so far that it would miss what is let fall above it.</summary>
    public void Walk()
    {
        actor.Play("waddle");
        walk = this.MoveBy(new Vector2(0.9f, 0), 2.6f).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    /// <summary>Somebody says what it wants.</summary>
    public void Describe()
    {
        actor.Play(IsHungry ? "beg" : "munch");
        describe(this);
    }

    public void Beg() => actor.Play("beg");

    /// <summary>It is spoken of, or another one is.</summary>
    public void Step(bool isForward)
    {
        this.ScaleTo(isForward ? InFront : Aside, 0.3f).Eased(Ease.OutBack);
        if (isForward)
            Beg();
    }

    public void Cheer() => actor.Play("cheer");

    public void Refuse()
    {
        Sounds.No.Play();
        Open(Held.Count > 0);
        actor.Play("refuse");
        if (++Refusals > 1)
            describe(this);
    }

    protected override void OnCreated()
    {
        Object.Add(actor);
        Object.Put("Inside", inside, new Vector2(0, BinPuppets.Rim + 0.02f)).Object.IsOn = type == BinType.Counting;
        Object.Add(new BoxCollider(2.3f, 2.6f) { Offset = new Vector2(0, 1.3f) });
        Object.Add(new Toy(Answer));
    }

    void Answer()
    {
        Sounds.LidCloses.Play();
        if (!isLeaving)
            Describe();
    }

    void Open(bool opens)
    {
        if (opens == isOpen)
            return;
        isOpen = opens;
        inside.Object.IsOn = opens || type == BinType.Counting;
        (opens ? Sounds.LidOpens : Sounds.LidCloses).Play();
        actor.Play(
            opens ? "open"
            : walk is { IsOver: false } ? "waddle"
            : "idle"
        );
    }
}
