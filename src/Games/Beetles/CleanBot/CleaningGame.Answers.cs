using Sounds = Corvanta.Games.Beetles.CleanBotGame.CleanbotAudioDB;

namespace Corvanta.Games.Beetles.CleanBotGame;

// What the child brings, and what it is shown.
public abstract partial class CleaningGame
{
    // The child may touch a thing at any time. Only what is taught comes first.
    void Name(Hanging thing)
    {
        Ring(Sounds.ClickTap);
        if (asked == null)
            thing.Pulse();
        else if (talk is not { IsOver: false })
            thing.Say();
    }

    void Take(Hanging thing)
    {
        Hush();
        Ring(Sounds.LockedIn);
        if (asked is not { } wanted)
        {
            thing.GoHome();
            return;
        }
        // It is in the helper's hands now, and no more in the child's.
        thing.Draggable = false;
        if (!Judge(thing))
            StartRoutine(Refuse(thing, wanted));
    }

    Story Refuse(Hanging thing, Hanging wanted)
    {
        Ring(Sounds.WrongAnswer);
        Helper.Play("puzzled");
        yield return thing.FlyTo(CheckPlace, 0.3f);
        thing.Shake(new Vector2(0.3f, 0), 0.5f);
        Write(wanted.Means);
        yield return thing.Say();
        Ring(Sounds.RobotWrong);
        Ring(Sounds.ItemFlyBack);
        thing.Dim(true);
        yield return thing.GoHome();
        yield return Guide.Finishes();
        if (asked != wanted)
            yield break;
        if (wanted.Help == Help.PointOut)
            Ring(Sounds.CorrectAnswerHighlight);
        foreach (var other in Left.Where(other => other.Help == Help.StepBack))
            other.FoldUp();
        Hush();
        talk = StartRoutine(Request(wanted.Means, isWhole: false));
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

    // From its peg to where its middle is in the helper's hands.
    Beat Show(Hanging thing) =>
        Hand.Drag(thing, HelperPlace + Hanging.Belly + thing.Object.Position.AsVector2() - thing.Middle);
}
