/*
 * Tests the life of a timeline's player: starting, holding, looping, pausing, being cut short, and
 * what its signals and cues hear of it. The tests share one rehearsal and one diary. Player builds
 * an object with a player on it and notes each stop, Note makes an action that writes a word, and
 * the Line cue writes down the calls it receives, so a test can compare the diary with the
 * expected order of events. Time moves only when the rehearsal is played, at 60 steps a second.
 */
namespace Corvanta.Stage.Tests;

public sealed class TimelineTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly List<string> diary = [];

    public void Dispose() => show.Dispose();

    [Fact]
    public void It_stops_once_keeps_its_time_plays_again_from_the_start_and_never_while_hidden()
    {
        var player = Player(
            new("Intro")
            {
                new SignalTrack("Signals") { { 0, Note("first") }, { 1, Note("last") } },
            }
        );

        var playing = player.Play();
        // The last signal, at 1, gives the timeline its length of one second, hence 60 steps.
        Assert.Equal(60, show.PlayUntil(() => playing.IsOver));
        show.Play(1);
        Assert.Equal((1, false), (player.Time, player.IsPlaying));
        Assert.Equal(["first", "last", "stopped"], diary);

        player.Play();
        // Play after the end goes back to 0 at once, before any step is taken.
        Assert.Equal(0, player.Time);
        show.Play(2);
        player.Object.IsOn = false;
        // On a hidden object Play returns a playing that is already over, and the diary below
        // shows that nothing was run.
        Assert.True(player.Play().IsOver);
        show.Play(2);
        Assert.Equal(["first", "last", "stopped", "first", "last", "stopped"], diary);
    }

    /// <summary>
    /// In 3.5 seconds the loop of one second rings at 0, 1, 2 and 3 and stands at 0.5. The held one
    /// rings once and stays at 1.
    /// </summary>
    [Theory]
    [InlineData(TimelineEnd.Hold, 1, 1)]
    [InlineData(TimelineEnd.Loop, 0.5f, 4)]
    public void Held_or_looping_it_never_stops_by_itself(TimelineEnd end, float time, int signals)
    {
        var player = Player(new("Idle", end, atLeast: 1) { new SignalTrack("Signals") { { 0, Note("tick") } } });
        var playing = player.Play();

        show.Play(3.5f);

        Assert.Equal(time, player.Time, 0.001);
        // A stop would add a line to the diary as well, so the count also proves that there was
        // none.
        Assert.Equal((false, signals), (playing.IsOver, diary.Count));
    }

    /// <summary>
    /// Destroying the object raises no Stopped, hence no notice, but whoever awaits the playing
    /// must be released all the same.
    /// </summary>
    [Theory]
    [InlineData("stopped", 1)]
    [InlineData("hidden", 1)]
    [InlineData("destroyed", 0)]
    public void However_it_is_cut_short_its_waiter_goes_on(string ending, int notices)
    {
        var player = Player(new("Intro", atLeast: 9));
        var waiter = player.Play().AsTask();
        show.Play(1);

        if (ending == "stopped")
            player.Stop();
        else if (ending == "hidden")
            player.Object.IsOn = false;
        else
            player.Object.Destroy();
        // One step is allowed for the ending to reach the waiter and the desk, which must then
        // hold no player.
        show.Step();

        Assert.Equal(
            (true, notices, 0),
            (waiter.IsCompleted, diary.Count, Theatre.Keep<AnimationDesk>().Players.Count)
        );
    }

    [Fact]
    public void One_that_replays_on_every_stop_ends_when_it_is_hidden()
    {
        var player = Player(new("Loop", atLeast: 1));
        player.PlaysWhenShown = true;
        player.Stopped += () => player.Play();
        // Hiding and showing it is what starts it, through PlaysWhenShown; it was not playing
        // before, so this adds no notice.
        player.Object.IsOn = false;
        player.Object.IsOn = true;
        show.Play(2.5f);

        player.Stop();
        player.Object.IsOn = false;
        show.Play(2);

        // Two stops come from the ends at 1 and 2 seconds, the third from Stop, after which the
        // handler plays it again, and the fourth from hiding it. That last time the handler's Play
        // has no effect, because the object is hidden.
        Assert.Equal((false, 4), (player.IsPlaying, diary.Count));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_signal_holds_it_until_the_child_has_tapped(float moment)
    {
        // The signal needs the player and the player needs the signal, so the variable is declared
        // first and the action reads it only when it rings.
        TimelinePlayer player = null!;
        var signals = new SignalTrack("Signals") { { moment, () => player.Speed = 0 } };
        player = Player(new("Door", atLeast: 2) { signals });
        player.Play();

        show.Play(9);
        // The case of 2 falls on the very end of the timeline: even there a speed of 0 set by the
        // signal must keep it from stopping.
        Assert.Equal(moment, player.Time, 0.001);
        Assert.True(player.IsPlaying);

        player.Speed = 1;
        show.Play(1);
        Assert.Equal(["stopped"], diary);
    }

    [Fact]
    public void A_signal_that_stops_it_is_the_last_even_of_its_own_moment()
    {
        TimelinePlayer player = null!;
        // One rival follows in the same track and another in a second track, both at the same
        // moment; neither may ring after the stop.
        var signals = new SignalTrack("Signals") { { 1, () => player.Stop() }, { 1, Note("too late") } };
        player = Player(
            new("Door")
            {
                signals,
                new SignalTrack("More") { { 1, Note("too late") } },
            }
        );

        player.Play();
        show.Play(2);

        Assert.Equal(["stopped"], diary);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 2)]
    public void In_a_pause_it_stands_unless_it_is_unscaled(bool unscaled, float time)
    {
        var player = Player(new("Intro", atLeast: 9));
        player.Unscaled = unscaled;
        player.Play();

        // This halts scaled time only. The rehearsal still steps, so an unscaled player moves on
        // by the full two seconds.
        Clock.Scale = 0;
        show.Play(2);

        Assert.Equal(time, player.Time, 0.001);
    }

    [Fact]
    public void A_cue_of_a_new_kind_hears_all_that_happens_to_it()
    {
        var line = new Line(1, diary) { Name = "Hello" };
        var player = Player(new("Talk", atLeast: 9) { new TrackGroup("Voices") { new Track("Robot") { line } } });
        // The cue is found by name inside a group and gets its length only now, so it runs from 1
        // to 3 on the timeline.
        player.Track("Robot").Cue<Line>("Hello")!.Seconds = 2;

        player.Play();
        show.Play(1.5f);
        player.Pause();
        show.Play(5);
        player.Play();
        show.Play(2);
        player.Time = 2.5f;
        show.Step();
        player.Track("Voices").Muted = true;
        show.Step();

        // Times are counted from the start of the cue at 1. Setting the time to 2.5 enters it
        // again at 1.5, and the cut comes one step of 1/60 second later, at 1.517, written as
        // 1.52.
        Assert.Equal("entered at 0, held, free, ended at 2, entered at 1.5, cut at 1.52", string.Join(", ", diary));
    }

    [Fact]
    public void A_cue_that_begins_at_the_moment_of_a_pause_hears_of_it()
    {
        TimelinePlayer player = null!;
        // The signal and the cue both fall on 1, so the pause arrives just as the cue begins; it
        // must be entered first and then told that it is held.
        var signals = new SignalTrack("Signals") { { 1, () => player.Pause() } };
        player = Player(
            new("Talk")
            {
                signals,
                new Track("Robot") { new Line(1, diary) { Seconds = 2 } },
            }
        );

        player.Play();
        show.Play(5);

        Assert.Equal(["entered at 0", "held"], diary);
    }

    [Fact]
    public void Setting_the_time_passes_over_signals_but_not_over_poses()
    {
        var door = new StageObject("Door");
        var player = Player(
            new("Intro", atLeast: 5)
            {
                new AnimationTrack("Door", door) { { 0, new KeyedClip("Open").X((0, 0), (1, 3)) } },
                new SignalTrack("Signals") { { 1, Note("early") }, { 2, Note("on the dot") } },
            }
        );

        // The jump passes the signal at 1, which stays silent, but lands exactly on the one at 2,
        // which still rings. The clip ended at 1, yet its last pose, X at 3, must be applied.
        player.Time = 2;
        player.Play();
        show.Step();

        Assert.Equal(3, door.Position.X);
        Assert.Equal(["on the dot"], diary);
    }

    [Fact]
    public void Wrong_wiring_is_reported_when_the_scene_opens()
    {
        // Two faults are planted: a path that leads to no object and an operation that nobody
        // offers. The track without an object is no fault, since it may be bound later.
        var timeline = new Timeline("Ending")
        {
            new ActivationTrack("Glow", "Dor/Glow") { 1 },
            new AnimationTrack("Bound later") { { 0, new KeyedClip("Open").Part("Leaf").X((1, 1)) } },
            new SignalTrack("Signals") { { 60, "EndGame" } },
        };
        show.Write("Hall", () => Player(timeline));

        show.Open("Hall");

        // Nothing has been played, so the signal at 60 must have been checked on opening.
        // Collection demands exactly these two errors, in this order.
        Assert.Collection(
            show.Take(Severity.Error),
            fault => Assert.Contains("\"Dor/Glow\"", fault),
            fault => Assert.Contains("EndGame", fault)
        );
    }

    TimelinePlayer Player(Timeline timeline)
    {
        var player = new StageObject(timeline.Name).Add(new TimelinePlayer(timeline));
        player.Stopped += Note("stopped");
        return player;
    }

    Action Note(string what) => () => diary.Add(what);

    sealed class Line(float start, List<string> diary) : TrackCue(start)
    {
        /// <summary>
        /// OnLeft is not given a time, so the last one shown is kept for its entry.
        /// </summary>
        float shown;

        public float Seconds { get; set; }

        /// <summary>
        /// Reading Seconds each time lets a test change the length after the player has been built.
        /// </summary>
        protected override float NaturalLength => Seconds;

        protected override void OnEntered(float time) => diary.Add($"entered at {time:0.##}");

        protected override void Show(float time) => shown = time;

        protected override void OnHeld(bool held) => diary.Add(held ? "held" : "free");

        protected override void OnLeft(bool ranToEnd) => diary.Add($"{(ranToEnd ? "ended" : "cut")} at {shown:0.##}");
    }
}
