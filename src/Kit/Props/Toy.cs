using Corvanta.Look;

namespace Corvanta.Kit;

/// <summary>Something beside the game that answers a touch: it wobbles, and does what is its own.</summary>
/// <param name="answer">Its sound, or whatever else it does.</param>
public sealed class Toy(Action answer) : InteractableObject
{
    const float MostSwing = 1.5f;

    readonly Springy spring = new();
    float swing;

    /// <summary>It hangs on a thread, and never quite comes to rest.</summary>
    public bool Swings { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(spring);
        if (!Swings)
            return;
        Tween.Over(this, Chance.Range(2.2f, 3f), Swing).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    // By the difference, as its spring turns it too.
    void Swing(float share)
    {
        var next = float.Lerp(-MostSwing, MostSwing, share);
        Object.LocalAngle += next - swing;
        swing = next;
    }

    protected override void OnStartPointerDown()
    {
        spring.Nudge();
        answer();
    }
}
