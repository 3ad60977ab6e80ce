using Sounds = Corvanta.Games.Runners.JumpRun.GMJumpAudioDB.NAME;

namespace Corvanta.Games.Runners.JumpRun;

// What comes is leapt onto, leapt over, run into, or let pass.
public abstract partial class RunGame
{
    // Small hands tap early and late. Both count, unless it would be an error.
    const float Earliest = 1.35f;
    const float EarliestError = 0.8f;
    const float Latest = -0.2f;
    const float Remembered = 0.45f;
    const float ShortestLeap = 0.42f;

    const float InView = 7.5f;
    const float Waiting = 3.1f;
    const float Touching = 0.5f;
    const float Beside = 2.3f;
    const float OverAnother = 2.4f;

    // At first, and after each that went wrong, the next one waits in front of the figure until the child taps.
    readonly HashSet<Kind> waiting = [Kind.Answer, Kind.Hurdle];
    Encounter? next;
    Token? below;
    Tween? landing;
    double lastTap = double.NegativeInfinity;
    Doer leaper;

    /// <summary>What the figure meets next, if that is to be caught.</summary>
    private protected Item? Coming => next is Token { Kind: Kind.Answer } token ? token.Item : null;

    Story Meet(Encounter coming)
    {
        next = coming;
        foreach (var each in new[] { coming, coming.Rival }.OfType<Encounter>())
            each.Touched += () => Choose(each);
        yield return Wait.Until(() => coming.Object.Position.X < InView);
        if (coming is Token { Rival: null } announced)
            announced.Say();
        yield return Wait.For(Approach());
    }

    Story Approach()
    {
        while (next!.SecondsAhead > Latest && below == null)
        {
            runner.LookAt(next.Top);
            if (runner.IsOnFoot)
            {
                if (next.IsChosen && IsInReach(next) || Clock.Time < lastTap + Remembered)
                    Leap();
                else if (next.Ahead is > Touching and < Waiting && IsWaitedFor(next) && !RunsInto(next))
                    yield return Wait.For(WaitFor(next));
                else if (next is Hurdle hurdle && Math.Abs(next.Ahead) < Touching)
                {
                    yield return Wait.For(Bump(hurdle));
                    yield break;
                }
            }
            yield return Wait.Frame;
        }
        if (below is { } token)
        {
            yield return landing!;
            yield return Wait.For(Arrive(token));
        }
        else if (next is Token { Kind: Kind.Answer } passed)
        {
            waiting.Add(Kind.Answer);
            HuntFor(passed.Item.Text).LetPass();
        }
        var left = next.Rival;
        next.Part();
        below = null;
        if (next.Kind != Kind.Other || left == null)
            yield break;
        // It was the other one of the two, and that still stands there.
        waiting.Add(left.Kind);
        next = left;
        yield return Wait.For(Approach());
    }

    bool IsWaitedFor(Encounter coming) => coming.Rival != null || waiting.Contains(coming.Kind);

    // Where nobody is there to tap, no hurdle is waited at.
    bool RunsInto(Encounter coming) => IsHelped && coming.Kind == Kind.Hurdle;

    Beat TellToTap()
    {
        var words = Guide.Say(Moment.First);
        Guide.Phase = Moment.Task;
        return words;
    }

    // Tapped from afar, it is leapt at as soon as it is near.
    void Choose(Encounter chosen)
    {
        if (below == null && chosen == next?.Rival)
            next = chosen;
        if (chosen == next && IsInReach(chosen))
            Tap();
        else
            Sounds.TapOnMeSingle.Play();
    }

    bool CanLeap => runner.IsOnFoot && runner.Object.IsActive;

    static bool IsInReach(Encounter coming) =>
        coming.SecondsAhead > Latest
        && coming.SecondsAhead < (coming.Kind == Kind.Other && !coming.IsChosen ? EarliestError : Earliest);

    // Wherever it is.
    void Tap()
    {
        isCalled = true;
        // Beside the way, only the ground was meant.
        if (!CanLeap || !isUnderWay)
            Sparkle();
        Leap();
    }

    // A tap in the air is made up for after landing, unless it is only the second half of a double tap.
    void Leap()
    {
        if (!CanLeap)
        {
            lastTap = Theatre.Keep<Burst>().IsSecond ? lastTap : Clock.Time;
            return;
        }
        (lastTap, leaper) = (double.NegativeInfinity, DoneBy);
        if (next is { Rival: { } rival, IsChosen: false, SecondsAhead: > Latest })
        {
            AskWhich(next, rival);
            return;
        }
        Sounds.Jump.Play();
        // While it talks or dances, it only hops on the spot.
        if (!isUnderWay)
        {
            runner.Play("beckon");
            return;
        }
        Sounds.Run.Stop();
        track.Run();
        runner.Run();
        // What it has just caught is still near.
        if (next == null || next == below || !IsInReach(next))
        {
            LeapOver(secondsAhead: 0);
            return;
        }
        next.Rest();
        if (next is Token token)
            LeapOnto(token);
        else
            LeapOver(next.SecondsAhead);
    }

    static void AskWhich(params Encounter[] pair)
    {
        Sounds.TapOnMeSingle.Play();
        foreach (var each in pair)
            each.PunchScale(0.1f, 0.5f, vibrato: 4);
    }

    void LeapOnto(Token token)
    {
        below = token;
        waiting.Remove(token.Kind);
        // Too late for a leap in full run: the ground waits a little.
        if (token.SecondsAhead < ShortestLeap / 2)
            track.Halt(0.15f);
        var height = token.Rival?.Ahead < token.Ahead ? OverAnother : 1.1f;
        landing = runner.LeapOnto(() => token.Top, Math.Clamp(token.SecondsAhead, ShortestLeap, 0.95f), height);
    }

    // The earlier the tap, the longer it stays in the air.
    void LeapOver(float secondsAhead)
    {
        waiting.Remove(Kind.Hurdle);
        landing = runner.LeapHome(Math.Clamp(secondsAhead * 1.6f, 0.8f, 1.5f), 2.4f).Then(Tread);
    }

    void Tread()
    {
        Sounds.Land.Play();
        Sounds.Run.Play();
    }

    Story WaitFor(Encounter coming)
    {
        Sounds.Run.Stop();
        track.Halt();
        runner.Stand();
        // The guide speaks only of what is to be caught.
        Guide.IsHeldBack = coming.Kind == Kind.Hurdle;
        if (Guide.IsHeldBack)
            NameTask(TellToTap);
        var shown = coming.Kind == Kind.Other ? coming.Rival! : coming;
        yield return Wait.For(AskForTap(coming, () => !runner.IsOnFoot, shown.Middle));
        Guide.IsHeldBack = false;
        // If it stood still before all that is right, nobody would have to look or listen.
        if (coming.Kind == Kind.Hurdle)
            waiting.Add(coming.Kind);
    }

    Story Bump(Hurdle hurdle)
    {
        plan.Bumps++;
        waiting.Add(Kind.Hurdle);
        hurdle.FallDown();
        Sounds.Run.Stop();
        Sounds.ObstacleHit.Play();
        track.SlideBack(Beside);
        yield return runner.Play("bump");
        SetOff();
    }

    Story Arrive(Token token)
    {
        token.GiveWay();
        return token.Kind == Kind.Answer ? Catch(token) : Err(token);
    }

    Story Catch(Token token)
    {
        // Who has just erred was told which it is.
        var by = plan.Misses > 0 && leaper == Doer.Child ? Doer.ShownChild : leaper;
        CountMisses(0);
        Hit();
        // Whom the figure takes along hears its sentence to the end.
        if (by == Doer.Hand)
            token.Item.Audio.PlayAside();
        else
            token.Say();
        Sounds.Button.Play();
        Keep(token, isKnown: by == Doer.Child);
        var hunt = HuntFor(token.Item.Text);
        hunt.Catch(by);
        Note(Catching(catches++), $"{hunt.Came} {by} {token.Item.Text}");
        if (IsDone)
        {
            Back.Leaving -= Record;
            Record();
            Complete();
        }
        track.Run();
        yield return runner.LeapHome(0.55f, 1.3f).Then(Tread);
        yield return flight;
        // The feast is praise enough.
        if (IsDone)
            yield break;
        if (catches == 1)
            yield return Say(Sounds.ButtonGoodJob, insteadOf: Moment.Right);
        else if (by != Doer.Hand)
            Guide.Praise();
        yield return Guide.Finishes();
    }

    void CountMisses(int misses) => Keep(Missing, $"{plan.Misses = misses}");

    static string Catching(int number) => $"Catch {number}";

    // The first time, the figure tells in its own words what it looks for. The other one stays beside it meanwhile.
    Story Err(Token token)
    {
        var isFirst = Misses == 0;
        Miss(isTold: !isFirst);
        CountMisses(plan.Misses + 1);
        var word = token.Say();
        Sounds.Jiggle.Play();
        track.SlideBack(Beside - Math.Min(token.Ahead, token.Rival?.Ahead ?? token.Ahead));
        // A tap that comes just as it lands would send it back up there.
        isUnderWay = false;
        yield return runner.LeapHome(0.6f, 1);
        runner.Stand();
        runner.LookAt(token.Top);
        runner.Play("puzzled");
        yield return word;
        if (isFirst)
        {
            dark.ShowDarkBackground();
            yield return Wait.For(Explain(token));
            dark.HideDarkBackground();
        }
        else
        {
            yield return Guide.Finishes();
            yield return Remind();
        }
        Sounds.NumbersSlideDown.Play();
        token.Sink();
        SetOff();
    }
}
