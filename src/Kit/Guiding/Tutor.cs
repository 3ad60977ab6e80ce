namespace Corvanta.Kit;

/// <summary>What a child is given when its time to think is over, the smallest first.</summary>
enum Aid
{
    /// <summary>The task, in other words.</summary>
    Remind,

    /// <summary>All that could be the answer sparkles.</summary>
    Stir,

    /// <summary>What is sought is said once more.</summary>
    Repeat,

    /// <summary>One of the game's own: first how such a thing is done, last which one it is.</summary>
    Hint,

    /// <summary>The hand does one step.</summary>
    Deed,

    /// <summary>A step was done for nobody, and the next one waits until somebody is there.</summary>
    Doze,
}

/// <summary>All that matters of one moment of a child's turn.</summary>
/// <param name="IsShown">Something is being shown to the child, or what it has sent is still on its way.</param>
/// <param name="IsTold">Somebody else than the guide is speaking.</param>
/// <param name="IsBusy">A finger is on the screen, the guide is speaking, or nothing can be touched.</param>
/// <param name="Untouched">So many seconds nobody has touched anything, from the last word of the question on.</param>
/// <param name="IsGone">A step was done for nobody, and nobody has touched anything since.</param>
readonly record struct Glance(bool IsShown, bool IsTold, bool IsBusy, float Untouched, bool IsGone);

/// <summary>
/// Decides how a child is helped in one turn. It knows no stage, no sound and no clock: it is told what happens, and says what
/// comes next. Only what comes right begins help anew, and a touch never does. Who goes on touching the same things gets
/// nowhere, and that is a try like an error. <c>TutorTests</c> say what holds for every child.
/// </summary>
/// <param name="hints">The game has so many of its own.</param>
/// <param name="untilDeed">So long nobody may touch anything before the hand does a step.</param>
sealed class Tutor(Pupil pupil, int hints, Func<float> timeToThink, float untilDeed)
{
    /// <summary>After so many tries the game's hints come.</summary>
    public const int TriesBeforeHints = 2;

    // Then the last of them, and what still fails is done.
    const int TriesBeforeLast = 3;

    // More of the same would only be in the way.
    const int MostShowings = 3;

    // Whoever touches something once more wants to see or hear it again. After that, so many touches are a try.
    const int TimesToListen = 2;
    const int TouchesOfTry = 6;

    readonly Dictionary<object, int> known = [];
    Glance now;
    float waited;
    float thought;
    float sinceAnswer;
    int rung;
    int tries;
    int touches;
    bool hasErred;
    Aid? shown;

    /// <summary>Since its last right deed.</summary>
    public int Misses { get; private set; }

    /// <summary>Which of the game's hints is due.</summary>
    public int Hint => Math.Clamp(rung - 1 - (int)Aid.Hint, 0, hints - 1);

    /// <summary>All has been said and shown at least once.</summary>
    public bool IsAtTop => IsLastHint && !IsHinting;

    /// <summary>What is being shown says more than all before.</summary>
    public bool IsLastHint => rung > Last;

    /// <summary>A hint of the game's own is being shown, or the hand does a step.</summary>
    public bool IsHinting => shown != null;

    /// <summary>The hand does a step.</summary>
    public bool IsActing => shown == Aid.Deed;

    public bool IsOver { get; set; }

    public Pupil Pupil => pupil;

    /// <summary>
    /// What the child has touched last may say what it has to say. Who goes on touching the same has heard it, and hears it again
    /// only now and then.
    /// </summary>
    public bool MayAnswer { get; private set; } = true;

    /// <summary>The child has gone on touching only this one: it knows which, and not how to go on.</summary>
    public object? Chosen { get; private set; }

    /// <summary>It is time for <see cref="Climb"/>. Who has just touched something is not interrupted, but not for ever.</summary>
    public bool IsDue =>
        !(IsOver || now.IsBusy || now.IsShown)
        && (
            IsAlone
                ? waited >= Patience.BetweenDeeds
                : touches >= TouchesOfTry || waited >= Pause + Math.Max(0, Patience.AfterTouch - now.Untouched)
        );

    /// <summary>A favourite or a toy is none.</summary>
    public bool IsTask => untilDeed <= Patience.Untouched;

    int Last => (int)Aid.Hint + hints - 1;

    // From here on, something only stirs.
    int Top => hints > 0 ? Last + MostShowings : (int)Aid.Hint;

    bool IsAlone => (hints > 0 || now.IsGone) && now.Untouched >= (now.IsGone ? timeToThink() : untilDeed);

    // Silences grow. Who has failed again hears first what was wrong, and then gets help.
    float Pause =>
        hasErred && Misses >= TriesBeforeHints ? Patience.AfterMiss
        : rung >= Top ? Patience.BetweenBreaths
        : Math.Max(Patience.Before(rung, timeToThink()), Patience.After(pupil.Thought));

    /// <summary>It is over, and another one begins. An error that has ended it, or comes out only now, still counts.</summary>
    /// <param name="misses">Of the question.</param>
    public Tutor Next(int hints, Func<float> timeToThink, float untilDeed, int misses)
    {
        EndHint();
        return new(pupil, hints, timeToThink, untilDeed) { Misses = hasErred ? misses : 0, hasErred = hasErred };
    }

    public void End()
    {
        EndHint();
        // It may have been counted already.
        if (IsTask && !hasErred && thought > Patience.AfterMiss)
            Advance();
        IsOver = true;
    }

    /// <summary>Once a frame.</summary>
    public void Look(float seconds, Glance glance)
    {
        now = glance;
        if (touches == 0 && (now.IsShown || now.IsTold))
            waited = 0;
        else if (!now.IsShown && !now.IsBusy)
            (waited, thought) = (waited + seconds, thought + seconds);
        sinceAnswer += seconds;
    }

    /// <summary>The child has seen a sign or begins again, and has its time once more.</summary>
    public void LeaveAlone() => waited = 0;

    /// <param name="isAnswer">It may be chosen, and who compares it with others hears it as often as it likes.</param>
    /// <param name="kind">What it is to the child, if that is not the thing itself.</param>
    public void Touch(object thing, bool isAnswer, object? kind = null)
    {
        pupil.Touch();
        var times = known[kind ?? thing] = known.GetValueOrDefault(kind ?? thing) + 1;
        MayAnswer =
            isAnswer && thing != Chosen || times <= Patience.Remarks || sinceAnswer >= Patience.BetweenReminders;
        sinceAnswer = MayAnswer ? 0 : sinceAnswer;
        if (times <= TimesToListen)
            return;
        Chosen = touches == 0 || thing == Chosen ? thing : null;
        touches += now.IsShown ? 0 : 1;
    }

    /// <summary>The child has chosen something else.</summary>
    /// <param name="atLeast">It counts for so many.</param>
    public void Miss(int atLeast = 1)
    {
        Misses = Math.Max(Misses + 1, atLeast);
        // Who errs on and on would otherwise never get help.
        if (!hasErred)
            (waited, touches, hasErred) = (0, 0, true);
    }

    /// <summary>The child has come nearer, or the hand has done its step: help begins anew.</summary>
    /// <param name="isRight">The errors before it are over.</param>
    public void Advance(bool isRight = false)
    {
        Misses = isRight ? 0 : Misses;
        // What the hand is doing stays its own deed, whatever the child does meanwhile.
        if (!IsActing)
        {
            pupil.GoOn(rung <= (int)Aid.Hint ? thought : null);
            shown = null;
        }
        (waited, thought, rung, tries, touches, hasErred, Chosen) = (0, 0, 0, 0, 0, false, null);
        (MayAnswer, sinceAnswer) = (true, Patience.BetweenReminders);
    }

    /// <summary>It is answered: the last error is over, also in a game that only says what is wrong.</summary>
    public void EndQuestion()
    {
        if (hasErred)
            Advance(isRight: true);
    }

    /// <summary>What was shown has been seen.</summary>
    public void EndHint()
    {
        if (IsActing)
            pupil.TakeBack(isDone: rung == 0);
        shown = null;
    }

    // Who knows how it is done is called first, and told only then. Who touches what leads nowhere does not know it.
    Aid SignAt(int place) =>
        place >= (int)Aid.Repeat || !pupil.KnowsHow ? (Aid)place
        : place == 0 && tries == 0 ? Aid.Stir
        : Aid.Remind;

    /// <summary>The next sign that there is.</summary>
    /// <param name="give">Answers nothing where there is nothing to say or to show.</param>
    public T? Climb<T>(Func<Aid, T?> give)
        where T : class
    {
        tries += touches > 0 ? 1 : 0;
        var all = tries + Misses;
        var mayAct = hints > 0 && IsTask && all >= TriesBeforeLast && IsAtTop;
        // Who still tries is shown again.
        rung = touches > 0 || hasErred ? Math.Min(rung, Last) : rung;
        (waited, touches, hasErred) = (0, 0, false);
        if (IsAlone || mayAct)
        {
            rung = Last + 1;
            if (IsAlone && now.IsGone)
                return give(Aid.Doze);
            pupil.LeaveToHand();
            return Show(Aid.Deed);
        }
        var least =
            all >= TriesBeforeLast ? Last
            : all >= TriesBeforeHints ? (int)Aid.Hint
            : 0;
        for (rung = Math.Max(rung, least); rung < (int)Aid.Hint; )
            if (give(SignAt(rung++)) is { } sign)
                return sign;
        return rung++ < Top ? Show(Aid.Hint) : give(Aid.Stir);

        T? Show(Aid aid)
        {
            shown = aid;
            return give(aid);
        }
    }
}
