/*
 * Plays one puppet through the frames of a rehearsal and checks its motions, walks, costume, pins,
 * blinking and speech. Play, WalkTo and MoveTo give a beat or tween to follow, and a beat's IsOver
 * tells when a story may go on. Time moves on through Show and Watch, so each test sets up a
 * state, lets some seconds pass and then looks.
 */
namespace Corvanta.Look.Tests;

public sealed class ActorTests : OnePuppet
{
    [Theory]
    [InlineData("idle", "hop", "idle")]
    [InlineData("sleep", "surprise", "sleep")]
    [InlineData("sleep", "wake", "idle")]
    [InlineData("away", "pop", "idle")]
    [InlineData("idle", "drop", "drop")]
    public void A_motion_is_waited_for_and_then_gives_way_to_the_habit(string habit, string motion, string afterwards)
    {
        Bot.Play(habit);
        var beat = Bot.Play(motion);

        var frames = Show.PlayUntil(() => beat.IsOver);
        // The motion has just ended; these frames let the habit take over before Doing is read.
        Show.Step(2);

        // Length is in seconds and a second has 60 frames; one and a half frames of error are
        // allowed.
        Assert.Equal(Bots.Front.Clip(motion).Length * 60, frames, 1.5f);
        Assert.Equal(afterwards, Bot.Doing);
    }

    [Fact]
    public void Nobody_waits_on_for_an_actor_that_is_interrupted_or_gone()
    {
        var wave = Bot.Play("wave");
        var hop = Bot.Play("hop");
        // The hop ends the beat of the wave at once, though the wave was not played out, so
        // whoever waits for it can go on.
        Assert.Equal((true, false), (wave.IsOver, hop.IsOver));

        Bot.Object.Destroy();
        Assert.True(hop.IsOver);
    }

    [Fact]
    public void Interrupted_in_the_air_it_comes_down_without_a_jump()
    {
        Bot.Play("hop");
        Show.Play(.5f);
        var top = Height;

        Bot.Play("wave");
        // The height before the interruption goes in front, so that a jump in the very first frame
        // would show.
        var heights = Watch(.3f, () => Height).Prepend(top).ToList();

        Assert.True(top > 1);
        // Each step is old minus new height: below 0 it would rise again, above .2 it would drop
        // too fast.
        Assert.All(heights.Zip(heights.Skip(1)), step => Assert.InRange(step.First - step.Second, 0, .2f));
        Assert.Equal(0, Height, .001f);
    }

    [Fact]
    public void It_walks_in_profile_and_a_new_goal_takes_over_from_the_old()
    {
        var first = Bot.WalkTo(new Vector2(5, 0));
        Show.Play(.5f);
        var second = Bot.WalkTo(new Vector2(-2, 0));
        Show.Play(.5f);
        // The first walk is over because it was replaced; its goal at 5 lies the other way.
        Assert.Equal((true, true, "walk"), (first.IsOver, Bot.FacesLeft, Bot.Doing));
        var profile = Bot.Bounds.Width;

        Show.PlayUntil(() => second.IsOver);
        Show.Play(.5f);

        Assert.Equal((-2, "idle"), (Bot.Object.Position.X, Bot.Doing));
        // Standing, it faces front again, which is more than a tenth wider than the profile
        // measured on the way.
        Assert.True(Bot.Bounds.Width > profile * 1.1f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_pause_stops_it_unless_it_is_unscaled(bool unscaled)
    {
        (Bot.Unscaled, Clock.Scale) = (unscaled, 0);
        // The hop does not end the walk: under a pause both beats have to be still open after two
        // seconds.
        Beat[] beats = [Bot.WalkTo(Vector2.UnitX), Bot.Play("hop")];

        Show.Play(2);

        Assert.All(beats, beat => Assert.Equal(unscaled, beat.IsOver));
    }

    [Fact]
    public void It_is_seen_and_touched_where_its_object_puts_it_in_its_costume()
    {
        (Bot.Object.Position, Bot.Object.LocalScale) = (new Vector3(3, -2, 0), new Vector3(2));
        Bot.Wear("teal");
        Show.Step();
        var belly = Bot.PlaceOf("body") + new Vector2(0, .15f);

        // World points become pixels at 120 to the unit from the middle of the screen, so this
        // takes a tiny picture of the belly.
        using var picture = Capture.OfScreen(Box.Around(Screen.Size / 2 + belly * 120, new Vector2(2)));

        Assert.True(picture[0, 0].G > picture[0, 0].R * 1.5f);
        Assert.True(Bot.HasPaperAt(belly) && Bot.Bounds.Contains(belly));
        // The corner lies within the bounds but beside the paper, so a mere test of the box would
        // fail here.
        Assert.False(Bot.HasPaperAt(Bot.Bounds.Max - new Vector2(.1f)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_is_pinned_to_a_part_goes_with_it_also_into_profile(bool facesLeft)
    {
        var pellix = Stand(Pellix.Front);
        pellix.FacesLeft = facesLeft;
        // The key hangs one unit below the pin, so it swings when the arm turns and shows rotation
        // as well as position.
        var key = new StageObject("Key", pellix.Pin("armR")) { LocalPosition = new Vector3(0, -1, 0) };
        var hanging = key.Position;

        pellix.Play("wave");
        Show.Play(.9f);
        Assert.True(key.Position.Y > hanging.Y + 1);
        // Facing left mirrors the pin too, so the raised key comes to the other side of the
        // middle.
        Assert.Equal(facesLeft, key.Position.X < 0);

        pellix.Play("walk");
        Show.Play(1);
        // Walking shows the profile; the pin has to follow the part of the same name there.
        Assert.InRange(Vector2.Distance(pellix.PlaceOf("armR"), key.Parent!.Position.AsVector2()), 0, .001f);
    }

    [Fact]
    public void Its_curl_trails_behind_when_it_is_carried_off_and_then_settles()
    {
        // The second bot stays put and shows how its curl leans at rest, which the first is
        // compared with in the end.
        var (carried, standing) = (Bot.Pin("curl"), Stand(Bots.Front).Pin("curl"));
        Bot.MoveTo(new Vector2(3, 0), .5f).Eased(Ease.InQuad);

        Show.Play(.3f);
        Assert.InRange(Lean(carried), 15, 60);

        Show.Play(3);
        Assert.Equal(Lean(standing), Lean(carried), 12f);

        // Brings an angle into -180 to 180, so 350 counts as a lean of -10.
        static float Lean(StageObject pin) => (pin.Angle + 180) % 360 - 180;
    }

    [Fact]
    public void It_blinks_by_dice_that_leave_the_games_own_alone()
    {
        Chance.Reseed(5);
        var eyes = Watch(12, () => Bot.LookOf("eyes"));

        Assert.InRange(eyes.Count(look => look == "shut"), 10, 70);
        // The first number after seeding is still to come, so twelve seconds of blinking took none
        // from Chance.
        Assert.Equal(new Random(5).NextSingle(), Chance.Value);
    }

    [Fact]
    public void Its_mouth_opens_and_closes_with_a_recorded_line()
    {
        var line = SoundClip.At("Lines/accent-selection-view-accent-sample-1.ogg");
        Bot.Object.Hold(line);
        Bot.Voice = Bot.Object.Add(new SoundSource());
        Bot.Voice.Play(line);

        var mouths = Watch(line.Length, () => Bot.LookOf("mouth"));
        Show.Play(.3f);

        // At least half of the frames talk, but not all, so the mouth has to close within the line
        // as well.
        Assert.InRange(mouths.Count(look => look == "talk"), mouths.Count / 2, mouths.Count - 1);
        Assert.Equal("smile", Bot.LookOf("mouth"));
    }

    [Fact]
    public void Wrong_names_are_errors_that_stop_no_story()
    {
        // Only the unknown word of the costume is reported. The unknown motion gives a beat that
        // is over at once, so a story waiting for it goes on.
        var beat = Bot.Wear("teal topper").Play("juggle");

        Assert.True(beat.IsOver);
        Assert.Collection(
            Show.Take(Severity.Error),
            e => Assert.Contains("topper", e),
            e => Assert.Contains("juggle", e)
        );
    }

    [Fact]
    public void A_frame_of_its_life_allocates_nothing()
    {
        Bot.Pin("armR");
        Bot.Play("walk");
        // Lets the first second pass uncounted, so that what is made once at the start does not
        // count as garbage.
        Show.Play(1);

        Assert.Equal(0, Garbage.Of(() => Show.Play(5)));
    }

    [Fact]
    public void A_nudged_prop_wobbles_and_comes_to_rest_as_it_stood()
    {
        var prop = new StageObject("Sign") { LocalAngle = 30 }.Add(new Springy());

        prop.Nudge();
        var angles = Watch(4, () => prop.Object.Angle);

        // It has to swing to both sides of 30, its own angle, and the last check wants it back
        // there and not at 0.
        Assert.True(angles.Min() < 27 && angles.Max() > 31);
        Assert.Equal(30, angles[^1], .01f);
    }
}
