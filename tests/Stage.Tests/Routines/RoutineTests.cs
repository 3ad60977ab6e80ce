/*
 * Checks how long routines wait, how they end and who goes on afterwards, and how delayed calls
 * and calls by name behave. Tell is the story used nearly throughout: it writes when it begins,
 * ends and cleans up, so the diary tells a finished routine from a stopped one. Probe stands on
 * the stage as the owner of routines and the target of calls, and the rehearsal moves time on
 * frame by frame. The test class is made anew for each test, so each diary starts empty.
 */
namespace Corvanta.Stage.Tests;

public sealed class RoutineTests
{
    readonly List<string> diary = [];

    /// <summary>
    /// The number is the frames until the outer routine is over. A wait that is already fulfilled
    /// still costs one frame, whereas a story or routine that never waits costs none; half a second
    /// is 30 frames at 60 a second.
    /// </summary>
    public static TheoryData<string, int> Waits =>
        new()
        {
            { "no time", 1 },
            { "less than no time", 1 },
            { "what is true already", 1 },
            { "a finished task", 1 },
            { "half a second", 30 },
            { "half a real second", 30 },
            { "a story without waits", 0 },
            { "a routine without waits", 0 },
            { "a routine of half a second", 30 },
        };

    [Theory]
    [MemberData(nameof(Waits))]
    public void The_first_step_runs_in_the_call_and_a_wait_lasts_its_frames(string wait, int frames)
    {
        using var show = new Rehearsal();
        var probe = Probe.OnStage();
        var beat = wait switch
        {
            "no time" => Wait.Seconds(0),
            "less than no time" => Wait.Seconds(-1),
            "what is true already" => Wait.Until(() => true),
            "a finished task" => Wait.For(Task.CompletedTask),
            "half a second" => Wait.Seconds(0.5f),
            "half a real second" => Wait.RealSeconds(0.5f),
            "a story without waits" => Wait.For(Tell("inner")),
            "a routine without waits" => probe.StartRoutine(Tell("inner")),
            _ => probe.StartRoutine(Tell("inner", Wait.Seconds(0.5f))),
        };

        // The beat was made before this, so a routine used as a beat is already running when the
        // outer one starts to wait for it.
        var routine = probe.StartRoutine(Tell("outer", beat));

        Assert.Contains("outer begins", diary);
        Assert.Equal(frames, show.PlayUntil(() => routine.IsOver));
    }

    [Fact]
    public void Stopping_cleans_up_what_runs_inline_leaves_what_was_started_apart_and_lets_who_waits_go_on()
    {
        using var show = new Rehearsal();
        var probe = Probe.OnStage();
        // A routine of its own, merely waited for by the inline story, so stopping the outer one
        // must not touch it.
        var apart = probe.StartRoutine(Tell("apart", Wait.Seconds(1)));
        // The inline story has no routine of its own; it runs as part of outer and is stopped with
        // it.
        var outer = probe.StartRoutine(Tell("outer", Wait.For(Tell("inline", apart))));
        probe.StartRoutine(Tell("waiter", outer));
        diary.Clear();

        outer.Stop();
        show.Play(2);

        // Cleaning up goes from the inside out, and neither stopped story writes "ends". The
        // waiter goes on as if outer had ended, and apart finishes its second within the two
        // played.
        Assert.Equal(
            ["inline cleans up", "outer cleans up", "waiter ends", "waiter cleans up", "apart ends", "apart cleans up"],
            diary
        );
    }

    /// <summary>
    /// The columns are whether the routine gets to its end and how many knocks come. Hiding the
    /// object stops routines but not delayed calls, disabling the component stops neither, and
    /// destroying stops both.
    /// </summary>
    [Theory]
    [InlineData("stop all", false, 1)]
    [InlineData("stop by name", false, 1)]
    [InlineData("stop another name", true, 1)]
    [InlineData("hide", false, 1)]
    [InlineData("disable", true, 1)]
    [InlineData("cancel calls", true, 0)]
    [InlineData("destroy", false, 0)]
    public void Routines_and_delayed_calls_end_for_different_reasons(string deed, bool routineEnds, int knocks)
    {
        using var show = new Rehearsal();
        var probe = Probe.OnStage();
        probe.StartRoutine(Tell("routine", Wait.Seconds(1)));
        probe.CallAfter(nameof(Probe.Knock), 1);
        Action act = deed switch
        {
            "stop all" => probe.StopAllRoutines,
            "stop by name" => () => probe.StopRoutine(nameof(Tell)),
            "stop another name" => () => probe.StopRoutine("Peek"),
            "hide" => () => probe.Object.IsOn = false,
            "disable" => () => probe.Enabled = false,
            "cancel calls" => () => probe.CancelCalls(nameof(Probe.Knock)),
            _ => probe.Object.Destroy,
        };

        act();
        // Asked before any time passes: a cancelled call is gone at once.
        Assert.Equal(knocks > 0, probe.IsCallPending(nameof(Probe.Knock)));
        show.Play(2);

        Assert.Equal((routineEnds, knocks), (diary.Contains("routine ends"), probe.Knocks));
        // Holds in each case, as the story's finally block runs whether it ends or is stopped.
        Assert.Contains("routine cleans up", diary);
    }

    [Fact]
    public void A_routine_that_hides_its_own_object_stops_at_its_next_wait()
    {
        using var show = new Rehearsal();
        var probe = Probe.OnStage();
        Story Hide()
        {
            // The code after this still runs up to the yield; there the routine stops, together
            // with the outer story that runs this one inline.
            probe.Object.IsOn = false;
            yield return Wait.Frame;
        }

        probe.StartRoutine(Tell("outer", Wait.Frame, Wait.For(Hide())));
        show.Step(3);
        probe.StartRoutine(Tell("too late"));

        // There is no "too late begins": on a hidden object the story is refused with a warning
        // before its first line.
        Assert.Equal(["outer begins", "outer cleans up"], diary);
        Assert.Contains("Tell cannot start", Assert.Single(show.Take(Severity.Warning)));
    }

    [Fact]
    public void A_routine_that_fails_counts_as_ended()
    {
        using var show = new Rehearsal();
        var probe = Probe.OnStage();
        var failing = probe.StartRoutine(
            Tell("failing", Wait.Until(() => throw new InvalidOperationException("torn")))
        );
        probe.StartRoutine(Tell("waiter", failing));

        show.Step();

        Assert.Contains("in Tell", Assert.Single(show.Take(Severity.Error)));
        // The first two lines are the beginnings of both stories. The failing one cleans up
        // without ending, and its waiter goes on in the same step.
        Assert.Equal(["failing cleans up", "waiter ends", "waiter cleans up"], diary[2..]);
    }

    [Fact]
    public void A_repeat_shorter_than_a_frame_catches_up()
    {
        using var show = new Rehearsal();
        var probe = Probe.OnStage();
        // 1.6 / 0.003 is about 533.3 calls, while 1.6 seconds have just 96 frames, so each frame
        // must make up five or six.
        probe.CallEvery(nameof(Probe.Knock), 0.003f);

        show.Play(1.6f);

        Assert.InRange(probe.Knocks, 533, 534);
    }

    [Fact]
    public void Only_marked_operations_with_a_fitting_argument_are_called()
    {
        using var show = new Rehearsal();
        var probe = Probe.OnStage("bell");
        // The first call names the object and is carried out by its probe. The second has a number
        // where text is wanted, and the third names a method that is not marked.
        var calls = new CallList
        {
            new Call(probe.Object, "Note", "rings"),
            new Call(probe, "Note", 3),
            new Call(probe, "Destroy"),
        };

        // Faults finds the two bad calls without running them; Run then logs an error for each and
        // still does the good one.
        Assert.Equal(2, calls.Faults().Count());
        calls.Run();

        Assert.Equal(2, show.Take(Severity.Error).Count);
        Assert.Equal(("bell rings", false), (probe.Diary[^1], probe.IsDestroyed));
    }

    /// <summary>
    /// "ends" is written only after the last beat, "cleans up" also when the story is stopped or
    /// fails.
    /// </summary>
    Story Tell(string who, params Beat[] beats)
    {
        try
        {
            diary.Add($"{who} begins");
            foreach (var beat in beats)
                yield return beat;
            diary.Add($"{who} ends");
        }
        finally
        {
            diary.Add($"{who} cleans up");
        }
    }
}
