namespace Corvanta.Games.Runners.JumpRun;

/// <summary>How it goes with one of the things that are looked for on a run.</summary>
sealed class Hunt
{
    int known;

    /// <summary>So often it was there to be caught, and is past.</summary>
    public int Came { get; private set; }

    /// <summary>It was caught in this visit.</summary>
    public bool IsAnswered { get; private set; }

    /// <summary>The hand has not caught all of them.</summary>
    public bool IsByChild { get; private set; }

    /// <summary>Of those that came, the child knew so many. None where nothing came.</summary>
    public float? Share => Came == 0 ? null : known / (float)Came;

    public void Catch(Doer by)
    {
        IsAnswered = true;
        Recall(Came + 1, by);
    }

    public void LetPass() => Came++;

    /// <summary>It was caught at an earlier visit.</summary>
    public void Recall(int came, Doer by)
    {
        Came = came;
        known += by == Doer.Child ? 1 : 0;
        IsByChild |= by != Doer.Hand;
    }
}
