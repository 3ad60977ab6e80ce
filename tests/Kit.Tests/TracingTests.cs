using Corvanta.Look.Cast;
using Corvanta.Look.Strokes;
using Corvanta.PerfectTracingTool;

namespace Corvanta.Kit.Tests;

public sealed class TracingTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly Finger finger;
    readonly PerfectTracingMain tracing = new(
        new() { Marker = () => new SpriteRenderer(TracingDots.Start) },
        new Vector2(11, 6)
    );
    int strays;

    public TracingTests()
    {
        finger = new Finger(show);
        show.Write(
            "Game",
            () => new StageObject("Tracing").Add(tracing),
            [.. PerfectTracingMain.Needs, FUEHand.Template]
        );
        show.Open("Game");
        tracing.ThisWordIsNotTracedAccurately += () => strays++;
    }

    public void Dispose() => show.Dispose();

    // The quickest finger is seen only now and then, the slowest creeps, and the shakiest is never where it should be.
    [Theory]
    [InlineData("quickest", 0.25f, 0)]
    [InlineData("slowest", 0.012f, 0.02f)]
    [InlineData("shakiest", 0.05f, 0.1f)]
    public void Every_character_is_traced_in_one_pass(string child, float stride, float tremble)
    {
        Assert.Equal(62, Letter.All.Count);
        var dice = new Random(1);
        foreach (var letter in Letter.All.Keys)
        {
            var done = tracing.InitTracing(new($"{letter}", []));
            while (tracing.Segment is { } segment)
            {
                var steps = 1 + (int)MathF.Ceiling(segment.Length / (6 * stride));
                finger.Press(At(segment.Tip));
                for (var i = 1; i <= steps; i++)
                    finger.MoveTo(At(segment.PointAt(segment.Length * i / steps) + Tremble()));
                finger.Release();
                show.Play(0.2f);
                Assert.True(tracing.Segment != segment, $"The {child} finger has not finished a stroke of {letter}.");
            }
            show.PlayUntil(() => done.IsOver, atMost: 2);
            Assert.True(strays == 0, $"The {child} finger has strayed from {letter}.");
        }
        Vector2 Tremble() => 6 * tremble * Angles.Direction(360 * dice.NextSingle());
    }

    [Fact]
    public void A_child_that_runs_ahead_is_caught_up_with_and_at_the_third_stray_the_stroke_ends_by_itself()
    {
        tracing.InitTracing(new("c", []));
        var stroke = tracing.Segment!;
        finger.Press(At(stroke.Tip));
        finger.MoveTo(At(stroke.PointAt(0.1f * stroke.Length)), 5);
        finger.MoveTo(At(stroke.PointAt(0.1f * stroke.Length) + new Vector2(1.5f, -2)), 5);
        finger.MoveTo(At(stroke.PointAt(0.5f * stroke.Length)), 10);
        Assert.InRange(stroke.Done / stroke.Length, 0.4f, 0.6f);
        finger.Release();
        Assert.Equal(1, strays);

        for (; strays < 3; finger.Release())
        {
            finger.Press(At(stroke.Tip));
            finger.MoveTo(At(new Vector2(6, 4)), 10);
        }
        show.Play(2);
        Assert.Null(tracing.Segment);
    }

    [Fact]
    public void Whoever_stops_to_think_writes_on()
    {
        tracing.InitTracing(new("l", []));
        var stroke = tracing.Segment!;
        var lifted = 0;
        tracing.OnTraceEnd += () => lifted++;
        finger.Press(At(stroke.Tip));
        for (var i = 1; i < 40; i++)
        {
            finger.MoveTo(At(stroke.PointAt(0.02f * i * stroke.Length)));
            if (i % 5 == 0)
                show.Play(2);
        }

        Assert.Equal(0, lifted);
    }

    [Fact]
    public void Whoever_goes_the_wrong_way_round_an_o_writes_nothing()
    {
        tracing.InitTracing(new("o", []));
        var stroke = tracing.Segment!;
        finger.Press(At(stroke.Tip));
        for (var i = 1; i <= 30; i++)
            finger.MoveTo(At(stroke.PointAt((1 - i / 40f) * stroke.Length)));
        finger.Release();

        Assert.InRange(stroke.Done / stroke.Length, 0, 0.1f);
    }

    [Fact]
    public void Three_taps_on_the_marker_lead_it_to_the_end_and_count_as_a_miss_but_ten_quick_ones_are_one()
    {
        tracing.InitTracing(new("c", []));
        for (var tap = 0; tap < 12; tap++)
        {
            Assert.NotNull(tracing.Segment);
            finger.Tap(At(tracing.Segment.Tip));
            show.Play(tap < 9 ? 0.15f : 1.5f);
        }
        show.Play(2);
        Assert.Null(tracing.Segment);
        Assert.Equal(1, strays);
    }

    [Fact]
    public void A_tap_on_its_end_writes_no_stroke()
    {
        tracing.InitTracing(new("l", []));
        var stroke = tracing.Segment!;
        finger.Tap(At(stroke.PointAt(stroke.Length)));
        show.Play(0.5f);
        Assert.Equal(0, stroke.Done);
    }

    [Fact]
    public void Taps_from_dot_to_dot_lead_the_marker_along_and_are_the_childs_own()
    {
        tracing.InitTracing(new("c", []));
        var stroke = tracing.Segment!;
        while (tracing.Segment != null)
        {
            var before = stroke.Done;
            finger.Tap(At(stroke.PointAt(before + 1.1f)));
            show.Play(0.5f);
            Assert.True(stroke.Done > before);
        }
        Assert.Equal(0, strays);
        Assert.False(tracing.HasGoneOnAlone);
    }

    [Fact]
    public void In_hard_lessons_an_unfinished_line_goes_back_each_time()
    {
        tracing.Options = new() { GoesBackOnLift = true };
        tracing.InitTracing(new("S", []));
        var stroke = tracing.Segment!;
        for (var time = 0; time < 2; time++)
        {
            TraceHalf();
            Assert.InRange(stroke.Done / stroke.Length, 0.4f, 0.6f);
            show.Play(3.5f);
            Assert.Equal(0, stroke.Done);
        }

        void TraceHalf()
        {
            finger.Press(At(stroke.Tip));
            for (var i = 1; i <= 10; i++)
                finger.MoveTo(At(stroke.PointAt(0.05f * i * stroke.Length)));
            finger.Release();
        }
    }

    [Fact]
    public void Strokes_are_traced_in_the_order_and_direction_of_writing()
    {
        var wrong = Letter.All.Values.Where(letter =>
            new TraceLayout([letter], 0.128f, 0.2f)
                .Place(0, 1)
                .Strokes.Zip(letter.Strokes)
                .Any(pair =>
                    Vector2.Distance(pair.First.DirectionAt(0), pair.Second.DirectionAt(0)) > 0.2f
                    || Math.Abs(pair.First.Length - pair.Second.Length) > 0.02f
                )
        );

        Assert.Equal("", string.Concat(wrong.Select(letter => letter.Character)));
    }

    [Theory]
    [InlineData("fix", Temper.Clever)]
    [InlineData("Kite", Temper.Clumsy)]
    [InlineData("HEAT", Temper.Clever)]
    [InlineData("sh", Temper.Clumsy)]
    public void The_pretend_child_traces_whole_words(string word, Temper temper)
    {
        tracing.InitTracing(new(word, []));
        tracing.ThisWordIsCompleted += () => new StageObject("End").Add(Cue.End());
        show.LetPlay(temper);
        Assert.Null(tracing.Segment);
    }

    Aim At(Vector2 place)
    {
        var world = tracing.Object.ToWorld(new Vector3(place, 0));
        return Aim.World(world.X, world.Y);
    }
}
