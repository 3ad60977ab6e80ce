using Corvanta.Look.Widgets;

namespace Corvanta.ArtApp;

// A child that waits is told and shown what it can do; one that paints is left in peace.
public abstract partial class ArtRoom
{
    const float ShortestPatience = 6;
    const float LongestPatience = 9;
    const int HintsBeforeTheHandPaints = 3;
    const int HintsBeforeLeaving = 8;
    const int TurnsToAWord = 3;
    const float SecondsOfPainting = 180;
    const int ShapesBeforeTurning = 4;

    readonly Queue<float> gaps = [];
    Cue? next;
    Vector2 nextAt;
    double lastTouch;
    double lastBusy;
    int hints;

    // Who takes longer between two touches is given longer, but nobody is left alone.
    float Patience => Math.Clamp(gaps.DefaultIfEmpty().Max(), ShortestPatience, LongestPatience);

    // Nobody is busy, and nobody speaks.
    bool IsFree => !Technique.IsBusy && !Technique.IsClosed && !davev.IsPlaying;

    bool IsNew => Settings.GetInt(SeenKey) == 0;

    string SeenKey => $"{Constants.USER_CHILD_PROFILE_ID}_{Course.Name}_Tutorial_Skip";

    Story Lead()
    {
        yield return Wait.Seconds(0.8f);
        if (IsNew)
            yield return Wait.For(Teach());
        if (!Technique.HasPlacedSomethingOnCanvas)
            yield return davev.Say(IsLastOne ? "Audio_Repeat" : $"{Course.Lines}Intro{Course.Activity}");
        while (true)
        {
            yield return Wait.Until(() => Clock.Time - lastBusy >= Patience && !isLeaving && !Technique.IsClosed);
            yield return Wait.For(Help());
        }
    }

    // Hands and eyes want a break now and then.
    Story Refresh()
    {
        while (true)
        {
            yield return Wait.Seconds(SecondsOfPainting);
            yield return Wait.Until(() => IsFree);
            yield return davev.Say("Audio_Spent");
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

    // What is done here, in three sentences. Whoever begins has understood.
    Story Teach()
    {
        Settings.SetInt(SeenKey, 1);
        for (var part = 1; part <= 3 && Technique.TapCount == 0; part++)
        {
            if (part == 2)
                StartRoutine(PopBrushes());
            yield return davev.Say($"{Course.Lines}TutAudio{part}");
        }
    }

    Story Help()
    {
        lastBusy = Clock.Time;
        var speaks = hints < 2 || hints % TurnsToAWord == 0;
        if (hints++ >= HintsBeforeLeaving)
        {
            BackToActivityScreen();
            yield break;
        }
        if (Technique.IsComplete)
        {
            done.Nod();
            sounds.Play("SFX_DoneHighlight");
            hand.Tap(done);
            if (speaks)
                yield return davev.Say("Audio_Done_TapThis");
        }
        else if (Technique.Suggestion is { } tool)
        {
            var button = buttons.First(button => button.Tool == tool);
            button.Pop();
            sounds.Play("SFX_ButtonHighlight");
            hand.Tap(button);
            if (speaks)
                yield return davev.Say(InvitationTo(tool));
        }
        else
        {
            if (speaks)
                yield return davev.Say(Technique.ColorOrRidavChanged || hints > 1 ? "Audio_FUE" : "Audio_Scaf1");
            yield return ShowPainting();
        }
        lastBusy = Clock.Time;
    }

    // Once a child has watched often enough, the hand really paints.
    Beat ShowPainting()
    {
        var path = Technique.Example.Select(InWorld).ToArray();
        Action? touch = hints > HintsBeforeTheHandPaints ? () => Technique.Follow(Technique.Example) : null;
        return path.Length == 1 ? hand.Tap(easel, touch, at: path[0]) : hand.Trace(easel, path);
    }

    void ShowWhere()
    {
        if (!davev.IsPlaying && hints < HintsBeforeLeaving)
            davev.Say("Audio_ScafOut");
        easel.PunchScale(0.02f, 0.4f);
    }

    void NoteTouch()
    {
        hand.Hide();
        if (lastTouch > 0)
            gaps.Enqueue((float)(Clock.Time - lastTouch));
        if (gaps.Count > 5)
            gaps.Dequeue();
        (lastTouch, lastBusy, hints) = (Clock.Time, Clock.Time, 0);
    }

    // What a child might do next, for one that only pretends.
    void ShowNext()
    {
        if (Input.IsPressed || davev.IsPlaying)
            lastBusy = Clock.Time;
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
}
