namespace Corvanta.Games.Beetles.BeetleBotsGame;

/// <summary>Flies its rounds on a thread until it is called down. It leans into every flight.</summary>
sealed class BeetleBot(BotColour colour, float size) : InteractableObject, IChoice
{
    const float LegSeconds = 1.9f;
    const float SteepestLean = 22;

    static readonly Vector2 belly = new(0, 1.1f);

    readonly Actor paper = new(BeetlePuppet.Front);
    readonly SpriteRenderer thread = new(Airfield.Thread);
    BeetleBotScaler scaler = null!;
    Routine? round;
    int roundNumber;
    float lastX;
    float lean;

    public event Action<BeetleBot>? Touched;

    public BotColour Colour => colour;

    public Item Means { get; } = colour.Item;

    public bool HasLanded { get; private set; }

    /// <summary>It was sent away, and comes back with the next colour.</summary>
    public bool IsGone { get; private set; }

    public Beat Play(string motion) => paper.Play(motion);

    public void Show(Help help)
    {
        if (help == Help.StepBack && !IsGone)
            round = StartRoutine(Leave());
    }

    public void LookAt(Vector2 place) => paper.LookAt(place);

    /// <summary>Flies a small round in the air, over and over.</summary>
    public void Circle(int number)
    {
        Halt();
        (IsGone, roundNumber) = (false, number);
        scaler.Object.IsOn = true;
        paper.Gaze = default;
        round = StartRoutine(Circling(Airfield.Round(number)));
    }

    /// <summary>Its last round once more.</summary>
    public void CircleOn() => Circle(roundNumber);

    /// <summary>Stays where it is in the air.</summary>
    public void Halt()
    {
        round?.Stop();
        Tweens.Of(Object).Kill();
    }

    /// <summary>Swoops down to the landing place.</summary>
    public Tween DiveTo(Vector2 place, float seconds)
    {
        Halt();
        var above = place + new Vector2((Object.Position.X - place.X) * 0.2f, 1.6f);
        return Object.MoveAlong([above, place], seconds).Eased(Ease.InOutSine);
    }

    /// <summary>Touches the ground, lets its thread go and folds its wings.</summary>
    public Beat Land()
    {
        HasLanded = true;
        scaler.Object.IsOn = false;
        paper.HasShadow = true;
        thread.MoveYTo(20, 0.9f, local: true).Eased(Ease.InQuad);
        paper.Play("idle");
        Particles.Burst(ParticleKind.Dust, Object.Position.AsVector2());
        return paper.Play("land");
    }

    /// <summary>Its thread comes down again, and it is off.</summary>
    public void TakeOff()
    {
        HasLanded = false;
        Object.LocalAngle = 0;
        paper.HasShadow = false;
        thread.MoveYTo(0, 0.3f, local: true);
        paper.Play("hover");
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Put("Thread", thread);
        Object.Put("Paper", paper.Wear($"{colour}"));
        scaler = Object.Put("Nearness", new BeetleBotScaler(paper), belly);
        Object.LocalScale = new Vector3(size);
        // A finger on its wing must not meet the one that flies beside it.
        Object.Add(new BoxCollider { Size = new Vector2(2.2f, 1.6f), Offset = new Vector2(0, 0.65f) });
        Object.Add(new BoxCollider { Size = new Vector2(3.1f, 1.1f), Offset = new Vector2(0, 1.9f) });
        paper.HasShadow = false;
        paper.Play("hover");
        lastX = Object.Position.X;
    }

    protected override void OnStartPointerDown() => Touched?.Invoke(this);

    protected override void LateUpdate()
    {
        base.LateUpdate();
        var speed = Clock.Delta > 0 ? (Object.Position.X - lastX) / Clock.Delta : 0;
        lastX = Object.Position.X;
        var wanted = HasLanded ? 0 : Math.Clamp(-4 * speed, -SteepestLean, SteepestLean);
        lean += (wanted - lean) * Math.Min(1, 7 * Clock.Delta);
        paper.Object.LocalAngle = lean;
    }

    Story Leave()
    {
        Halt();
        IsGone = true;
        yield return Play("wonder");
        var side = Object.Position.X < 0 ? -1 : 1;
        var here = Object.Position.AsVector2();
        Object.MoveAlong([here + new Vector2(-side, 0.8f), new Vector2(side * 10.5f, 4)], 1.5f).Eased(Ease.InQuad);
    }

    Story Circling(Vector2[] corners)
    {
        while (true)
            foreach (var corner in corners)
                yield return Object.MoveTo(corner, LegSeconds).Eased(Ease.InOutSine);
    }
}
