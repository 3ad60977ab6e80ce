namespace Corvanta.Core;

// Talking with the child: what it is asked, and what it hears meanwhile.
public abstract partial class PlayedGame
{
    const float BeforeReminder = 3.5f;
    const float BeforeHint = 1;
    const float BeforeWordlessHint = 5;

    // A child that had to be shown the last step is shown the next one sooner, by the hint that has helped.
    const float PatienceWithTheHelped = 0.6f;
    int? helpedBy;

    /// <summary>What the child did last, it had to be shown. It may find the next step begun, or done.</summary>
    public bool IsHelped => helpedBy != null;

    /// <summary>
    /// Waits for the child's deed. It is told what there is to do; leaves it the screen alone, it is told again, and then
    /// shown: by the first hint, then by the next, and by the last one ever after.
    /// </summary>
    protected Beat Ask(Beat answer, params Func<Beat>[] hints) => StartRoutine(Asking(answer, hints));

    /// <summary>The same without praise: for a choice that only leads to the task, or where the game praises itself.</summary>
    protected Beat Offer(Beat choice, params Func<Beat>[] hints) => StartRoutine(Offering(choice, hints));

    /// <summary>
    /// For a child's first visit: a line of the game's own comes with its hint at once, and both again whenever the child
    /// waits.
    /// </summary>
    protected Beat Teach<T>(T line, Beat deed, Func<Beat> hint)
        where T : struct, Enum
    {
        return StartRoutine(Teaching());

        Story Teaching()
        {
            yield return Wait.Any(deed, Show());
            yield return Offer(deed, Show);
            Hand.Hide();
        }

        Beat Show()
        {
            Say(line);
            return hint();
        }
    }

    /// <summary>The child has chosen something else: that counts as a try, and nobody minds.</summary>
    protected void Miss()
    {
        OnMissed();
        Guide.SayByItself(Moment.Miss);
    }

    protected virtual void OnMissed() { }

    /// <summary>The child needs to be shown what to do.</summary>
    protected virtual void OnHinted() { }

    /// <summary>The child has done what it was asked.</summary>
    protected virtual void OnUnderstood() { }

    /// <summary>Plays a line of the game's own, in place of the one before it. Neither talks over the guide.</summary>
    /// <param name="insteadOf">What the guide need not say any more.</param>
    protected Beat Say<T>(T line, Moment? insteadOf = null)
        where T : struct, Enum
    {
        if (insteadOf is { } moment)
            Guide.Note(moment);
        hush?.Invoke();
        var saying = Guide.IsSpeaking ? StartRoutine(SayAfterGuide(line)) : null;
        hush = () =>
        {
            saying?.Stop();
            line.Stop();
        };
        return saying ?? line.Play();
    }

    /// <summary>Breaks off the game's own line: the child has gone on.</summary>
    protected void FallSilent()
    {
        hush?.Invoke();
        hush = null;
    }

    Story SayAfterGuide<T>(T line)
        where T : struct, Enum
    {
        yield return Guide.Finishes();
        yield return line.Play();
    }

    Story Asking(Beat answer, Func<Beat>[] hints)
    {
        yield return Wait.For(Offering(answer, hints));
        Guide.Praise();
    }

    Story Offering(Beat answer, Func<Beat>[] hints)
    {
        Guide.BeginTurn();
        Guide.SayOnce(Guide.Knows(Moment.First) && !Guide.HasSaid(Moment.First) ? Moment.First : Moment.Task);
        var (patience, next) = helpedBy is { } last ? (PatienceWithTheHelped, last) : (1, 0);
        helpedBy = null;
        while (!answer.IsOver)
        {
            var hasWords = Guide.Knows(Moment.Again) && !Guide.IsHeldBack;
            yield return Wait.Any(answer, Guide.Waits(patience * (hasWords ? BeforeReminder : BeforeWordlessHint)));
            var touch = Guide.Touch();
            if (Guide.MayRemind && !answer.IsOver)
            {
                yield return Wait.Any(answer, touch, Guide.Remind());
                yield return Wait.Any(answer, touch, Wait.Seconds(BeforeHint));
            }
            if (answer.IsOver || touch.IsOver || hints.Length == 0)
                continue;
            OnHinted();
            helpedBy = Math.Min(next++, hints.Length - 1);
            yield return Wait.Any(answer, touch, hints[helpedBy.Value]());
            Hand.Hide();
        }
        OnUnderstood();
    }
}
