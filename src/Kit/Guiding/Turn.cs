namespace Corvanta.Kit;

/// <summary>
/// One turn of the child: what it was asked last, and how it goes. It begins when the one before it ends, since the game may
/// say what comes next, or judge what came last, before it waits for the child again.
/// </summary>
sealed class Turn
{
    // Whoever still taps a thing that speaks, once it was shown so often where to carry it, or has touched so much since it
    // was last getting nearer, is not only listening.
    const int ShowingsToListen = 2;
    const int TouchesToListen = 12;

    readonly Burst burst = Theatre.Keep<Burst>();
    int number = Theatre.Keep<Burst>().Number;
    int words = AudioHandler.WordsAsked;
    int showings;
    int touches;
    int tapsBefore;
    bool isPressInVain;
    bool isInVain;

    /// <summary>What it asks, in words of the game's own.</summary>
    public Func<Beat>? Task { get; set; }

    /// <summary>The child has chosen something else, and was not heard yet.</summary>
    public bool HasMissed { get; set; }

    /// <summary>The child has come nearer by itself.</summary>
    public bool HasAdvanced { get; set; }

    /// <summary>So many pulls of a deed that takes several the hand has done for it.</summary>
    public int PullsByHand { get; set; }

    /// <summary>Since its last right deed.</summary>
    public int Misses { get; set; }

    /// <summary>What was sent by taps to who does not want it, since its last right deed.</summary>
    public HashSet<(Interactable Thing, StageObject To)> Offered { get; } = [];

    /// <summary>What was sought went by itself where it belongs.</summary>
    public bool IsBrought { get; set; }

    /// <summary>The child was asked for something, and has not seen all the help yet that there is.</summary>
    public bool IsHelpClimbing { get; set; }

    /// <summary>A hint of the game's own is being shown.</summary>
    public bool IsHinting { get; set; }

    /// <summary>
    /// So often the child has only tapped what it is to carry or to draw, or pulled at what does not come, since it was last
    /// shown how. Who carries something knows how, wherever that ends.
    /// </summary>
    public int Taps => tapsBefore + (isPressInVain ? 1 : 0);

    /// <summary>So often that was a try: ten quick taps are one, and listening is none.</summary>
    public int TapsInVain { get; private set; }

    /// <summary>When it was last shown all there is to be shown.</summary>
    public double? ShownAt { get; private set; }

    /// <summary>It has just touched what speaks.</summary>
    public bool IsListening { get; private set; }

    /// <summary>It is over. An error that has ended it, or comes out only now, still counts.</summary>
    public Turn Next() => new() { HasMissed = HasMissed, Misses = Misses };

    /// <summary>Now it is the child's.</summary>
    /// <param name="missesBefore">Of the question. What was judged only after the last deed still counts.</param>
    public void Begin(int missesBefore)
    {
        Misses = HasMissed ? missesBefore : 0;
        (HasAdvanced, IsBrought) = (false, false);
        ForgetTaps();
    }

    /// <summary>A wrong try is a sign of life, too, until it has failed too often.</summary>
    public bool TakeSignOfLife(int missesBeforeHint)
    {
        var isOne = HasAdvanced || (HasMissed && Misses < missesBeforeHint);
        (HasMissed, HasAdvanced) = (false, false);
        return isOne;
    }

    /// <summary>Something has come of them, or the hand has helped.</summary>
    public void ForgetTaps() => (touches, tapsBefore, isPressInVain, TapsInVain) = (0, 0, false, 0);

    /// <summary>It is its turn again, and it has the whole time.</summary>
    public void NoteShown() => (showings, ShownAt) = (showings + 1, Clock.Time);

    /// <summary>Once a frame.</summary>
    public void NoteTaps()
    {
        IsListening = AudioHandler.WordsAsked > words && (Input.PressBegan || Input.PressEnded);
        words = AudioHandler.WordsAsked;
        if (burst.IsOver || burst.Number != number)
            EndBurst();
        if (Input.PressBegan)
        {
            (tapsBefore, isPressInVain) = (Taps, Cue.WantsMoreThanTap(Input.Position));
            isInVain |= isPressInVain && burst.Number != number;
            touches += burst.Number != number ? 1 : 0;
        }
        number = burst.Number;
        if (Input.IsDragging)
            isPressInVain = Theatre.Keep<InputGate>().IsPulledInVain;
        var isAtWork = Input.IsDragging && !isPressInVain;
        var mayListen = showings < ShowingsToListen && touches < TouchesToListen;
        isInVain &= !isAtWork && !(IsListening && mayListen);
    }

    void EndBurst()
    {
        TapsInVain += isInVain ? 1 : 0;
        isInVain = false;
    }
}
