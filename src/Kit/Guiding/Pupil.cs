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

    /// <summary>
    /// So long it has thought before it was right by itself, and is left to think from now on. None, while it needs help.
    /// </summary>
    public float? Thought { get; private set; }

    /// <summary>It was right by itself in this game, and need not be told first how that is done.</summary>
    public bool KnowsHow { get; private set; }

    /// <summary>The same child comes to another game, and thinks as long as before.</summary>
    public static Pupil Next()
    {
        var seat = Theatre.Keep<Seat>();
        return seat.Pupil = new() { Thought = seat.Pupil?.Thought };
    }

    /// <summary>Another child comes.</summary>
    public static void Leave() => Theatre.Keep<Seat>().Pupil = null;

    public void Touch() => DoneBy = next;

    /// <summary>The hand takes over. What it does is its own deed, whoever touches something meanwhile.</summary>
    public void LeaveToHand()
    {
        DoneBy = next = Doer.Hand;
        IsAllByChild = false;
    }

    /// <summary>Something goes by itself where it belongs.</summary>
    public void Bring(Action deed)
    {
        LeaveToHand();
        deed();
        TakeBack(isDone: true);
    }

    /// <summary>The child has seen which it is, and not only how it is done.</summary>
    public void SeeWhich() => next = Doer.ShownChild;

    /// <summary>The hand has gone, and the child goes on, with what that was to do or with the next deed.</summary>
    public void TakeBack(bool isDone) =>
        (next, Thought, KnowsHow) = (isDone ? Doer.Child : Doer.ShownChild, null, false);

    /// <summary>It is done, by whomever. The next deed is the child's.</summary>
    /// <param name="thought">So long nobody has shown it anything.</param>
    public void GoOn(float? thought)
    {
        Thought = DoneBy == Doer.Child && thought != null ? Math.Max(Thought ?? 0, thought.Value) : null;
        (next, KnowsHow) = (Doer.Child, Thought != null);
    }

    sealed class Seat
    {
        public Pupil? Pupil { get; set; }
    }
}
