namespace Corvanta.Kit;

// Talking with the child: what it is asked, what it hears meanwhile, and how it is helped.
public abstract partial class PlayedGame
{
    Tutor Tutor => Guide.Tutor;

    /// <summary>Since the child was last asked for something, or has last done a part of it.</summary>
    protected int MissesNow => Tutor.Misses;

    /// <summary>The hand had to do the last step.</summary>
    public bool IsHelped { get; private set; }

    /// <summary>By the last step; once the game is won, by any.</summary>
    protected bool IsPraiseEarned => IsComplete ? Bookmark.HasTried : !Guide.IsHelped();

    /// <summary>
    /// Waits for the child's deed, as long as it takes to think. Then help climbs, one step at each silence: the task again,
    /// something stirs, what is sought is said once more, and the hints in their order, the last one again. The hand does
    /// only what was tried in vain several times, or what nobody has touched for a minute and a half.
    /// </summary>
    protected Beat Ask(Beat answer, params Func<Beat>[] hints) => StartRoutine(Asking(answer, hints));

    /// <summary>The same without praise: for a deed that only leads to the task, or where the game praises itself.</summary>
    protected Beat Offer(Beat deed, params Func<Beat>[] hints) =>
        StartRoutine(Offering(deed, hints, Patience.Untouched));

    /// <summary>
    /// The same for a favourite, or whatever else is the child's own choice: nobody who is there loses it. What
    /// <see cref="NameTask"/> has named is asked again with every second showing.
    /// </summary>
    protected Beat LetChoose(Beat choice, params Func<Beat>[] hints)
    {
        var showings = 0;
        return StartRoutine(Offering(choice, [.. hints.Select(AskingAgain)], Patience.Favourite));

        Func<Beat> AskingAgain(Func<Beat> hint) =>
            () =>
            {
                if (!Hand.Acts && ++showings % 2 == 0)
                    named?.Invoke();
                return hint();
            };
    }

    /// <summary>
    /// For a reward and whatever else the child plays with as it likes: the hand only shows it. It is over when the child has
    /// had enough, or when nobody is there any more.
    /// </summary>
    protected Beat LeaveToChild(Beat end, params Func<Beat>[] hints)
    {
        var playing = StartRoutine(Offering(end, hints, float.MaxValue));
        return StartRoutine(Leaving());

        Story Leaving()
        {
            yield return Wait.Any(playing, Wait.Until(() => Guide.IsAlone));
            if (!playing.IsOver)
                Nap.NoteStep();
            playing.Stop();
            CloseTurn();
        }
    }

    /// <summary>
    /// For a child's first visit: a line of the game's own comes with its hint at once, and both again when the child
    /// waits; from then on only the hint.
    /// </summary>
    protected Beat Teach<T>(T line, Beat deed, Func<Beat> hint)
        where T : struct, Enum
    {
        var told = 0;
        return StartRoutine(Teaching());

        Story Teaching()
        {
            yield return Wait.Any(deed, Show());
            yield return Offer(deed, Show);
            Hand.Hide();
        }

        Beat Show()
        {
            if (told++ < 2)
                Say(line);
            return hint();
        }
    }

    /// <summary>
    /// For a deed that takes several pulls: one of them is done. If it was the child's, the rest is left to it, and help
    /// begins anew. If it was the hand's, that was its one step.
    /// </summary>
    protected void Advance() => Tutor.Advance();

    /// <summary>Now and then, and not for what the hand has done.</summary>
    protected void PraiseChild()
    {
        if (!IsHelped)
            Guide.Praise();
    }

    /// <summary>The child needs to be shown what to do.</summary>
    protected virtual void OnHinted() { }

    /// <summary>The child has done what it was asked, and not the hand.</summary>
    protected virtual void OnUnderstood() { }

    /// <summary>
    /// Plays a line of the game's own, in place of the one before it. It talks neither over the guide nor over a word.
    /// </summary>
    /// <param name="insteadOf">
    /// What the guide need not say any more. Praise, which is <see cref="Moment.Right"/> or <see cref="Moment.Done"/>, is heard
    /// only by a child that has earned it.
    /// </param>
    protected Beat Say<T>(T line, Moment? insteadOf = null)
        where T : struct, Enum
    {
        var isPraise = insteadOf is Moment.Right or Moment.Done;
        if (isPraise && !IsPraiseEarned || Earshot.IsSpared)
            return Wait.Frame;
        if (insteadOf is { } moment)
            Guide.Note(moment);
        // Who taps again and again hears it to its end. With the next question, it begins anew.
        if (saying is { IsOver: false } heard && line.Equals(said) && asked == saidOf)
            return heard;
        hush?.Invoke();
        // Neither praise nor advice is what there is to do.
        if (!isPraise && !Tutor.IsHinting)
            task = () => Say(line);
        var isNext = Guide.IsSpeaking || AudioHandler.IsCurriculumPlaying();
        var waiting = isNext ? StartRoutine(SayAfterOthers(line)) : null;
        hush = () =>
        {
            waiting?.Stop();
            line.Stop();
        };
        (said, saidOf) = (line, asked);
        return saying = waiting ?? line.Play();
    }

    /// <summary>
    /// What the child's next turn asks, where the guide is held back and the game's last line was about something else: who
    /// waits hears this, and who comes back. It ends with the turn.
    /// </summary>
    protected void NameTask(Func<Beat> task) => named = task;

    /// <summary>
    /// Its own line is still to be heard. Whoever gives advice at each touch, and has several lines for it, asks this first.
    /// </summary>
    protected bool IsSaying => saying is { IsOver: false };

    /// <summary>
    /// The same for what can wait: whoever is speaking is heard to the end, and what is no longer true by then is left out.
    /// </summary>
    /// <param name="unless">Asked when its turn has come. While it waits, <see cref="FallSilent"/> does not stop it.</param>
    protected Beat Announce<T>(T line, Func<bool>? unless = null)
        where T : struct, Enum => StartRoutine(Announcing(line, unless));

    /// <summary>
    /// Says what is taught, one after the other, each to its end. Nobody else speaks meanwhile: it waits for the guide and
    /// for the game's own line.
    /// </summary>
    protected Beat Tell(params IEnumerable<SoundClip?> words) => StartRoutine(Telling(words));

    /// <inheritdoc cref="Tell(IEnumerable{SoundClip})"/>
    protected Beat Tell(StandardCurriculumData item) => Tell(item.Audio);

    /// <summary>Breaks off the game's own line: the child has gone on.</summary>
    protected void FallSilent()
    {
        hush?.Invoke();
        (hush, saying) = (null, null);
    }

    static Story Telling(IEnumerable<SoundClip?> words)
    {
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        foreach (var word in words)
            yield return word.PlayInTurn();
    }

    Story Announcing<T>(T line, Func<bool>? unless)
        where T : struct, Enum
    {
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        if (unless?.Invoke() != true)
            yield return Say(line);
    }

    Story SayAfterOthers<T>(T line)
        where T : struct, Enum
    {
        yield return Wait.While(() => Guide.IsSpeaking || AudioHandler.IsCurriculumPlaying());
        yield return line.Play();
    }

    Story Asking(Beat answer, Func<Beat>[] hints)
    {
        yield return Offer(answer, hints);
        PraiseChild();
    }
}
