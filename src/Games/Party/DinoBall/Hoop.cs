namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>A board that shows what it wants, and says it when it is tapped. Balls go into the net below.</summary>
sealed class Hoop(Emblem wish, Arena arena) : InteractableObject
{
    const int InFrontOfBalls = 30;

    readonly Springy spring = new();

    public event Action? Touched;

    /// <summary>
    /// Who taps this after a ball wants it in; who taps the board wants to hear it. Where no net hangs below it, a ball
    /// goes to the board.
    /// </summary>
    public StageObject Net { get; private set; } = null!;

    public void Shake() => spring.Nudge(70);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(spring);
        Object.Add(new SpriteRenderer(arena.Board));
        // Before the net has its own, or the board would feel a finger nowhere else.
        Object.EnsureCollider();
        Net = arena.Rim == null ? Object : PutNet();
        Object.Put("Wish", wish, Pitch.Board);
        if (arena.Rim != null)
            Object.Put("Rim", new SpriteRenderer(arena.Rim) { Order = InFrontOfBalls });
    }

    protected override void OnStartPointerDown()
    {
        Shake();
        Touched?.Invoke();
    }

    StageObject PutNet() =>
        Object.Put("Net", new Tappable { Tapped = { Shake } }, Pitch.Net).With(new BoxCollider(3, 1.8f)).Object;
}
