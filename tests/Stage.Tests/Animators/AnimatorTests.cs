namespace Corvanta.Stage.Tests;

public sealed class AnimatorTests : IDisposable
{
    static readonly KeyedClip Idle = new KeyedClip("Idle").Y((0, 0), (1, 1), (2, 0)).Looping();
    static readonly KeyedClip Hop = new KeyedClip("Hop").Y((0, 4), (0.5f, 8, Ease.Linear));
    static readonly KeyedClip Fly = new KeyedClip("Fly").Y((0, 10)).Lasting(1).Looping();

    static readonly StateChart Bird = new StateChart()
        .State(Idle)
        .When("Flying", true, to: "Fly")
        .When("Mood", 2, to: "Hop")
        .And("Awake", true)
        .WhenAbove("Wind", 0.5f, to: "Fly", blend: 1)
        .Triggered(Hop)
        .Then("Idle")
        .Triggered(Fly)
        .PacedBy("Flap")
        .On("Land", to: "Idle");

    readonly Rehearsal show = new();
    readonly Animator bird = new StageObject("bird").Add(new Animator(Bird));

    float Height => bird.Object.Position.Y;

    public void Dispose() => show.Dispose();

    [Fact]
    public void A_trigger_acts_in_the_animation_stage_of_its_frame_without_blending()
    {
        var lengths = new List<float>();
        bird.StartRoutine(Watch());

        show.Step();

        Assert.Equal([2, 0.5f], lengths);
        Assert.True(Height >= 4);

        Story Watch()
        {
            yield return Wait.Frame;
            bird.Fire("Hop");
            lengths.Add(bird.StateLength);
            yield return Wait.EndOfFrame;
            lengths.Add(bird.StateLength);
        }
    }

    [Theory]
    [InlineData("nothing", 60)]
    [InlineData("half is enough", 30)]
    [InlineData("state left", 11)]
    [InlineData("controller removed", 10)]
    [InlineData("controller removed and given back", 10)]
    [InlineData("disabled", 10)]
    [InlineData("hidden", 10)]
    [InlineData("destroyed", 10)]
    public void The_wait_ends_after_one_pass_or_with_the_state_or_the_animator(string happening, int frames)
    {
        var wait = bird.Fire("Fly", until: happening == "half is enough" ? 0.5f : 1);
        show.Step(10);
        Assert.False(wait.IsOver);

        if (happening == "state left")
            bird.Fire("Land");
        if (happening.StartsWith("controller removed"))
            bird.Controller = null;
        if (happening.EndsWith("given back"))
            bird.Controller = Bird;
        bird.Enabled = happening != "disabled";
        bird.Object.IsOn = happening != "hidden";
        if (happening == "destroyed")
            bird.Object.Destroy();

        Assert.Equal(frames, 10 + show.PlayUntil(() => wait.IsOver));
    }

    [Fact]
    public void Values_open_ways_only_when_all_conditions_hold()
    {
        bird.Set("Mood", 2);
        bird.Set("Wind", 0.5f);
        bird.Set("Hop", true);
        bird.Fire("Fly");
        bird.Withdraw("Fly");
        show.Step();
        Assert.Equal("Idle", bird.StateName);

        bird.Set("Awake", true);
        show.Step();
        Assert.Equal("Hop", bird.StateName);

        bird.Set("Flying", true);
        show.Play(0.5f);
        Assert.Equal("Idle", bird.StateName);
        show.Step();
        Assert.Equal("Fly", bird.StateName);
    }

    [Fact]
    public void A_trigger_waits_for_a_way_that_uses_it()
    {
        bird.Fire("Land");
        show.Play(1);
        bird.Fire("Fly");
        show.Step(2);

        Assert.Equal(("Idle", false), (bird.StateName, bird.IsFired("Land")));
    }

    [Fact]
    public void Progress_counts_on_in_a_loop_and_stops_at_the_end_of_a_single_play()
    {
        bird.Set("Flap", 2f);
        bird.Speed = 1.25f;
        bird.Play("Fly");
        show.Play(1);
        Assert.Equal(2.5, bird.Progress, 0.001);

        bird.Controller = StateChart.Of(Idle, Hop);
        bird.Play("Hop", from: 0.75f);
        bird.Advance(0);
        Assert.Equal(7, Height);
        show.Play(1);
        Assert.Equal((1, 8), (bird.Progress, Height));
    }

    [Fact]
    public void An_authored_blend_leads_from_the_pose_it_finds()
    {
        bird.Set("Wind", 1f);

        show.Play(0.5f);

        Assert.Equal(5, Height, 0.001);
    }

    [Fact]
    public void Disabled_it_leaves_the_pose_to_code_and_hidden_it_begins_anew()
    {
        bird.Fire("Fly");
        show.Step();
        bird.Enabled = false;
        bird.Object.MoveYTo(-3);
        show.Play(1);
        Assert.Equal(-3, Height);

        bird.Enabled = true;
        show.Step();
        Assert.Equal(10, Height);

        bird.Object.IsOn = false;
        bird.Object.IsOn = true;
        show.Step();
        Assert.Equal("Idle", bird.StateName);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void In_a_pause_it_stands_unless_it_is_unscaled(bool unscaled, float progress)
    {
        bird.Unscaled = unscaled;
        Clock.Scale = 0;

        show.Play(2);

        Assert.Equal(progress, bird.Progress, 0.001);
    }

    [Fact]
    public void Events_come_once_a_pass_between_the_hooks_of_their_state()
    {
        var probe = bird.Object.Add(new Probe { Enabled = false });
        var song = new KeyedClip("Sing").Looping().Calling(0.1f, "Note", "la").Calling(0, "Note", "do").Lasting(0.2f);
        bird.Controller = new StateChart()
            .State(song)
            .Entered(_ => probe.Note("in"))
            .Left(_ => probe.Note("out"))
            .On("Hush", to: "Quiet")
            .State("Quiet");
        probe.Diary.Clear();

        show.Play(0.15f);
        bird.Advance(0.4f);
        bird.Fire("Hush");
        show.Play(1);

        Assert.Equal(" in do la do la do la out", string.Concat(probe.Diary));
    }

    [Fact]
    public void A_keyed_clip_moves_tints_and_switches_parts_by_path()
    {
        var lamp = new StageObject("Porch", bird.Object).Put("Lamp", new Lamp());
        var clip = new KeyedClip("Light")
            .Bool("Lit", (0, false), (1, true))
            .Part("Porch/Lamp")
            .Move((2, new Vector2(4, 0)))
            .Turn((0, 0), (2, 400))
            .Tint((0, Rgba.Black), (2, Rgba.White))
            .Shown((0, true), (1.5f, false));
        lamp.Object.LocalPosition = new Vector3(2, 0, 5);

        clip.Sample(bird.Object, 1);
        Assert.Equal((new Vector3(3, 0, 5), 0.5f), (lamp.Object.LocalPosition, lamp.Colour.R));
        Assert.Equal(200, lamp.Object.LocalAngle, 0.01);
        Assert.True(lamp.Object.IsOn && bird.Bool("Lit"));

        clip.Sample(bird.Object, 9);
        Assert.Equal((false, Rgba.White), (lamp.Object.IsOn, lamp.Colour));
    }

    [Fact]
    public void Wrong_wiring_is_reported_when_the_scene_opens()
    {
        var open = new KeyedClip("Open").Part("Leef").Turn((1, 80)).Calling(60, "ToString");
        show.Write("Hall", () => new StageObject("Door").Add(new Animator(new StateChart().State(open).Then("Shut"))));

        show.Open("Hall");

        Assert.Collection(
            show.Take(Severity.Error),
            fault => Assert.Contains("\"Shut\"", fault),
            fault => Assert.Contains("\"Leef\"", fault),
            fault => Assert.Contains("ToString", fault)
        );
    }

    [Fact]
    public void Wrong_names_in_play_are_reported_and_keep_nobody_waiting()
    {
        Assert.True(bird.Fire("Swim").IsOver && bird.Play("Swim").IsOver);
        Assert.Equal((0.5f, 0), (bird.ClipLength("Hop"), bird.ClipLength("Swim")));

        Assert.Equal((2, 1), (show.Take(Severity.Error).Count, show.Take(Severity.Warning).Count));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(0.5f, 5.5f)]
    [InlineData(1, 10)]
    [InlineData(-1, -8)]
    public void A_layer_goes_its_share_of_the_way_from_what_is_below(float weight, float height)
    {
        var layer = bird.Object.Add(new Animator(StateChart.Of(Fly)) { Weight = weight });
        show.Play(1);
        Assert.Equal(height, Height, 1);

        bird.Controller = null;
        show.Play(1);
        Assert.Equal(height, Height, 1);

        layer.Controller = null;
        Assert.Equal(1, Height, 1);
    }
}
