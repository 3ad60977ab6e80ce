using Corvanta.Look.Widgets;

namespace Corvanta.ArtApp;

// A child that looks for something to do is told, and shown, what it can do. One that paints, or looks at its picture, is
// left in peace, and nobody paints for it or sends it out.
public abstract partial class ArtRoom
{
    const float SecondsOfPainting = 180;
    const float SecondsAtWork = 15;
    const int ShapesBeforeTurning = 4;
    const string LeanBack = "Audio_Spent2";

    readonly HashSet<string> said = [];
    Silence silence = null!;
    Cue? next;
    Vector2 nextAt;
    double lastTouch;
    int misses;

    // Nobody is busy, and nobody speaks.
    bool IsFree => !Technique.IsBusy && !Technique.IsClosed && !davev.IsPlaying;

    Story Lead()
    {
        yield return Wait.Seconds(0.8f);
        yield return Wait.While(() => davev.IsPlaying);
        if (Told < Parts)
            yield return Wait.For(Teach());
        if (!Technique.HasPlacedSomethingOnCanvas)
            yield return davev.Say(IsLastOne ? "Audio_Repeat" : $"{Course.Lines}Intro{Course.Activity}");
        while (true)
        {
            yield return Wait.For(silence.Next());
            yield return Wait.For(
                choice.IsOpen ? choice.AskAgain(silence.MaySpeak)
                : !silence.MaySpeak ? Breathe()
                : Told < Parts ? TellNext()
                : Technique.HasPlacedSomethingOnCanvas ? LookOn()
                : Invite()
            );
        }
    }

    // Hands and eyes want a break now and then, if they are at work.
    Story Refresh()
    {
        while (true)
        {
            yield return Wait.Seconds(SecondsOfPainting);
            yield return Wait.Until(() => IsFree && Clock.Time - lastTouch < SecondsAtWork);
            // Only paint has to dry.
            yield return davev.Say("Audio_Spent", name => name != "Audio_Spent4" || Technique is UniPaint);
        }
    }

    // Who has laid a few shapes is told that they turn.
    Story ShowTurning()
    {
        var laid = Technique.TapCount + ShapesBeforeTurning;
        yield return Wait.Until(() => Technique.TapCount >= laid && Technique.CanTurn && IsFree);
        if (hasTurned)
            yield break;
        buttons.Find(button => button.Tool == Technique.Tool)?.ShowTurning();
        yield return davev.Say("Audio_Turn");
    }

    // Nothing is painted yet.
    Story Invite()
    {
        if (silence.Signs == 1 && !Technique.ColorOrRidavChanged)
        {
            StartRoutine(PopBrushes());
            yield return davev.Say("Audio_Scaf1");
        }
        else
        {
            var words = davev.Say("Audio_FUE");
            yield return ShowPainting();
            yield return words;
        }
    }

    // First only a tool hops; words come to a child that goes on looking. Whether it is finished is asked once.
    Story LookOn()
    {
        if (silence.Signs == 1)
            yield return ShowNextStep();
        else if (silence.Signs > 2 && Technique.IsComplete && said.Add("Audio_Done_TapThis"))
        {
            done.Nod();
            sounds.Play("SFX_DoneHighlight");
            hand.Tap(done);
            yield return davev.Say("Audio_Done_TapThis");
        }
        else if (!Technique.IsComplete && Technique.Suggestion is { } tool && said.Add(InvitationTo(tool)))
        {
            hand.Tap(buttons.First(button => button.Tool == tool));
            yield return davev.Say(InvitationTo(tool));
        }
        else if (said.Add(LeanBack))
            yield return davev.Say(LeanBack);
        else
            yield return ShowNextStep();
    }

    // Nobody says a word, but the place is alive.
    Story Breathe()
    {
        if (silence.Signs % 2 == 0 && Technique.Stir())
            yield break;
        if (silence.Signs % 3 == 0)
            yield return Wait.For(davev.Peep());
        else
            yield return ShowNextStep();
    }

    // Only a hop. Who has painted knows how, and no hand comes over its picture.
    Beat ShowNextStep()
    {
        sounds.Play("SFX_ButtonHighlight");
        if (Technique.IsComplete)
        {
            done.Nod();
            return Wait.For(Hint(done.Object));
        }
        var tool = Technique.Suggestion;
        var button = buttons.Find(button => tool == null ? button.IsInHand : button.Tool == tool);
        button?.Pop();
        return Wait.For(Hint(tool == null || button == null ? easel.Object : button.Object));
    }

    // The hand paints nothing: the picture is the child's.
    protected Beat ShowPainting()
    {
        var path = Technique.Example.Select(InWorld).ToArray();
        return path.Length == 1 ? hand.Tap(easel, at: path[0]) : hand.Trace(easel, path);
    }

    // What can be painted lights up, and the first times it is said, too.
    void ShowWhere()
    {
        const int Words = 2;
        if (Technique.ShineWhere is not { } shine)
        {
            easel.PunchScale(0.02f, 0.4f);
            return;
        }
        if (misses < Words && !davev.IsPlaying)
        {
            misses++;
            davev.Say("Audio_ScafOut");
        }
        easel.Light(shine);
    }

    void NoteTouch()
    {
        hand.Hide();
        lastTouch = Clock.Time;
    }

    // What a child might do next, for one that only pretends.
    void ShowNext()
    {
        var isDone = Technique.IsComplete;
        var wanted = isDone ? null : Technique.Suggestion;
        done.Object.Need<Cue>().Role = isDone ? CueRole.Wanted : CueRole.Exit;
        foreach (var button in buttons)
            button.Role = button.Tool == wanted ? CueRole.Wanted : CueRole.Toy;
        var example = Technique.Example;
        if (next == null || nextAt != example[0])
        {
            next?.Destroy();
            next = easel.Object.Add(
                Cue.Trace([.. example.Select(easel.Page.PlaceOf)]).While(() => !Technique.IsClosed)
            );
            nextAt = example[0];
        }
        next.Role = isDone || wanted != null ? CueRole.Toy : CueRole.Wanted;
    }

    Vector2 InWorld(Vector2 pixel) => easel.Object.ToWorld(new Vector3(easel.Page.PlaceOf(pixel), 0)).AsVector2();

    static Story Hint(StageObject thing)
    {
        var hint = thing.Add(Cue.Hint());
        yield return Wait.Seconds(1);
        hint.Destroy();
    }
}
