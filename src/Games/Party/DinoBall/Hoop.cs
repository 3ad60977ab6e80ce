namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>A board that shows what it wants, and says it when it is tapped. Its ring can be hit.</summary>
sealed class Hoop(Emblem wish, Arena arena) : InteractableObject
{
    const int InFrontOfBalls = 30;

    readonly Springy spring = new();

    public event Action? Touched;

    public void Shake() => spring.Nudge(70);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(spring);
        Object.Add(new SpriteRenderer(arena.Board));
        Object.Put("Wish", wish, Pitch.Board);
        if (arena.Rim != null)
            Object.Put("Rim", new SpriteRenderer(arena.Rim) { Order = InFrontOfBalls });
    }

    protected override void OnStartPointerDown()
    {
        Shake();
        Touched?.Invoke();
    }
}
