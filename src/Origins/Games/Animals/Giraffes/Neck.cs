namespace Corvanta.Games.Animals.GiraffesGame;

/// <summary>
/// A giraffe's neck. Its head follows the finger wherever a way leads through the leaves, and pulls the neck behind it;
/// whoever pulls back shortens it again.
/// </summary>
sealed class Neck(Ways ways, StageObject head, Rgba tint) : Component
{
    // Of the way from the shoulder into the leaves.
    const float AtRest = 0.6f;

    const float Width = 0.58f;
    const float Pace = 16;
    const float Grain = 0.25f;

    // The finger is so far off the way that the head is in the leaves.
    const float TooFar = 1.6f;
    const float Near = 0.01f;
    const float Lean = 16;

    const float BetweenPatches = 0.42f;
    const int MostPatches = 60;

    readonly Spot rest = ways.Start with { Back = ways.Start.Back * (1 - AtRest) };
    readonly PaperLine paper = new(Width) { Colour = tint * Treetop.Coat, Order = Treetop.NeckOrder };
    readonly List<SpriteRenderer> patches = [];
    readonly Queue<Vector2> wishes = [];
    Vector2 grip;
    Vector2 latest;
    float lean;
    bool needsGrip;
    bool isInLeaves;

    public Action Moved { get; set; } = () => { };

    public Action Bumped { get; set; } = () => { };

    /// <summary>Its head is still on the way to where it was led.</summary>
    public bool IsUnderWay => wishes.Count > 0;

    /// <summary>Where its head is.</summary>
    public Spot Spot
    {
        get;
        private set
        {
            field = value.Fork == rest.Fork && value.Back > rest.Back ? rest : value;
            Draw();
        }
    } = ways.Start with { Back = ways.Start.Back * (1 - AtRest) };

    /// <summary>Somebody has led it further than the door.</summary>
    public bool IsOut => Spot.Fork != rest.Fork;

    public void Take(Vector2 finger)
    {
        wishes.Clear();
        (latest, needsGrip) = (ways.At(Spot), false);
        grip = latest - finger;
    }

    /// <summary>The finger has moved on. It may be anywhere on the screen: only its way counts.</summary>
    public void Pull(Vector2 finger)
    {
        if (needsGrip)
            Take(finger);
        var wish = finger + grip;
        var steps = (int)MathF.Ceiling(Vector2.Distance(latest, wish) / Grain);
        for (var i = 1; i <= steps; i++)
            wishes.Enqueue(Vector2.Lerp(latest, wish, i / (float)steps));
        latest = wish;
    }

    /// <summary>Along places on the ways, without a finger.</summary>
    public void Lead(IEnumerable<Vector2> places)
    {
        Take(ways.At(Spot));
        foreach (var place in places)
            Pull(place);
    }

    public void LetGo()
    {
        wishes.Clear();
        needsGrip = true;
    }

    /// <summary>Up into the leaves.</summary>
    public Beat Rise(float seconds) =>
        Tween.Over(this, seconds, share => Spot = rest with { Back = rest.Back * (1 - share) }).Eased(Ease.OutBack);

    /// <summary>Back towards the shoulder, at most until it is as short as any neck.</summary>
    public Beat Shrink(float length = float.MaxValue) => StartRoutine(Shrinking(length));

    protected override void OnCreated()
    {
        Object.Add(paper);
        for (var i = 0; i < MostPatches; i++)
            patches.Add(
                Object.Put("Patch", new SpriteRenderer(Treetop.Patch) { Colour = tint, Order = Treetop.NeckOrder + 1 })
            );
        Draw();
    }

    protected override void Update()
    {
        var (pace, from) = (Pace * Clock.Delta, Spot);
        while (pace > Near && wishes.TryPeek(out var wish))
        {
            // Whoever pulls straight at a card gets as far as the ways allow.
            var (goal, place) = (ways.Nearest(Spot, wish), ways.At(Spot));
            Spot = ways.Towards(Spot, goal, pace);
            var step = Vector2.Distance(ways.At(Spot), place);
            pace -= step;
            if (step > 0 && Vector2.Distance(ways.At(goal), place) > Near)
                continue;
            wishes.Dequeue();
            Feel(Vector2.Distance(place, wish) > TooFar);
        }
        if (Spot != from)
            Moved();
    }

    void Feel(bool leaves)
    {
        if (leaves && !isInLeaves)
            Bumped();
        isInLeaves = leaves;
    }

    Story Shrinking(float length)
    {
        LetGo();
        while (length > 0 && Spot != rest)
        {
            var step = Math.Min(length, Pace * Clock.Delta);
            Spot = ways.Back(Spot, step);
            length -= step;
            yield return Wait.Frame;
        }
    }

    // Its object stands at the shoulder.
    void Draw()
    {
        if (patches.Count == 0)
            return;
        var line = Bends.Round(ways.Upto(Spot).ConvertAll(point => point - ways.Door));
        paper.Clear();
        line.ForEach(paper.Add);
        head.LocalPosition = new Vector3(line[^1], 0);
        var aim = line.Count > 1 ? Vector2.Normalize(line[^1] - line[^2]) : Vector2.UnitY;
        head.LocalAngle = lean = float.Lerp(lean, -Lean * aim.X, 0.2f);
        foreach (var (i, patch) in patches.Index())
        {
            var found = Bends.FromEnd(line, (i + 0.9f) * BetweenPatches);
            patch.Enabled = found != null;
            if (found is not var (place, direction))
                continue;
            var side = (i % 2 * 2 - 1) * 0.2f * Width;
            patch.Object.LocalPosition = new Vector3(place + new Vector2(-direction.Y, direction.X) * side, 0);
            patch.Object.LocalAngle = Angles.Of(direction) + i * 37 % 60;
        }
    }
}
