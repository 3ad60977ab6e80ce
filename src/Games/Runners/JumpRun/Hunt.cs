namespace Corvanta.Games.Runners.JumpRun;

/// <summary>How it goes with one of the things that are looked for on a run.</summary>
sealed class Hunt
{
    int known;

    /// <summary>So often it was there to be caught, and is past.</summary>
    public int Came { get; private set; }

    /// <summary>It was caught in this visit.</summary>
    public bool IsAnswered { get; private set; }

    /// <summary>Of those that came, the child knew so many. None where there was nothing to know.</summary>
    public float? Share => Came == 0 ? null : known / (float)Came;

    public void Catch(bool isKnown)
    {
        IsAnswered = true;
        Recall(Came + 1, isKnown);
    }

    public void LetPass() => Came++;

    /// <summary>It was caught at an earlier visit.</summary>
    public void Recall(int came, bool isKnown) => (Came, known) = (came, known + (isKnown ? 1 : 0));
}
