using Corvanta.Look;

namespace Corvanta.Kit;

/// <summary>Something beside the game that answers a touch: it wobbles, and does what is its own.</summary>
/// <param name="answer">Its sound, or whatever else it does.</param>
public sealed class Toy(Action answer) : InteractableObject
{
    readonly Springy spring = new();

    /// <summary>It hangs on a thread, and never quite comes to rest.</summary>
    public bool Swings { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(spring);
        if (!Swings)
            return;
        Object.LocalAngle = -1.5f;
        this.TurnTo(1.5f, Chance.Range(2.2f, 3f)).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    protected override void OnStartPointerDown()
    {
        spring.Nudge();
        answer();
    }
}
