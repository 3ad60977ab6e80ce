namespace Corvanta.Games.Party.GenieInTheLampGame;

/// <summary>The genie or the crab: ticklish, and with open hands for what is brought.</summary>
/// <param name="hands">Where they are, from his own place.</param>
sealed class Host(Puppet puppet, string speaker, Vector2 hands) : InteractableObject
{
    readonly Actor paper = new(puppet);
    StageObject? carried;

    public event Action? Touched;

    public StageObject Hands { get; private set; } = null!;

    /// <summary>In a bubble, before everything else.</summary>
    public bool Floats
    {
        set => (paper.HasShadow, paper.Order) = (!value, value ? Answer.Order + 3 : 0);
    }

    /// <summary>Worn on the plate of his shell, if he has one.</summary>
    public Emblem? Badge { get; init; }

    public Beat Play(string motion) => paper.Play(motion);

    /// <summary>His eyes follow something; none lets them rest.</summary>
    public void Watch(StageObject? thing)
    {
        carried = thing;
        if (thing == null)
            paper.Gaze = default;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(paper.SpeaksAs(speaker));
        if (Badge != null)
            paper.Pin("plate").Put("Badge", Badge);
        Hands = Object.Put("Hands", new DraggableSlot(), hands).With(new BoxCollider(4.4f, 4.4f)).Object;
    }

    protected override void Update()
    {
        if (carried is { IsDestroyed: false })
            paper.LookAt(carried.Position.AsVector2());
    }

    protected override void OnStartPointerDown()
    {
        paper.Play("tickled");
        Touched?.Invoke();
    }
}
