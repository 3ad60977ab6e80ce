namespace Corvanta.Core;

// Talking with the child: what it is asked, what it hears meanwhile, and how it is helped.
public abstract partial class PlayedGame
{
    const float BeforeReminder = 3.5f;
    const float BeforeHint = 1;
    const float BeforeWordlessHint = 5;
    const float BetweenHints = 2.5f;
    const float AfterMiss = 1;

    // A "t" is over before an ear has caught it.
    const float ShortestWord = 0.35f;

    // A motion that a tap has broken off may never end.
    const float LongestHint = 15;

    // What has been left alone as often as this, the hand does by itself: sooner for who has just left it a step.
    const int ShowingsBeforeFirstDeed = 3;
    const int ShowingsBeforeDeed = 2;
    const int ShowingsBeforeChoice = 5;

    // After so many it is shown only once more, and what fails then is done at once.
    const int MissesBeforeDeed = 3;

    // Who has left several steps to the hand only watches, and need not wait for each of them.
    const int DeedsOfWatcher = 2;
    const float PatienceWithWatcher = 0.6f;

    readonly HashSet<object> known = [];
    int deedsOfHand;
    bool hasMissed;
    bool hasAdvanced;

    /// <summary>Since the child was last asked for something.</summary>
    protected int MissesNow { get; private set; }

    /// <summary>The hand had to do the last step. It may find the next one shorter.</summary>
    public bool IsHelped => deedsOfHand > 0;

    /// <summary>
    /// Waits for the child's deed. It is told what there is to do; brings it nothing forward, it is told again, and then
    /// shown: by the first hint, then by the next, and by the last one ever after. What the hand has shown a few times
    /// without an answer, it does.
    /// </summary>
    protected Beat Ask(Beat answer, params Func<Beat>[] hints) => StartRoutine(Asking(answer, hints));

    /// <summary>The same without praise: for a deed that only leads to the task, or where the game praises itself.</summary>
    protected Beat Offer(Beat deed, params Func<Beat>[] hints) => StartRoutine(Offering(deed, hints));

    /// <summary>The same for a favourite, or whatever else is the child's own choice: the hand takes it over much later.</summary>
    protected Beat LetChoose(Beat choice, params Func<Beat>[] hints) =>
        StartRoutine(Offering(choice, hints, ShowingsBeforeChoice));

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
    /// For a deed that takes several pulls: the child has come nearer to it by itself. It is left to it, and help begins
    /// anew.
    /// </summary>
    protected void Advance() => hasAdvanced = true;

    /// <summary>
    /// The child has listened to one of several choices. Who does so for the first time is getting nearer, too.
    /// </summary>
    protected void GetToKnow(object choice)
    {
        if (!Hand.IsShowing && known.Add(choice))
            Advance();
    }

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
    /// <param name="insteadOf">What the guide need not say any more.</param>
    protected Beat Say<T>(T line, Moment? insteadOf = null)
        where T : struct, Enum
    {
        if (insteadOf is { } moment)
            Guide.Note(moment);
        hush?.Invoke();
        var isNext = Guide.IsSpeaking || AudioHandler.IsCurriculumPlaying();
        var saying = isNext ? StartRoutine(SayAfterOthers(line)) : null;
        hush = () =>
        {
            saying?.Stop();
            line.Stop();
        };
        // Who waits for a stopped routine waits for ever.
        return saying == null ? line.Play() : Wait.While(() => saying.IsRunning);
    }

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
        hush = null;
    }

    static Story Telling(IEnumerable<SoundClip?> words)
    {
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        foreach (var word in words)
            yield return Wait.Seconds(Math.Max(ShortestWord, word.PlayCurriculum()));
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
        yield return Wait.For(Offering(answer, hints));
        PraiseChild();
    }

    float BeforeHelp(bool isFirst) =>
        !isFirst ? BetweenHints
        : Guide.Knows(Moment.Again) && !Guide.IsHeldBack ? BeforeReminder
        : BeforeWordlessHint;

    Story Offering(Beat answer, Func<Beat>[] hints, int? showingsOfChoice = null)
    {
        var showings = showingsOfChoice ?? (deedsOfHand > 0 ? ShowingsBeforeDeed : ShowingsBeforeFirstDeed);
        Guide.SayOnce(Guide.Knows(Moment.First) && !Guide.HasSaid(Moment.First) ? Moment.First : Moment.Task);
        var isWatching = deedsOfHand >= DeedsOfWatcher;
        var patience = isWatching ? PatienceWithWatcher : 1;
        var (next, shown) = (deedsOfHand > 0 ? hints.Length - 1 : 0, isWatching ? showings - 1 : 0);
        (MissesNow, hasMissed, hasAdvanced, isBrought, Hand.Acts) = (0, false, false, false, false);
        var isOverInHand = false;
        while (!answer.IsOver)
        {
            var presses = Input.Presses;
            var missed = Wait.Until(() => hasMissed);
            var advanced = Wait.Until(() => hasAdvanced);
            yield return Wait.Any(answer, missed, advanced, Guide.Waits(patience * BeforeHelp(isFirst: next == 0)));
            if (hasAdvanced)
            {
                (next, shown, hasAdvanced) = (0, 0, false);
                continue;
            }
            if (hasMissed)
                yield return Wait.Any(answer, Guide.Waits(AfterMiss));
            else if (Guide.MayRemind && !answer.IsOver)
            {
                yield return Wait.Any(answer, missed, Guide.Remind());
                yield return Wait.Any(answer, missed, Guide.Waits(BeforeHint));
            }
            hasMissed = false;
            if (answer.IsOver || hints.Length == 0)
                continue;
            OnHinted();
            var last = hints.Length - 1;
            if (MissesNow >= MissesBeforeDeed)
                (next, shown) = (last, Math.Max(shown, showings - 2));
            if (next >= last)
                shown++;
            Hand.Acts = shown >= showings || MissesNow > MissesBeforeDeed;
            var atWork = Wait.Until(() => Guide.IsChildAtWork);
            yield return Wait.Any(answer, atWork, hints[Math.Min(next++, last)](), Wait.Seconds(LongestHint));
            // Who has begun is left to it.
            if (atWork.IsOver)
                shown = 0;
            // Some things have arrived before the hand has finished, or are chosen by somebody on stage.
            var isUntouched = !atWork.IsOver && Input.Presses == presses;
            isOverInHand = answer.IsOver && (Hand.HasJustActed || isUntouched);
            Hand.Hide();
            // "Follow the hand" is of no use without one.
            Guide.Note(Moment.Help);
            Hand.Acts = false;
        }
        Guide.DropAdvice();
        // Who has tried is no watcher, even if the hand had to finish it.
        var deedsInARow = MissesNow > 0 ? 1 : deedsOfHand + 1;
        deedsOfHand = isOverInHand || isBrought || Hand.HasJustActed ? deedsInARow : 0;
        if (deedsOfHand == 0)
            OnUnderstood();
    }
}
