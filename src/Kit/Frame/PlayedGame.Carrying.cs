namespace Corvanta.Kit;

// What a child brings as its answer, and how it gets back what is another one.
public abstract partial class PlayedGame
{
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

    /// <summary>The child listens to this one, or has taken it.</summary>
    internal void Heed(CarriedAnswer to)
    {
        Excuse();
        GetToKnow(to);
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
    protected void Excuse()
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
