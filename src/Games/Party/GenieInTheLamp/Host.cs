namespace Corvanta.Games.Party.GenieInTheLampGame;

/// <summary>The genie or the crab: ticklish, and with open hands for what is brought.</summary>
/// <param name="hands">Where they are, from his own place.</param>
sealed class Host(Puppet puppet, string speaker, Vector2 hands) : InteractableObject
{
    // So far away a thing is no longer over him.
    const float Beside = 2;

    readonly Actor paper = new(puppet);
    StageObject? carried;

    public event Action? Touched;

    public StageObject Hands { get; private set; } = null!;

    /// <summary>In a bubble, before everything else.</summary>
    public bool Floats
    {
        set => (paper.HasShadow, paper.Order) = (!value, value ? Answer.Order + 3 : 0);
    }

    /// <summary>From his hands to the middle of what takes things, for one who holds them above his head.</summary>
    public Vector2 Lap { get; init; }

    /// <summary>His arms, too, follow what is carried.</summary>
    public bool Reaches { get; init; }

    /// <summary>Worn on the plate of his shell, if he has one.</summary>
    public Emblem? Badge { get; init; }

    public Beat Play(string motion) => paper.Play(motion);

    /// <summary>His eyes follow something; none lets them rest.</summary>
    public void Watch(StageObject? thing)
    {
        carried = thing;
        if (thing != null)
            return;
        paper.Gaze = default;
        if (Reaches)
            paper.Play("idle");
    }

    /// <summary>A part of him that takes things.</summary>
    public StageObject Open(string part, Vector2 place, float size) =>
        Object.Put(part, new DraggableSlot(), place).With(new BoxCollider(size, size)).Object;

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(paper.SpeaksAs(speaker));
        // Before his hands have theirs, or he would feel a finger nowhere else.
        Object.EnsureCollider();
        if (Badge != null)
            paper.Pin("plate").Put("Badge", Badge);
        Hands = Open("Hands", hands, 4.4f);
        Hands.Need<BoxCollider>().Offset = Lap;
    }

    protected override void Update()
    {
        if (carried is not { IsDestroyed: false })
            return;
        paper.LookAt(carried.Position.AsVector2());
        if (Reaches)
            ReachFor(carried.Position.X - Object.Position.X);
    }

    void ReachFor(float aside)
    {
        var motion =
            aside < -Beside ? "reachLeft"
            : aside > Beside ? "reachRight"
            : "reachUp";
        if (paper.Doing != motion)
            paper.Play(motion);
    }

    protected override void OnStartPointerDown()
    {
        paper.Play("tickled");
        if (!IsBroughtSomething)
            Touched?.Invoke();
    }
}
