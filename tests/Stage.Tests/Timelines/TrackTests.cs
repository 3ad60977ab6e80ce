/*
 * Tests the kinds of track and how a player binds them to objects: animation, signals, activation,
 * movers, nested timelines, particles and sounds. Most tests bind tracks to the red and blue
 * objects, play for a known time and compare positions or states with values worked out from the
 * clips. Changes go through the player's Track and Cue, found by name, and touch that player
 * alone. The rehearsal is the first instance field, and C# runs initialisers in order, so it is
 * open before the objects are made.
 */
namespace Corvanta.Stage.Tests;

public sealed class TrackTests : IDisposable
{
    /// <summary>
    /// Both clips are linear, so a height tells the time: Rise gains 4 a second for one second,
    /// Sink loses 2 a second for two.
    /// </summary>
    static readonly KeyedClip Rise = new KeyedClip("Rise").Y((0, 0), (1, 4, Ease.Linear));
    static readonly KeyedClip Sink = new KeyedClip("Sink").Y((0, 0), (2, -4, Ease.Linear));

    readonly Rehearsal show = new();
    readonly StageObject red = new("Red");
    readonly StageObject blue = new("Blue");

    public void Dispose() => show.Dispose();

    [Fact]
    public void What_one_player_changes_is_changed_for_no_other()
    {
        var shared = new Timeline("Pouch")
        {
            new TrackGroup("Figures") { new AnimationTrack("Pouch", "Red") { { 0, Rise } } },
            new SignalTrack("Signals") { { 5, () => { } } },
        };
        var (plain, changed) = (Player(shared), Player(shared));

        changed.Track("Pouch").Bind(blue);
        changed.Track("Pouch").Cue<AnimationCue>("Rise")!.Clip = Sink;
        changed.Track("Signals").Muted = true;
        // Muting the signal at 5 takes it out of the length, so the changed player lasts only as
        // long as Sink, 2 seconds, while the other keeps its 5.
        Assert.Equal((5, 2), (plain.Duration, changed.Duration));
        // The cue is still called "Rise" although its clip is now Sink. Cut to 1.5 seconds, it
        // ends at -2 × 1.5 = -3.
        changed.Track("Pouch").Cue<TrackCue>("Rise")!.Length = 1.5f;
        plain.Play();
        changed.Play();
        show.Play(3);

        Assert.Equal((4, -3), (red.Position.Y, blue.Position.Y));
    }

    [Fact]
    public void Recasting_by_name_lets_objects_change_places_even_in_play()
    {
        // One track is bound through an animator and the other to a bare object, so the exchange
        // must work across both ways of binding.
        var player = Player(
            new("Pouches")
            {
                new AnimationTrack("Chosen", blue.Add(new Animator())) { { 0, Rise } },
                new AnimationTrack("Other", red) { { 0, Sink } },
            }
        );
        player.Play();
        show.Play(0.5f);

        // The keys are names of objects, not of tracks. Both go in one call, so the swap is read
        // from the old bindings and not from a half-changed state.
        player.Recast(new Dictionary<string, StageObject?> { ["Blue"] = red, ["Red"] = blue });
        show.Play(2);

        Assert.Equal((4, -4), (red.Position.Y, blue.Position.Y));
    }

    [Fact]
    public void Each_animator_gets_its_own_controller_back_whatever_was_rebound_meanwhile()
    {
        var (rising, sinking) = (StateChart.Of(Rise), StateChart.Of(Sink));
        var (first, second) = (red.Add(new Animator(rising)), blue.Add(new Animator(sinking)));
        // The first animator is on two tracks. Its controller must not be noted a second time once
        // it has been taken away, or null would be given back at the end.
        var player = Player(
            new("Collected", atLeast: 1)
            {
                new AnimationTrack("Bot", first),
                new AnimationTrack("Bot again", first),
                new AnimationTrack("Pouch", second),
            }
        );

        var playing = player.PlayAlone();
        Assert.Equal((null, null), (first.Controller, second.Controller));
        // Unbinding in mid-play takes the animator off its track, yet it must still get its
        // controller back.
        player.Track("Bot").Bind(null);
        show.PlayUntil(() => playing.IsOver);

        Assert.Same(rising, first.Controller);
        Assert.Same(sinking, second.Controller);
    }

    [Fact]
    public void Signals_and_the_events_of_looping_clips_call_marked_operations()
    {
        var probe = red.Add(new Probe());
        // The clip repeats every 0.5 seconds and its cue runs from 1 to 2.5, so it knocks at 1,
        // 1.5 and 2; the end of the cue brings no fourth.
        var steps = new KeyedClip("Walk").Calling(0, "Knock").Lasting(0.5f).Looping();
        Player(
                new("Walk")
                {
                    new AnimationTrack("Walker", red) { { 1, steps, 1.5f } },
                    new SignalTrack("Signals", red) { { 3, "Note", "arrived" } },
                }
            )
            .Play();

        show.Play(4);

        Assert.Equal(3, probe.Knocks);
        Assert.Single(probe.Diary, " arrived");
    }

    /// <summary>
    /// Outside its cues the object is hidden while the timeline plays, even if it was shown before.
    /// The last cue runs to the very end at 4, so leaving it as it is means shown, and the other
    /// two cases end hidden.
    /// </summary>
    [Theory]
    [InlineData(Afterwards.AsItIs, false, true)]
    [InlineData(Afterwards.AsFound, false, false)]
    [InlineData(Afterwards.Off, true, false)]
    public void An_activation_track_shows_its_object_during_its_cues(Afterwards afterwards, bool before, bool after)
    {
        red.IsOn = before;
        Player(
                new("Peek")
                {
                    new ActivationTrack("Red", red, afterwards) { { 1, 1 }, { 3, 1 } },
                }
            )
            .Play();

        var seen = new List<bool>();
        for (var second = 0; second < 5; second++)
        {
            // Looking at the half seconds keeps clear of the edges of the cues, which fall on
            // whole ones.
            show.Play(0.5f);
            seen.Add(red.IsOn);
            show.Play(0.5f);
        }

        Assert.Equal([false, true, false, true, after], seen);
    }

    [Fact]
    public void A_mover_never_overshoots_and_brings_its_object_back()
    {
        (red.Position, blue.Position) = (new Vector3(1, 0, 2), new Vector3(5, 3, 9));
        Player(new("Visit", atLeast: 2) { new MoverTrack("Red", red) { { 0, 1, blue, Ease.OutBack } } }).Play();

        // Ease.OutBack is beyond its goal at this point, so the exact position shows that the
        // movement is held at the target. Only X and Y are taken over; Z stays at red's own 2.
        show.Play(0.7f);
        Assert.Equal(new Vector3(5, 3, 2), red.Position);
        // Two seconds in all end the timeline, which puts the object back where it was found.
        show.Play(1.3f);
        Assert.Equal(new Vector3(1, 0, 2), red.Position);
    }

    [Fact]
    public void A_nested_timeline_keeps_the_time_of_the_outer_one()
    {
        var inner = Player(new("Inner") { new AnimationTrack("Red", red) { { 0, Rise } } });
        (inner.Object.IsOn, inner.PlaysWhenShown) = (false, true);
        var outer = Player(new("Outer") { new ControlTrack("Scenes") { { 1, "Rising", null } } });
        // The cue was made without a target. Once it controls the inner player it takes that one's
        // length, so it runs from 1 to 2.
        outer.Track("Scenes").Cue<ControlCue>("Rising")!.Control(inner);

        var playing = outer.Play();
        show.Play(1.5f);
        outer.Pause();
        show.Play(3);
        // The inner timeline is half a second in, so Rise stands at 4 × 0.5 = 2, and the three
        // seconds of pause must not have moved it.
        Assert.Equal(2, red.Position.Y, 0.001);

        outer.Play();
        // Half a second is left of the outer timeline, which is 30 steps. Then the inner object is
        // hidden again, though red keeps its last height.
        Assert.Equal(30, show.PlayUntil(() => playing.IsOver));
        Assert.Equal((4, 1, false), (red.Position.Y, inner.Time, inner.Object.IsOn));
    }

    [Fact]
    public void Particles_are_thrown_during_their_cue_and_the_last_ones_may_fall()
    {
        // The particles' own 99 seconds must give way to the cue, which lasts from 1 to 3: 60
        // steps until they start and 120 more until they stop.
        var sparks = red.Put("Sparks", new Particles(ParticleKind.Sparkles) { Rate = 30, Duration = 99 });
        red.IsOn = false;
        Player(new("Magic") { new ControlTrack("Particles") { { 1, "Sparks", red, 2 } } }).Play();

        Assert.Equal(60, show.PlayUntil(() => sparks.IsThrowing));
        Assert.Equal(120, show.PlayUntil(() => !sparks.IsThrowing));
        Assert.NotEqual(0, sparks.Count);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_sound_chosen_in_play_stands_with_its_timeline_and_ends_with_it(bool bound)
    {
        var voice = bound ? red.Add(new SoundSource()) : null;
        var player = Player(new("Pause") { new SoundTrack("Dialogue", voice) { { 1, "Line" } } });
        // 16000 samples at 8000 a second last 2 seconds, so a cue that starts at 1 makes the
        // timeline 3 seconds long.
        player.Track("Dialogue").Cue<SoundCue>("Line")!.Clip = new SoundClip("hello", new float[16000], rate: 8000);
        Assert.Equal(3, player.Duration);

        player.Play();
        show.Play(1.5f);
        // A track without a source plays through one on the player's own object, which can be
        // fetched once the sound has begun.
        voice ??= player.Object.Need<SoundSource>();
        Assert.True(voice.IsPlaying);

        player.Speed = 0;
        show.Play(5);
        Assert.False(voice.IsPlaying);

        player.Speed = 1;
        show.Step();
        // At 1.5 of 3 seconds about 90 steps remain, one of them already taken; the range leaves a
        // little play for where the sound ends.
        Assert.InRange(show.PlayUntil(() => !voice.IsPlaying), 88, 91);

        player.Play();
        show.Play(2);
        Assert.True(voice.IsPlaying);
        player.Stop();
        // No step is taken after Stop, so the sound must fall silent at once.
        Assert.False(voice.IsPlaying);
    }

    static TimelinePlayer Player(Timeline timeline) => new StageObject(timeline.Name).Add(new TimelinePlayer(timeline));
}
