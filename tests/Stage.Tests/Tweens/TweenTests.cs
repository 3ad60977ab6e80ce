namespace Corvanta.Stage.Tests;

public sealed class TweenTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly StageObject ball = new("ball");
    readonly List<string> diary = [];

    enum Hint
    {
        Pulse = 1,
    }

    public void Dispose() => show.Dispose();

    [Fact]
    public void A_tween_takes_its_time_and_ends_exactly_on_its_goal()
    {
        ball.Position = new Vector3(0.1f, 0.7f, 3);
        var move = Noted(ball.MoveTo(new Vector2(1e-3f, 7.3f), 0.5f).Eased(Ease.OutBack));

        Assert.Equal(30, show.PlayUntil(() => move.IsOver));
        Assert.Equal(new Vector3(1e-3f, 7.3f, 3), ball.Position);
        Assert.Equal(["complete", "over"], diary);
    }

    [Fact]
    public void One_of_no_length_acts_inside_the_call_and_calls_back_in_its_turn()
    {
        Noted(ball.MoveXTo(4, 0));
        Assert.Equal((4, 0), (ball.Position.X, diary.Count));

        show.Step();
        Assert.Equal(["complete", "over"], diary);

        ball.MoveXTo(9, 0).After(1);
        show.Play(0.9f);
        Assert.Equal(4, ball.Position.X);
        show.Play(0.1f);
        Assert.Equal(9, ball.Position.X);
    }

    [Theory]
    [InlineData("again", 2.25f, 1, 4)]
    [InlineData("there and back", 1.25f, 3, 4)]
    [InlineData("adding up", 2.25f, 9, 12)]
    [InlineData("at speed", 0.25f, 2, 4)]
    [InlineData("delayed", 1.25f, 1, 4)]
    public void Its_manner_says_where_it_is_and_where_it_ends(string manner, float time, float then, float end)
    {
        var move = ball.MoveXTo(4, manner == "at speed" ? 0 : 1).Eased(Ease.Linear);
        _ = manner switch
        {
            "again" => move.Times(3),
            "there and back" => move.Times(3).ThereAndBack(),
            "adding up" => move.Times(3).AddingUp(),
            "at speed" => move.AtSpeed(8),
            _ => move.After(1),
        };

        show.Play(time);
        Assert.Equal(then, ball.Position.X, 0.001);
        show.PlayUntil(() => move.IsOver);
        Assert.Equal(end, ball.Position.X);
    }

    [Fact]
    public void The_later_of_two_wins_but_axes_and_nudges_combine()
    {
        var cork = new StageObject("cork");
        ball.MoveXTo(100, 1);
        ball.MoveYTo(5, 1);
        ball.MoveXTo(-2, 1);
        cork.NudgeBy(new Vector2(1, 0), 1);
        cork.NudgeBy(new Vector2(2, 3), 0.5f);

        show.Play(1);

        Assert.Equal(new Vector3(-2, 5, 0), ball.Position);
        Assert.Equal(0, Vector3.Distance(new Vector3(3, 3, 0), cork.Position), 0.0001);
    }

    [Fact]
    public void A_turn_goes_the_shortest_way_unless_it_is_counted_out()
    {
        var wheel = new StageObject("wheel");
        ball.LocalAngle = 350;
        ball.TurnTo(30, 1).Eased(Ease.Linear);
        wheel.TurnBy(540, 1).Eased(Ease.Linear);

        show.Play(0.5f);

        Assert.Equal(10, ball.LocalAngle, 0.01);
        Assert.Equal(270, wheel.LocalAngle, 0.01);
    }

    [Fact]
    public void A_killed_tween_and_one_whose_target_is_destroyed_let_their_waiters_go_on()
    {
        var doomed = new StageObject("doomed");
        var killed = Noted(ball.MoveXTo(10, 1).Eased(Ease.Linear));
        var waiters = new[] { killed.AsTask(), Noted(doomed.ScaleTo(2, 1).Forever()).AsTask() };
        show.Play(0.5f);

        killed.Kill();
        killed.Kill();
        killed.Complete();
        doomed.Destroy();
        show.Step();

        Assert.All(waiters, waiter => Assert.True(waiter.IsCompleted));
        Assert.Equal(["over", "over"], diary);
        Assert.Equal(5, ball.Position.X, 0.001);
        Assert.Equal(0, Theatre.Keep<TweenDesk>().Running.Count);
    }

    [Fact]
    public void What_swings_again_before_it_has_come_back_comes_back_to_where_it_was()
    {
        ball.Position = new Vector3(3, 1, 0);
        ball.LocalScale = new Vector3(2, -1, 1);
        ball.MoveXTo(7, 2);
        for (var tap = 0; tap < 14; tap++)
        {
            ball.ScaleBy(1.1f, 0.2f).ThereAndBack();
            ball.ScaleXTo(1.8f, 0.1f).ThereAndBack();
            ball.TurnTo(-20, 0.2f).ThereAndBack().After(0.1f);
            ball.MoveYTo(2, 0.2f).ThereAndBack();
            show.Play(0.13f);
            Assert.InRange(-ball.LocalScale.Y, 1, 1.1f);
            Assert.InRange(Angles.Between(ball.LocalAngle, 0), 0, 20.01f);
        }
        show.Play(1);

        Assert.Equal((new Vector3(2, -1, 1), 0), (ball.LocalScale, ball.LocalAngle));
        Assert.Equal(new Vector3(7, 1, 0), ball.Position);
    }

    [Fact]
    public void What_is_not_on_the_stage_yet_may_change_while_something_swings()
    {
        var lamp = new Lamp();
        var tint = lamp.TintTo(Rgba.Black, 1);
        ball.ScaleYTo(0.5f, 0.2f).ThereAndBack();
        show.Play(0.1f);

        Assert.Contains(tint, Tweens.In(Scenes.Active));
        Assert.InRange(ball.LocalScale.Y, 0.5f, 0.9f);
    }

    [Fact]
    public void Completing_jumps_to_the_end_and_an_endless_pulse_to_its_rest()
    {
        Noted(ball.MoveXTo(10, 1).After(5));
        ball.ScaleTo(2, 1).ThereAndBack().Forever();
        show.Play(2.5f);

        Tweens.Of(ball).Complete();

        Assert.Equal((10, Vector3.One), (ball.Position.X, ball.LocalScale));
        Assert.Equal(["complete", "over"], diary);
    }

    [Fact]
    public void An_id_counts_only_with_its_type_and_within_its_scope()
    {
        var (here, there) = (Scenes.CreateEmpty("here"), Scenes.CreateEmpty("there"));
        var stranger = new StageObject("stranger");
        ball.MoveToScene(here);
        stranger.MoveToScene(there);
        Tween[] tweens =
        [
            Tween.Rest(ball, 9).Named(1),
            Tween.Rest(ball, 9).Named(Hint.Pulse),
            Tween.Rest(stranger, 9).Named(1),
            Tween.Rest(ball, 9).Named(1).InGroup("clocks"),
        ];

        Tweens.In(here).Named(1).Kill();
        Assert.Equal([true, false, false, false], tweens.Select(tween => tween.IsOver));
        Tweens.In(here).Kill();
        Assert.Equal([true, true, false, false], tweens.Select(tween => tween.IsOver));
        Tweens.In("clocks").Kill();
        Assert.Equal([true, true, false, true], tweens.Select(tween => tween.IsOver));
    }

    [Fact]
    public void In_a_pause_only_unscaled_tweens_go_on()
    {
        var lamp = ball.Add(new Lamp());
        ball.MoveXTo(4, 1);
        lamp.FadeTo(0.25f, 1).Unscaled();

        Clock.Scale = 0;
        show.Play(2);

        Assert.Equal((0, Rgba.White with { A = 0.25f }), (ball.Position.X, lamp.Colour));
    }

    [Fact]
    public void A_failing_tween_is_logged_once_and_ends_alone()
    {
        var broken = Tween.Over(ball, 1, _ => throw new InvalidOperationException("snapped"));
        ball.MoveXTo(4, 1);

        show.Play(1);

        Assert.Contains("snapped", Assert.Single(show.Take(Severity.Error)));
        Assert.Equal((true, 4), (broken.IsOver, ball.Position.X));
    }

    [Fact]
    public void However_a_child_drums_on_it_a_thing_comes_to_rest_where_it_belongs()
    {
        ball.ScaleTo(2, 0.4f);
        var (largest, furthest) = (0f, 0f);
        for (var tap = 0; tap < 12; tap++)
        {
            ball.PunchScale(0.2f, 0.5f);
            ball.ShakeTurn(10, 0.5f);
            var shake = ball.Shake(0.3f, 0.5f);
            show.Step(7);
            (largest, furthest) = (Math.Max(largest, ball.LocalScale.X), Math.Max(furthest, ball.Position.Length()));
            if (tap % 3 == 0)
                shake.Kill();
        }
        show.Play(1);

        Assert.True(largest > 2.1f && furthest > 0.1f);
        Assert.Equal((Vector3.Zero, new Vector3(2, 2, 1), 0), (ball.Position, ball.LocalScale, ball.LocalAngle));
    }

    [Fact]
    public void A_thing_that_wobbles_while_it_is_turned_round_keeps_its_height()
    {
        ball.PunchScale(-0.1f, 0.5f);
        ball.ScaleXTo(0, 0.2f).Then(ball.ScaleXTo(1, 0.2f));

        show.Play(1);

        Assert.Equal(Vector3.One, ball.LocalScale);
    }

    [Fact]
    public void A_jump_arcs_above_the_straight_way()
    {
        ball.JumpTo(new Vector2(8, 4), height: 3, seconds: 1, hops: 2);

        show.Play(0.25f);
        Assert.Equal(4, ball.Position.Y, 0.001);
        show.Play(0.75f);
        Assert.Equal(new Vector3(8, 4, 0), ball.Position);
    }

    [Fact]
    public void Whoever_jumps_again_and_again_comes_down_where_it_stood()
    {
        for (var jump = 0; jump < 5; jump++)
        {
            ball.JumpUp(height: 1, seconds: 0.5f);
            show.Play(0.2f);
            Assert.True(ball.Position.Y > 0.5f);
        }
        show.Play(0.5f);

        Assert.Equal(0, ball.Position.Y, 0.001);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-1)]
    public void A_journey_passes_each_waypoint_at_an_even_pace(float startX)
    {
        Vector2[] waypoints = [new(0, 0), new(1, 1), new(6, 2), new(8, 0)];
        ball.Position = new Vector3(startX, 0, 0);
        var misses = new List<float>();
        var journey = ball.MoveAlong(waypoints, reached: Measure).AtSpeed(3).Eased(Ease.Linear);

        var strides = new List<float>();
        for (var was = ball.Position; !journey.IsOver; was = ball.Position)
        {
            show.Step();
            strides.Add(Vector3.Distance(was, ball.Position));
        }

        Assert.Equal(4, misses.Count(miss => miss < 0.06f));
        Assert.All(strides.SkipLast(1), stride => Assert.Equal(0.05, stride, 0.004));
        Assert.Equal(new Vector3(8, 0, 0), ball.Position);

        void Measure(int index) => misses.Add(Vector2.Distance(waypoints[index], ball.Position.AsVector2()));
    }

    [Fact]
    public void Its_pace_changes_halts_and_turns_round_on_the_way()
    {
        var steps = 0;
        var move = Noted(ball.MoveXTo(4, 4).Eased(Ease.Linear)).Meanwhile(() => steps++);

        foreach (var (pace, seconds, x) in new[] { (1f, 1f, 1f), (2, 0.5f, 2), (0, 5, 2), (-1, 1, 1), (-1, 5, 0) })
        {
            move.Pace = pace;
            show.Play(seconds);
            Assert.Equal(x, ball.Position.X, 0.001);
        }
        Assert.Equal((false, 0, 210), (move.IsOver, move.Progress, steps));

        move.Pace = 1;
        show.Play(4);
        Assert.Equal(4, ball.Position.X);
        Assert.Equal(["complete", "over"], diary);
    }

    [Fact]
    public void A_traveller_looks_where_it_goes_also_on_the_way_back()
    {
        var way = Route.Straight(Vector3.Zero, new(4, 0, 0), new(4, 4, 0));
        var walk = ball.MoveAlong(way, 2, front: 90).Eased(Ease.Linear).ThereAndBack();

        foreach (var angle in new[] { 270, 0, 180, 90 })
        {
            show.Play(0.5f);
            Assert.Equal(0, Angles.Between(angle, ball.Angle), 0.1);
            show.Play(0.5f);
        }
        Assert.True(walk.IsOver);

        walk.Rewind();
        Assert.Equal(0, ball.Angle);
    }

    Tween Noted(Tween tween) => tween.Then(() => diary.Add("complete")).Finally(() => diary.Add("over"));
}
