namespace Corvanta.Kit;

/// <summary>What a waiting child is given before the hints of the game itself.</summary>
enum Rung
{
    /// <summary>The task, in other words.</summary>
    Remind,

    /// <summary>All that could be the answer sparkles.</summary>
    Stir,

    /// <summary>What is sought is said once more.</summary>
    Repeat,

    Hint,
}

/// <summary>How far help has climbed with the step that the child is at: one rung at each silence, the smallest first.</summary>
/// <param name="hints">The game has so many, and the last of them is shown again.</param>
sealed class Ladder(int hints)
{
    // After that, more of the same would only be in the way.
    const int MostShowings = 3;

    int rung;
    int silences;
    int showings;

    int Last => (int)Rung.Hint + hints - 1;

    /// <summary>All has been said and shown at least once.</summary>
    public bool IsAtTop => rung > Last;

    /// <summary>Which of the game's hints is due, when <see cref="Climb"/> has found no smaller sign.</summary>
    public int Hint { get; private set; }

    /// <summary>Nobody is there, and the hand does one step.</summary>
    public bool IsDoing { get; set; }

    /// <summary>So much of the question the hand had done before.</summary>
    public int DoneBefore { get; set; }

    /// <summary>All help was in vain.</summary>
    public bool HasFailed { get; set; }

    /// <summary>The last hint has brought the answer, and not the child.</summary>
    public bool IsOverInHand { get; set; }

    /// <summary>Silences grow.</summary>
    public float PauseAfter(float timeToThink) =>
        showings >= MostShowings ? Patience.BetweenBreaths : Patience.Before(silences, timeToThink);

    public void BeginAnew() => (rung, silences, showings) = (0, 0, 0);

    public void GoToHints() => rung = Math.Max(rung, (int)Rung.Hint);

    public void GoToLastHint() => (rung, showings) = (Math.Max(rung, Last), 0);

    /// <summary>The next sign, if there is one before the game's hints, or if those have been seen often enough.</summary>
    public Beat? Climb(Func<Rung, Beat?> signOf)
    {
        silences++;
        while (rung < (int)Rung.Hint)
            if (signOf((Rung)rung++) is { } sign)
                return sign;
        if (hints == 0 || showings >= MostShowings)
            return signOf(Rung.Stir) ?? Wait.Frame;
        Hint = Math.Min(rung, Last) - (int)Rung.Hint;
        showings += rung >= Last ? 1 : 0;
        rung++;
        return null;
    }
}
