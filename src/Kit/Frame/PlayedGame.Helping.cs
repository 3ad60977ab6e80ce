namespace Corvanta.Kit;

// How a child that waits is helped.
public abstract partial class PlayedGame
{
    // After so many the first hint comes at once, then the last one, and what fails or rests after that is done.
    const int MissesBeforeHint = 2;
    const int MissesBeforeLastHint = 3;

    // Who only taps what is to be carried or drawn has not understood how that goes: it is shown, and later done.
    const int TapsBeforeLastHint = 6;
    const int TriesBeforeHelp = 3;

    // Ten quick taps are one, and twenty are not.
    const int MostTaps = 20;

    // The hand has to come first.
    const float SecondsToSee = 1;

    // The word that the child is asked for may have been said just before.
    const float BeforeQuestion = 15;

    int touchesBeforeDeed = -1;

    /// <summary>
    /// So long the child is left to think before help begins. Where it reads, counts, writes or puts something in order, it
    /// needs <see cref="Patience.Reading"/>.
    /// </summary>
    protected virtual float TimeToThink => Patience.Thinking;

    /// <summary>For a task that is shown and not said: shows it once more, in place of the guide's words.</summary>
    protected virtual Beat? ShowTask() => Turn.Task?.Invoke();

    /// <summary>
    /// What a waiting child hears once more. Where a question wants several things, it is one that is still to be done.
    /// </summary>
    protected virtual StandardCurriculumData? StillSought => sought ?? AskedNow?.Wanted;

    /// <summary>The task in other words; none for a child that has just heard some, or enough of them.</summary>
    protected virtual Beat? RemindOfTask() => Guide.MayRemind ? Guide.Remind() : null;

    /// <param name="untilDeed">So long nobody may touch anything before the hand does it.</param>
    Story Offering(Beat answer, Func<Beat>[] hints, float untilDeed)
    {
        BeginTurn();
        var help = new Ladder(hints.Length);
        while (!answer.IsOver)
        {
            Turn.IsHelpClimbing = !help.IsAtTop;
            // The last step was done for nobody, and this one may take several deeds.
            var mayDoze = !help.IsDoing && Nap.IsDue;
            var isAlone = IsAlone(mayDoze ? TimeToThink : untilDeed + (help.IsDoing ? Patience.BetweenDeeds : 0));
            yield return Wait.Any(answer, News(), isAlone, IsAtLoss(), Guide.Waits(help.PauseAfter(TimeToThink)));
            if (help.IsDoing && DoneByHand > help.DoneBefore)
            {
                // Of several things that are asked for together, each that has come right is a step.
                help.IsDoing = false;
                continue;
            }
            if (!answer.IsOver && isAlone.IsOver && mayDoze)
            {
                yield return Wait.For(Doze(answer));
                help.BeginAnew();
                continue;
            }
            if (Turn is { HasMissed: true, HasAdvanced: false, Misses: >= MissesBeforeHint })
                yield return Wait.Any(answer, Guide.Waits(Patience.AfterMiss));
            if (answer.IsOver)
                break;
            if (Turn.TakeSignOfLife(MissesBeforeHint))
            {
                help.BeginAnew();
                Turn.ForgetTaps();
                continue;
            }
            Hasten(help, isAlone.IsOver, mayAct: untilDeed < float.MaxValue);
            if (help.Climb(Sign) is { } sign)
                yield return Wait.Any(answer, News(), sign);
            else
                yield return Wait.For(ShowHint(answer, hints[help.Hint], help));
        }
        EndTurn(help.IsOverInHand, isTask: untilDeed <= Patience.Untouched);
    }

    Story Doze(Beat answer)
    {
        yield return Wait.For(Nap.Take());
        Guide.BeginTurn(Misses);
        yield return Wait.Any(answer, Guide.Say(Nap.Greeting, Guide.Phase));
        yield return Wait.For(AskOnceMore(answer));
    }

    // As if it were for the first time: by the game, where the guide is held back or has no words.
    Story AskOnceMore(Beat answer)
    {
        var asking =
            Guide.IsHeldBack || guideLines == null
                ? ShowTask() ?? task?.Invoke() ?? Wait.Frame
                : Guide.Say(Guide.Knows(Guide.Phase) ? Guide.Phase : Moment.Again);
        yield return Wait.Any(answer, asking);
        if (!answer.IsOver && SayAgain() is { } word)
            yield return Wait.Any(answer, word);
    }

    Story ShowHint(Beat answer, Func<Beat> hint, Ladder help)
    {
        var (presses, done) = (Input.Presses, answering.DoneByHand);
        // A press ends what is shown, and not what is done for a child that only taps.
        var atWork = Wait.Until(() => !Hand.Acts && Guide.IsChildAtWork);
        OnHinted();
        touchesBeforeDeed = Hand.Acts ? Nap.Touches : touchesBeforeDeed;
        var (open, began) = (answering, Clock.Time);
        var tellsWhich = IsChoosing && offered.Count > 1 && help.IsAtTop && !Hand.Acts;
        Turn.IsHinting = true;
        yield return Wait.Any(answer, atWork, hint(), Wait.Seconds(Patience.LongestHint));
        // Some things have arrived before the hand has finished, or are chosen by somebody on stage.
        var isUntouched = !atWork.IsOver && Input.Presses == presses;
        help.IsOverInHand = answer.IsOver && (Hand.HasJustActed || isUntouched);
        Turn.IsHinting = false;
        // Who sees which of them it is need not have known it. Whoever was at work already has seen nothing.
        if (tellsWhich && Clock.Time > began + SecondsToSee)
        {
            open.WasShown = true;
            SaveDeeds();
        }
        Turn.ForgetTaps();
        if (help.IsAtTop)
            Turn.NoteShown();
        Hand.Hide();
        // "Follow the hand" is of no use without one.
        Guide.Note(Moment.Help);
        if (!isUntouched || answering.DoneByHand > done)
            help.BeginAnew();
    }

    void BeginTurn()
    {
        Guide.SayOnce(Guide.Knows(Moment.First) && !Guide.HasSaid(Moment.First) ? Moment.First : Moment.Task);
        Guide.BeginTurn(Misses);
        IsHelped = Hand.Acts = false;
    }

    /// <param name="isTask">A favourite or a toy is none.</param>
    void EndTurn(bool isOverInHand, bool isTask)
    {
        Hand.Acts = false;
        IsHelped = isOverInHand || IsByHand;
        Guide.EndTurn();
        if (!isTask)
            return;
        if (IsHelped)
            answering.StepsByHand++;
        else
            answering.StepsByChild++;
        SaveDeeds();
        if (!IsHelped)
            OnUnderstood();
    }

    // Behind a closed gate something goes on already.
    Beat IsAlone(float seconds) => Wait.Until(() => InputController.InputAvailable && Guide.Untouched >= seconds);

    Beat News() => Wait.Until(() => Turn.HasMissed || Turn.HasAdvanced);

    int DoneByHand => answering.DoneByHand + Turn.PullsByHand;

    // Who was shown how has the whole time again, also if it goes on tapping.
    bool HasHadTime => !(Clock.Time < Turn.ShownAt + TimeToThink);

    bool IsLost => Turn.TapsInVain >= TriesBeforeHelp && HasHadTime;

    // Who goes on tapping would wait for ever until it is quiet. Whoever pounds is only shown how.
    Beat IsAtLoss() => Wait.Until(() => (IsLost || Turn.Taps >= MostTaps && HasHadTime) && !Input.IsPressed);

    // What was tried in vain needs more than a reminder, and what has failed after that, or nobody touches, is done.
    void Hasten(Ladder help, bool isAlone, bool mayAct)
    {
        (help.IsDoing, help.DoneBefore) = (isAlone, DoneByHand);
        if (isAlone)
            Nap.NoteStep();
        // What has come right since was one step, and the next is the child's.
        help.HasFailed &= Turn.Misses > 0;
        Hand.Acts = mayAct && (isAlone || help.HasFailed || IsLost && Turn.ShownAt != null);
        help.HasFailed = Turn.Misses >= MissesBeforeLastHint;
        if (Hand.Acts || help.HasFailed || IsLost || Turn.Taps >= TapsBeforeLastHint)
            help.GoToLastHint();
        else if (Turn.Misses >= MissesBeforeHint)
            help.GoToHints();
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
        if (StillSought is not { Audio: { } word } item || !Guide.MaySpeak)
            return null;
        if (!AudioHandler.HasSaid(word, since: answering.Since - BeforeQuestion))
            return null;
        Guide.NoteRemark();
        return Tell(item);
    }

    /// <summary>All that could be the answer, and not only what is.</summary>
    protected virtual Beat? Stir()
    {
        var answers = Cue.Answers;
        answers.ForEach(thing => Particles.Burst(ParticleKind.Sparkles, thing.Position.AsVector2()));
        return answers.Count > 0 ? Wait.Frame : null;
    }
}
