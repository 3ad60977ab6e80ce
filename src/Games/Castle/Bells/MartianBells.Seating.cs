using Sounds = Corvanta.Games.Castle.BellsGame.BellsAudioDB;

namespace Corvanta.Games.Castle.BellsGame;

// The child's part. Nobody is judged before every seat is taken, and everybody at that moment.
public sealed partial class MartianBells
{
    // In storeys a second.
    const float FallPace = 4;

    readonly List<WordBell> refused = [];
    int sentBack;
    bool isShowing;

    Vector2 CapPlace => conductor.PlaceOf("hat");

    List<WordBell> Strangers => [.. Saucer.Riders.Where(rider => !rider.Says(question.Wanted))];

    List<WordBell> Free => waiting.FindAll(martian => martian.Place == null && martian.Draggable);

    Story FillSeats()
    {
        while (true)
        {
            yield return Offer(Wait.Until(() => Saucer.FreeSeat == null), Shimmer, ShowTheWay);
            using (InputController.Disabled)
            {
                yield return Guide.Finishes();
                var strangers = Strangers;
                if (strangers is [])
                {
                    Saucer.Passenger.IsWritten = true;
                    foreach (var rider in Saucer.Riders)
                        yield return rider.Speak();
                    yield break;
                }
                yield return Wait.For(SendBack(strangers));
            }
        }
    }

    // On Mars one weighs little, and whoever waits for long tries that out: not so high that a finger misses them. They
    // stand still for the paper hand.
    void LetBounce(WordBell martian, Vector2 place, int late) =>
        martian.Object.Add(
            new Ride(
                martian,
                () =>
                    place
                    + (isShowing ? 0 : 0.4f * MathF.Abs(MathF.Sin((float)Clock.Time * 1.9f + late))) * Vector2.UnitY
            )
        );

    // Whoever stands on another one comes down when that one leaves.
    void StandOnCap(WordBell martian, List<WordBell> below)
    {
        var storey = (float)below.Count;
        Sounds.Aliens_Jump.Play();
        conductor.Play("worry");
        martian.Touched += _ => conductor.Play("cheer");
        martian.Object.Add(new Ride(martian, Stand));

        Vector2 Stand()
        {
            var goal = below.Count(other => other is { Place: null, Dragged: false });
            storey += Math.Clamp(goal - storey, -FallPace * Clock.Delta, FallPace * Clock.Delta);
            return Mars.OnCap(CapPlace, storey);
        }
    }

    // The others step into the shade while one speaks.
    Story ListenTo(WordBell speaker)
    {
        var others = Free.Except([speaker, .. refused]).ToList();
        others.ForEach(other => other.Dim(true));
        yield return Wait.Seconds(0.2f);
        yield return Wait.While(AudioHandler.IsCurriculumPlaying);
        others.ForEach(other => other.Dim(false));
    }

    void Seated(Piece martian)
    {
        Sounds.SFX_LockedScreenPop.Play();
        ((WordBell)martian).Play("joy");
        Saucer.Rock();
        Hit();
        Note(Sitting(martian.Place!), martian.Item.Text);
        if (Saucer.FreeSeat == null && Strangers is [])
        {
            Right();
            Saucer.Close();
        }
        else if (Saucer.FreeSeat == null)
            Miss(isTold: false);
        Direct();
    }

    string Sitting(Place seat) => $"Saucer {fleet.Count}, {seat.Object.Name}";

    // For the pretend child: where the next one would go.
    void Direct()
    {
        foreach (var martian in waiting)
            martian.Suits(Saucer.FreeSeat, isRight: martian.Says(question.Wanted));
    }

    Story SendBack(List<WordBell> strangers)
    {
        yield return Saucer.Passenger.Speak();
        foreach (var stranger in strangers)
            yield return stranger.Speak();
        Sounds.General_WrongAnswer.FromTake(0).Play();
        foreach (var rider in Saucer.Riders)
            rider.Play("puzzled");
        Sounds.Aliens_Alien_Confused.Play();
        yield return Wait.Seconds(0.7f);
        Sounds.Aliens_Dissapointed_Spring.Play();
        Sounds.General_FlyBack.Play();
        yield return Wait.All([.. strangers.Select(stranger => stranger.FlyHome())]);
        strangers.ForEach(stranger => stranger.Dim(true));
        refused.AddRange(strangers);
        sentBack = strangers.Count;
        Direct();
        var right = Free.FindAll(martian => martian.Says(question.Wanted));
        if (Misses >= MissesBeforeLeavingOne)
            Free.Except(right).ToList().ForEach(static other => other.FallAsleep());
        // The child may go on meanwhile.
        Guide.Say(Moment.Miss);
        if (Misses == MissesBeforePointing)
            StartRoutine(Rejoice(right));
    }

    static Story Rejoice(List<WordBell> right)
    {
        foreach (var martian in right)
        {
            Particles.Burst(ParticleKind.Sparkles, martian.Object.Position.AsVector2() + Vector2.UnitY);
            yield return martian.Play("joy");
        }
    }

    Routine Shimmer() => StartRoutine(Free.PulseInTurn(Sounds.SFX_TapOnMeSingle));

    Routine ShowTheWay()
    {
        var next = Free.Find(martian => martian.Says(question.Wanted));
        return StartRoutine(
            next == null || Saucer.FreeSeat == null
                ? Free.PulseInTurn(Sounds.SFX_TapOnMeSingle)
                : Show(next, Saucer.FreeSeat)
        );
    }

    Story Show(WordBell next, Place seat)
    {
        isShowing = true;
        yield return Wait.Seconds(0.5f);
        yield return Wait.For(next.ShownBy(Hand, seat));
        isShowing = false;
    }

    // Touched, the conductor has the passenger say it again.
    void Repeat()
    {
        Sounds.Aliens_Jump.Play();
        conductor.Play("cheer");
        if (InputController.InputAvailable && fleet is [.., { Passenger: { } passenger }])
            passenger.Speak();
    }
}
