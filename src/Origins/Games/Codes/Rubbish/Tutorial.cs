namespace Corvanta.Games.Codes.Rubbish;

/// <summary>What Zovo's own blocks mean, each played with paper things. Those that the program needs can be tapped.</summary>
/// <param name="say">Says a block, to its end.</param>
sealed partial class Tutorial(Func<string, Beat> say) : Component
{
    const float BetweenBlocks = 1.75f;
    const float Floor = -0.62f;

    static readonly string[] blocks =
    [
        ZovoTask.Find,
        ZovoTask.Pile,
        ZovoTask.Same,
        ZovoTask.Count,
        ZovoTask.Into,
        ZovoTask.Loop,
    ];

    readonly SortingGroup paper = new() { Order = Workshop.Forward };
    readonly Dictionary<string, Toy> signs = [];
    IReadOnlyList<string> lit = [];
    StageObject stage = null!;
    Routine? showing;
    double touchedAt;
    double openedAt;

    public bool IsOpen { get; private set; }

    /// <summary>The child has asked. The first block of its program is played at once.</summary>
    public Story StartTutorial(IReadOnlyList<string> codes)
    {
        yield return Open([.. blocks.Where(codes.Contains)]);
        if (lit.Count > 0)
            Play(lit[0]);
        touchedAt = Clock.Time;
        yield return Wait.Until(() => !IsOpen || Clock.Time - touchedAt > Patience.Thinking);
        yield return Wait.For(StopTutorial());
    }

    /// <summary>A hint: one block is played, and all is over.</summary>
    public Story PlayTutorial(string code)
    {
        if (!blocks.Contains(code))
            yield break;
        yield return Open([code]);
        Play(code);
        yield return Wait.While(() => IsOpen && showing is { IsRunning: true });
        yield return Wait.For(StopTutorial());
    }

    protected override void OnCreated()
    {
        Object.Add(paper);
        Object.Position = new Vector3(Workshop.Middle, 0);
        Object.Put("Paper", new SpriteRenderer(Workshop.Stage));
        // Nothing behind it can be touched meanwhile.
        Object.Add(new BoxCollider(40, 20));
        Object.Add(new Tappable { Tapped = { Close } });
        stage = new StageObject("Things", Object);
        foreach (var (i, code) in blocks.Index())
        {
            var place = new Vector2(i.CenterAlign(blocks.Length) * BetweenBlocks, -2.35f);
            signs[code] = Object.Put(code, new Toy(() => Touch(code)), place);
            signs[code].Object.Add(new SpriteRenderer(Workshop.Codes[code]) { Order = 2 });
        }
        Object
            .Put("Close", new Toy(Close), new Vector2(5.7f, 3.4f))
            .Object.Add(new SpriteRenderer(Workshop.Close) { Order = 3 });
        Object.IsOn = false;
    }

    Tween Open(IReadOnlyList<string> codes)
    {
        IsOpen = true;
        lit = codes;
        Object.IsOn = true;
        openedAt = Clock.Time;
        foreach (var (code, sign) in signs)
            sign.Object.Need<SpriteRenderer>().Colour = lit.Contains(code) ? Rgba.White : (Rgba)"#8E8798";
        Object.LocalScale = new Vector3(0.2f, 0.2f, 1);
        return this.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
    }

    Story StopTutorial()
    {
        showing?.Stop();
        yield return this.ScaleTo(0.1f, 0.25f).Eased(Ease.InBack);
        Clear();
        (IsOpen, Object.IsOn) = (false, false);
    }

    // Who taps the question mark ten times comes down on what has just opened.
    void Close()
    {
        if (Clock.Time - openedAt < Patience.AfterMiss)
            openedAt = Clock.Time;
        else
            IsOpen = false;
    }

    void Touch(string code)
    {
        if (!lit.Contains(code))
            return;
        touchedAt = Clock.Time;
        Play(code);
    }

    void Play(string code)
    {
        showing?.Stop();
        Clear();
        showing = StartRoutine(Demonstrate(code));
    }

    void Clear()
    {
        foreach (var thing in stage.Children)
            thing.Destroy();
    }
}
