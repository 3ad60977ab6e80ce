namespace Corvanta.Kit;

// How a child that waits is helped.
public abstract partial class PlayedGame
{
    // The hand has to come first.
    const float SecondsToSee = 1;

    // The word that the child is asked for may have been said just before.
    const float BeforeQuestion = 15;

    // Things glide into their places, and games take a breath before they answer.
    const float UntilAnswered = 1.5f;

    bool tellsWhich;

    /// <summary>
    /// So long the child is left to think before help begins. Where it reads, counts, writes or puts something in order, it
    /// needs <see cref="Patience.Reading"/>.
    /// </summary>
    protected virtual float TimeToThink => Patience.Thinking;

    /// <summary>For a task that is shown and not said: shows it once more, in place of the guide's words.</summary>
    protected virtual Beat? ShowTask() => named?.Invoke();

    /// <summary>
    /// What a waiting child hears once more. Where a question wants several things, it is one that is still to be done.
    /// </summary>
    protected virtual StandardCurriculumData? StillSought => sought ?? AskedNow?.Wanted;

    /// <summary>The task in other words; none for a child that has just heard some, or enough of them.</summary>
    protected virtual Beat? RemindOfTask() => Guide.MayRemind ? Guide.Remind() : null;

    /// <summary>Who only taps what is to be pulled has not left the line, and hears once more what there is to do.</summary>
    protected void TellToPull()
    {
        Miss(isTold: false);
        RemindOfTask();
    }

    /// <summary>
    /// For a hint that gives the answer away: who goes by it has not known it. The last one of several things to choose from
    /// does so anyway.
    /// </summary>
    protected Func<Beat> TellsWhich(Func<Beat> hint) =>
        () =>
        {
            tellsWhich = true;
            return hint();
        };

    /// <param name="untilDeed">So long nobody may touch anything before the hand does it.</param>
    Story Offering(Beat answer, Func<Beat>[] hints, float untilDeed)
    {
        Guide.SayOnce(Guide.Knows(Moment.First) && !Guide.HasSaid(Moment.First) ? Moment.First : Moment.Task);
        var tutor = Tutor.Next(hints.Length, () => TimeToThink, untilDeed, Misses);
        Guide.BeginTurn(tutor);
        IsHelped = Hand.Acts = false;
        while (!answer.IsOver)
        {
            yield return Wait.Any(answer, Wait.Until(() => tutor.IsDue));
            if (!answer.IsOver)
                yield return tutor.Climb(Give) ?? Wait.Frame;
            tutor.LeaveAlone();
        }
        EndTurn(tutor.IsTask);

        Beat? Give(Aid aid) =>
            aid == Aid.Doze ? Wait.For(Doze(answer))
            : aid >= Aid.Hint ? Wait.For(ShowHint(answer, hints[tutor.Hint], isDeed: aid == Aid.Deed))
            : Sign(aid) is { } sign ? Wait.Any(answer, sign)
            : null;
    }

    /// <summary>What comes before the hints; none where there is nothing to say or to show.</summary>
    Beat? Sign(Aid aid) =>
        aid switch
        {
            Aid.Remind => ShowTask() ?? RemindOfTask(),
            Aid.Repeat => SayAgain(),
            _ => Stir(),
        };

    Story Doze(Beat answer)
    {
        yield return Wait.For(Nap.Take());
        Guide.BeginTurn(Tutor);
        yield return Wait.Any(answer, Guide.Say(Nap.Greeting, Guide.Phase));
        if (!answer.IsOver)
            yield return Wait.For(AskOnceMore(answer));
        Tutor.Advance();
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

    Story ShowHint(Beat answer, Func<Beat> hint, bool isDeed)
    {
        Hand.Acts = isDeed;
        if (isDeed && Guide.IsAlone)
            Nap.NoteStep();
        OnHinted();
        var tutor = Tutor;
        tellsWhich = IsChoosing && offered.Count > 1 && tutor.IsLastHint;
        var showing = hint();
        if (tellsWhich && !isDeed && !HasChosenRight)
        {
            yield return Wait.Any(answer, showing, Wait.Seconds(SecondsToSee));
            if (!answer.IsOver && !showing.IsOver)
                NoteTold();
        }
        // Only a deed that leads on breaks it off.
        var hasGoneOn = Wait.Until(() => !isDeed && !tutor.IsHinting);
        yield return Wait.Any(answer, hasGoneOn, showing, Wait.Seconds(Patience.LongestHint));
        if (isDeed)
            yield return Wait.Any(answer, Wait.Seconds(UntilAnswered));
        tutor.EndHint();
        Hand.Hide();
        // "Follow the hand" is of no use without one.
        Guide.Drop(Moment.Help);
    }

    void EndTurn(bool isTask)
    {
        Hand.Acts = false;
        IsHelped = DoneBy == Doer.Hand;
        CloseTurn();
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

    void CloseTurn()
    {
        Guide.EndTurn();
        declined.Clear();
        named = null;
    }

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
        answers.ForEach(Emphasis.Sparkle);
        return answers.Count > 0 ? Wait.Frame : null;
    }
}
