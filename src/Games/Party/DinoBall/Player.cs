namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>A dinosaur at the side of the court.</summary>
sealed class Player(Puppet puppet, string? speaker = null) : InteractableObject
{
    readonly Actor paper = new(puppet);

    public bool FacesLeft
    {
        init => paper.FacesLeft = value;
    }

    public event Action? Touched;

    public Beat Play(string motion) => paper.Play(motion);

    /// <summary>Hops in from the wings.</summary>
    public Tween Enter(Vector2 place) => Object.JumpTo(place, 0.7f, 1.2f, hops: 3);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(speaker == null ? paper : paper.SpeaksAs(speaker));
    }

    protected override void OnStartPointerDown()
    {
        paper.Play("tickled");
        Touched?.Invoke();
    }
}
