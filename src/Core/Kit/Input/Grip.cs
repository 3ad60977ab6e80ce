namespace Corvanta.Dovodizudud;

/// <summary>The one object of a family that is in the child's hand, and the finger that holds it.</summary>
sealed class Grip
{
    Interactable? held;
    Pointer? finger;

    /// <summary>What was switched off or destroyed in the hand stands in nobody's way.</summary>
    public Interactable? Held => held is { IsRunning: true } ? held : null;

    public bool Holds(Interactable thing, Pointer pointer) => held == thing && finger == pointer;

    public void Take(Interactable thing, Pointer pointer)
    {
        held.OrNone()?.Abandon();
        (held, finger) = (thing, pointer);
    }

    public void LetGo(Interactable thing)
    {
        if (held == thing)
            (held, finger) = (null, null);
    }
}
