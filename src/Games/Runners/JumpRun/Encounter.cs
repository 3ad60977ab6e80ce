namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Something that the figure meets on its way.</summary>
/// <param name="kind">A child sees that, too.</param>
abstract class Encounter(Kind kind) : InteractableObject
{
    static readonly Vector3 BetweenRivals = new(2.6f, 0, 0);

    public event Action? Touched;

    public Kind Kind => kind;

    /// <summary>Both stand there, and the child says onto which the figure leaps.</summary>
    public Encounter? Rival { get; private set; }

    /// <summary>In units, from the figure's place; below 0 it is behind.</summary>
    public float Ahead => Object.Position.X - Runner.Home.X;

    /// <summary>Until it reaches the figure in full run.</summary>
    public float SecondsAhead => Ahead / Track.FullSpeed;

    /// <summary>The child has tapped it: the figure leaps as soon as it is near enough.</summary>
    public bool IsChosen { get; private set; }

    /// <summary>Where feet come down on it.</summary>
    public abstract Vector2 Top { get; }

    /// <summary>At which a finger points.</summary>
    public abstract IPlaced Middle { get; }

    /// <summary>The child has done its part.</summary>
    public void Rest() => (IsChosen, Role) = (false, CueRole.Toy);

    public void StandBeside(Encounter rival)
    {
        (Rival, rival.Rival) = (rival, this);
        Object.Position += BetweenRivals;
    }

    /// <summary>One of the two is over. What is right can still be taken.</summary>
    public void Part()
    {
        Rest();
        if (Rival is not { } rival)
            return;
        (Rival, rival.Rival) = (null, null);
        if (rival.Kind == Kind.Other)
            rival.Rest();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Role = kind == Kind.Other ? CueRole.Wrong : CueRole.Wanted;
    }

    protected override void Update()
    {
        if (Object.Position.X < -Course.Wings)
            Object.Destroy();
    }

    protected override void OnStartPointerDown()
    {
        IsChosen = true;
        Touched?.Invoke();
    }
}
