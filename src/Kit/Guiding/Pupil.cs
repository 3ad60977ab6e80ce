namespace Corvanta.Kit;

/// <summary>Who does something, or did it last.</summary>
public enum Doer
{
    /// <summary>The child, by itself.</summary>
    Child,

    /// <summary>The child, once it was shown which it is, or had tried all the others: nobody can tell whether it knew.</summary>
    ShownChild,

    /// <summary>The hand, somebody on stage, or nobody at all.</summary>
    Hand,
}

/// <summary>What the <see cref="Tutor"/> remembers of a child from turn to turn.</summary>
sealed class Pupil
{
    // Whose deed it is that comes of the next touch.
    Doer next;

    /// <summary>Who does what comes right now. It lasts until the next touch; before the first one, nobody has done anything.</summary>
    public Doer DoneBy { get; private set; } = Doer.Hand;

    /// <summary>The hand has never had to do a step.</summary>
    public bool IsAllByChild { get; private set; } = true;

    public void Touch() => DoneBy = next;

    /// <summary>The hand takes over. What it does is its own deed, whoever touches something meanwhile.</summary>
    public void LeaveToHand()
    {
        DoneBy = next = Doer.Hand;
        IsAllByChild = false;
    }

    /// <summary>The child has seen which it is, and not only how it is done.</summary>
    public void See() => next = Doer.ShownChild;

    /// <summary>The hand has gone. What it has not brought about is the child's.</summary>
    public void TakeBack() => next = next == Doer.Hand ? Doer.ShownChild : next;

    /// <summary>It is done, by whomever. The next deed is the child's.</summary>
    public void GoOn() => next = Doer.Child;
}
