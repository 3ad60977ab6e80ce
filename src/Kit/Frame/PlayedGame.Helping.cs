namespace Corvanta.Kit;

// How a child that waits is helped.
public abstract partial class PlayedGame
{
    const float AfterMiss = 1;
    const float BetweenDeeds = 2.5f;

    // A motion that a tap has broken off may never end.
    const float LongestHint = 15;

    // After so many the first hint comes at once, then the last one, and what fails or rests after that is done.
    const int MissesBeforeHint = 2;
    const int MissesBeforeLastHint = 3;

    // Who only taps what is to be carried or drawn has not understood how that goes.
    const int TapsBeforeLastHint = 3;
    const int TapsBeforeDeed = 6;

    // The word that the child is asked for may have been said just before.
    const float BeforeQuestion = 15;

    int pressesBeforeDeed = -1;

    /// <summary>
    /// So long the child is left to think before help begins. Where it reads, counts, writes or puts something in order, it
    /// needs <see cref="Patience.Reading"/>.
    /// </summary>
    protected virtual float TimeToThink => Patience.Thinking;

    /// <summary>For a task that is shown and not said: shows it once more, in place of the guide's words.</summary>
    protected virtual Beat? ShowTask() => null;

    /// <summary>The task in other words; none for a child that has just heard some, or enough of them.</summary>
    protected virtual Beat? RemindOfTask() => Guide.MayRemind ? Guide.Remind() : null;

    /// <param name="untilDeed">So long nobody may touch anything before the hand does it.</param>
    Story Offering(Beat answer, Func<Beat>[] hints, float untilDeed)
    {
        BeginTurn();
        var help = new Ladder(hints.Length);
        var (isOverInHand, hasFailed, isDoing, done) = (false, false, false, 0);
        while (!answer.IsOver)
        {
            Guide.IsHelpClimbing = !help.IsAtTop;
            // The last step was done for nobody, and this one may take several deeds.
            var mayDoze = !isDoing && Nap.IsDue;
            var rest = isDoing ? BetweenDeeds : 0;
            // Behind a closed gate something goes on already.
            var isAlone = Wait.Until(() =>
                InputController.InputAvailable && Guide.Untouched >= (mayDoze ? TimeToThink : untilDeed + rest)
            );
            yield return Wait.Any(answer, News(), isAlone, IsAtLoss(), Guide.Waits(help.PauseAfter(TimeToThink)));
            if (isDoing && answering.DoneByHand > done)
            {
                // Of several things that are asked for together, each that has come right is a step.
                isDoing = false;
                continue;
            }
            if (!answer.IsOver && isAlone.IsOver && mayDoze)
            {
                yield return Wait.For(Doze(answer));
                help.BeginAnew();
                continue;
            }
            if (hasMissed && !hasAdvanced && MissesNow >= MissesBeforeHint)
                yield return Wait.Any(answer, Guide.Waits(AfterMiss));
            if (answer.IsOver)
                break;
            if (TakeSignOfLife())
            {
                help.BeginAnew();
                Guide.ForgetTaps();
                continue;
            }
            (isDoing, done) = (isAlone.IsOver, answering.DoneByHand);
            if (isDoing)
                Nap.NoteStep();
            // What has come right since was one step, and the next is the child's.
            hasFailed &= MissesNow > 0;
            Hand.Acts = untilDeed < float.MaxValue && (isDoing || hasFailed || Guide.TapsInVain >= TapsBeforeDeed);
            hasFailed = MissesNow >= MissesBeforeLastHint;
            Hasten(help);
            if (help.Climb(Sign) is { } sign)
            {
                yield return Wait.Any(answer, News(), sign);
                continue;
            }
            var presses = Input.Presses;
            // A press ends what is shown, and not what is done for a child that only taps.
            var atWork = Wait.Until(() => !Hand.Acts && Guide.IsChildAtWork);
            BeginHint();
            yield return Wait.Any(answer, atWork, hints[help.Hint](), Wait.Seconds(LongestHint));
            // Some things have arrived before the hand has finished, or are chosen by somebody on stage.
            var isUntouched = !atWork.IsOver && Input.Presses == presses;
            isOverInHand = answer.IsOver && (Hand.HasJustActed || isUntouched);
            EndHint();
            if (!isUntouched || answering.DoneByHand > done)
                help.BeginAnew();
        }
        EndTurn(isOverInHand, isTask: untilDeed <= Patience.Untouched);
    }

    // Whoever comes back is asked once more, as if it were for the first time: by the game, where the guide is held back.
    Story Doze(Beat answer)
    {
        yield return Wait.For(Nap.Take());
        Guide.BeginTurn();
        yield return Wait.Any(answer, Guide.Say(Nap.Greeting, Guide.Phase));
        yield return Wait.Any(answer, Guide.IsHeldBack ? ownTask?.Invoke() ?? Wait.Frame : Guide.Say(Guide.Phase));
        if (!answer.IsOver && SayAgain() is { } word)
            yield return Wait.Any(answer, word);
    }

    void BeginTurn()
    {
        Guide.SayOnce(Guide.Knows(Moment.First) && !Guide.HasSaid(Moment.First) ? Moment.First : Moment.Task);
        Guide.BeginTurn();
        // What was judged only after the last deed still counts.
        MissesNow = hasMissed ? Misses : 0;
        (hasAdvanced, isBrought, Hand.Acts) = (false, false, false);
    }

    /// <param name="isTask">A favourite or a toy is none.</param>
    void EndTurn(bool isOverInHand, bool isTask)
    {
        (Hand.Acts, Guide.IsHelpClimbing) = (false, false);
        Guide.DropAdvice();
        ownTask = null;
        IsHelped = isOverInHand || isBrought || Hand.HasJustActed;
        if (IsHelped)
            answering.StepsByHand++;
        else
            answering.StepsByChild++;
        if (isTask && !IsHelped)
            OnUnderstood();
    }

    Beat News() => Wait.Until(() => hasMissed || hasAdvanced);

    // Who goes on tapping would wait for ever until it is quiet.
    Beat IsAtLoss() => Wait.Until(() => Guide.TapsInVain >= TapsBeforeDeed && !Input.IsPressed);

    // A wrong try is one, too. Both have all the time again, until it has failed too often.
    bool TakeSignOfLife()
    {
        var isSignOfLife = hasAdvanced || (hasMissed && MissesNow < MissesBeforeHint);
        (hasMissed, hasAdvanced) = (false, false);
        return isSignOfLife;
    }

    // What was tried in vain needs more than a reminder.
    void Hasten(Ladder help)
    {
        if (Hand.Acts || MissesNow >= MissesBeforeLastHint || Guide.TapsInVain >= TapsBeforeLastHint)
            help.GoToLastHint();
        else if (MissesNow >= MissesBeforeHint)
            help.GoToHints();
    }

    void BeginHint()
    {
        OnHinted();
        pressesBeforeDeed = Hand.Acts ? Input.Presses : pressesBeforeDeed;
        Guide.IsHinting = true;
    }

    void EndHint()
    {
        Guide.IsHinting = false;
        if (Hand.Acts)
            Guide.ForgetTaps();
        Hand.Hide();
        // "Follow the hand" is of no use without one.
        Guide.Note(Moment.Help);
    }

    /// <summary>What comes before the hints; none where there is nothing to say or to show.</summary>
    Beat? Sign(Rung rung) =>
        rung switch
        {
            Rung.Remind => ShowTask() ?? RemindOfTask(),
            Rung.Repeat => SayAgain(),
            _ => Stir(),
        };

    // Only what the child has heard: where it is to read, that would be the answer.
    Beat? SayAgain()
    {
        if ((sought ?? AskedNow?.Wanted) is not { Audio: { } word } item || !Guide.MaySpeak)
            return null;
        if (!AudioHandler.HasSaid(word, since: answering.Since - BeforeQuestion))
            return null;
        Guide.NoteRemark();
        return Tell(item);
    }

    // All that could be the answer, and not only what is.
    static Beat? Stir()
    {
        var answers = Cue.Answers;
        answers.ForEach(thing => Particles.Burst(ParticleKind.Sparkles, thing.Position.AsVector2()));
        return answers.Count > 0 ? Wait.Frame : null;
    }
}
