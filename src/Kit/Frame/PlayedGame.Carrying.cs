namespace Corvanta.Kit;

// What a child brings as its answer, and how it gets back what is another one.
public abstract partial class PlayedGame
{
    // Who taps one thing, and then whoever wants another, may be listening. Who does so with the next one is guessing.
    const int RefusalsOfGuesser = 2;

    // Many are asked by a tap, and say it by themselves.
    const float BeforeAsking = 0.5f;

    // What was sent by taps to who does not want it, since the last right deed.
    readonly HashSet<(Interactable Thing, StageObject To)> declined = [];

    CarriedAnswer? refused;
    Routine? refusing;

    /// <summary>Is it right? For a game in which several can be.</summary>
    protected virtual bool Accept(CarriedAnswer answer) => Judge(answer);

    /// <summary>
    /// What is to be seen and heard of another one before it goes home. It ends as soon as the child goes on: nobody needs to
    /// hear more about it then.
    /// </summary>
    protected virtual Story Refuse(CarriedAnswer answer)
    {
        yield return answer.PunchTurn(9, 0.6f);
    }

    protected virtual Story SendHome(CarriedAnswer answer)
    {
        yield return answer.FlyHome();
    }

    /// <summary>The child taps one thing after the other, and whoever wants one. That brings nothing more: it is helped.</summary>
    internal bool IsGuessing => declined.Count >= RefusalsOfGuesser;

    /// <summary>One of several who may want what the child carries.</summary>
    internal StageObject? AskerAt(StageObject? touched) =>
        offered
            .FirstOrDefault(each =>
                each is not Interactable { Draggable: true } && touched?.IsWithin(each.Object) == true
            )
            ?.Object;

    /// <summary>
    /// By taps, the child has sent this to who does not want it. Nobody tells a guesser that it was wrong, but it hears again
    /// what is wanted, and is helped as after a miss. It counts like one, too.
    /// </summary>
    internal void Decline(Interactable thing, StageObject to)
    {
        var wasGuessing = IsGuessing;
        if (!declined.Add((thing, to)) && !wasGuessing || !IsGuessing)
            return;
        NoteTold();
        Tutor.Miss(atLeast: Tutor.TriesBeforeHints);
        PointOut();
        // Asked after every guess, it would never be quiet enough for help.
        if (!wasGuessing)
            StartRoutine(AskingAgain(Tutor));

        Story AskingAgain(Tutor tutor)
        {
            yield return Wait.Seconds(BeforeAsking);
            if (!tutor.IsOver && !Ducking.IsAnyoneHeard())
                yield return Wait.For(AskOnceMore(Wait.Until(() => tutor.IsOver)));
        }
    }

    /// <summary>
    /// By taps, the child has sent something where it belongs. Who has tried all the others before has not known that at once.
    /// </summary>
    internal void NoteSent()
    {
        if (
            declined.Count > 0
            && declined.Count >= Find.All<Cue>().Count(static cue => cue is { Role: CueRole.Wrong, IsShown: true })
        )
            NoteTold();
    }

    internal void Take(CarriedAnswer answer)
    {
        Excuse();
        if (Accept(answer))
            return;
        (answer.IsAway, Guide.LetsWatch) = (true, true);
        (refused, refusing) = (answer, StartRoutine(Refusing()));

        Story Refusing()
        {
            yield return Wait.For(Refuse(answer));
            Release(answer);
        }
    }

    /// <summary>The child has gone on, and what it had brought before goes home.</summary>
    protected internal void Excuse()
    {
        if (refused is not { } answer)
            return;
        refusing?.Stop();
        FallSilent();
        Release(answer);
    }

    void Release(CarriedAnswer answer)
    {
        (refused, Guide.LetsWatch) = (null, false);
        StartRoutine(GoingHome());

        Story GoingHome()
        {
            yield return Wait.For(SendHome(answer));
            answer.IsAway = false;
        }
    }
}
