using Sounds = Corvanta.Games.Beetles.CleanBotGame.CleanbotAudioDB;

namespace Corvanta.Games.Beetles.CleanBotGame;

// What the child brings, and what it is shown.
public abstract partial class CleaningGame
{
    // The child may touch a thing at any time, and then it is that thing's turn to speak.
    void Name(Hanging thing)
    {
        Ring(Sounds.ClickTap);
        Hush();
        thing.Word.Audio.PlayCurriculum();
    }

    void Take(Hanging thing)
    {
        Hush();
        Ring(Sounds.LockedIn);
        if (thing == asked)
            brought = thing;
        else if (asked != null)
            StartRoutine(Refuse(thing, asked));
        else
            thing.GoHome();
    }

    Story Refuse(Hanging thing, Hanging wanted)
    {
        Miss();
        misses++;
        Ring(Sounds.WrongAnswer);
        Helper.Play("puzzled");
        yield return thing.FlyTo(CheckPlace, 0.3f);
        thing.Shake(new Vector2(0.3f, 0), 0.5f);
        yield return Wait.Seconds(thing.Word.Audio.PlayCurriculum());
        Ring(Sounds.RobotWrong);
        Ring(Sounds.ItemFlyBack);
        thing.Dim(true);
        yield return thing.GoHome();
        yield return Guide.Finishes();
        if (asked != wanted)
            yield break;
        if (misses >= 2)
            PointOut(wanted);
        if (misses == MissesBeforeHelp)
            StartRoutine(ComeByItself(wanted));
        talk = StartRoutine(Request(isWhole: false));
    }

    void PointOut(Hanging wanted)
    {
        Ring(Sounds.CorrectAnswerHighlight);
        Particles.Burst(ParticleKind.Sparkles, wanted.Middle);
        wanted.Pulse();
        if (misses < MissesBeforeHelp)
            return;
        foreach (var other in Left.Where(other => other != wanted))
            other.Dim(true);
    }

    Story ComeByItself(Hanging wanted)
    {
        yield return Wait.Seconds(BeforeItGoesByItself);
        yield return Wait.While(() => asked == wanted && wanted.IsHeld);
        if (asked == wanted)
            brought = wanted;
    }

    Routine PulseAll()
    {
        return StartRoutine(Pulsing());

        Story Pulsing()
        {
            foreach (var thing in Left.Where(thing => !thing.IsDim).OrderBy(thing => thing.Home.X))
            {
                Ring(Sounds.Item_s_pulsation);
                thing.Pulse();
                yield return Wait.Seconds(0.25f);
            }
        }
    }

    Beat Show(Hanging thing) => Hand.Drag(thing.Handle, HelperPlace + new Vector2(0, 2));
}
