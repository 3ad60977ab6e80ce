namespace Corvanta.Kit;

/// <summary>
/// What of a family is in the child's hand, and what the paper hand shows meanwhile: one object each, with the finger
/// that holds it.
/// </summary>
sealed class Grip
{
    Hold child;
    Hold paper;

    /// <summary>What was switched off or destroyed in the hand stands in nobody's way.</summary>
    public Interactable? Held => child.Running;

    /// <summary>In the paper hand.</summary>
    public Interactable? Shown => paper.Running;

    public bool Holds(Interactable thing, Pointer pointer) => Of(pointer) == new Hold(thing, pointer.Touch);

    /// <summary>Its hand is free, or only rests on something, and the other one leaves it the thing.</summary>
    public bool CanTake(Interactable thing, Pointer pointer) =>
        !Of(pointer).IsInUse && (pointer.IsHelping ? Held : Shown) != thing;

    public void Take(Interactable thing, Pointer pointer)
    {
        Of(pointer).Thing.OrNone()?.Abandon();
        Of(pointer) = new(thing, pointer.Touch);
    }

    public void LetGo(Interactable thing)
    {
        if (child.Thing == thing)
            child = default;
        if (paper.Thing == thing)
            paper = default;
    }

    public void SendHome()
    {
        Held?.Abandon();
        Shown?.Abandon();
    }

    public void LeaveAll()
    {
        Held?.EndHold();
        Shown?.EndHold();
    }

    ref Hold Of(Pointer pointer) => ref pointer.IsHelping ? ref paper : ref child;

    readonly record struct Hold(Interactable? Thing, Touch? Finger)
    {
        public Interactable? Running => Thing is { IsRunning: true } ? Thing : null;

        // Nobody hears of a finger that leaves after what it was pressing.
        public bool IsInUse => Running != null && Finger is { HasOnlyRested: false, Phase: not TouchPhase.Ended };
    }
}
