namespace Corvanta.Stage.Tests;

public sealed class SequenceTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly StageObject frog = new("frog");
    readonly List<string> diary = [];

    public void Dispose() => show.Dispose();

    [Fact]
    public void Members_play_at_their_times_and_start_from_what_is_left_to_them()
    {
        var dance = frog.MoveXTo(2, 0.5f)
            .With(frog.MoveYTo(1, 1))
            .Rest(0.5f)
            .Call(Note)
            .Then(frog.MoveYTo(7, 0))
            .Then(frog.MoveBy(new Vector2(3, 0), 0.5f))
            .At(0, Note)
            .Then(Note);
        Assert.Equal(Vector3.Zero, frog.Position);

        show.PlayUntil(() => dance.IsOver);

        Assert.Equal(["1: 0.1 0.0", "90: 2.0 1.0", "120: 5.0 7.0"], diary);
    }

    [Theory]
    [InlineData("again", 3, 2)]
    [InlineData("there and back", 0, 1)]
    [InlineData("adding up", 6, 2)]
    public void A_sequence_repeats_like_any_tween(string manner, float end, int calls)
    {
        var hops = new Sequence(frog)
            .Then(frog.MoveBy(Vector2.UnitX, 0.1f))
            .Call(Note)
            .Then(frog.MoveBy(2 * Vector2.UnitX, 0.1f))
            .Times(2);
        _ = manner switch
        {
            "there and back" => hops.ThereAndBack(),
            "adding up" => hops.AddingUp(),
            _ => hops,
        };

        Assert.Equal(24, show.PlayUntil(() => hops.IsOver));
        Assert.Equal((end, calls), (frog.Position.X, diary.Count));
    }

    [Fact]
    public void It_can_be_paused_rewound_and_used_again_after_its_end()
    {
        var hop = new Sequence(frog).Call(Note).Then(frog.MoveYTo(2, 0.5f)).Then(frog.MoveYTo(1, 0.5f)).Pause();
        show.Play(1);
        Assert.Empty(diary);

        hop.Play();
        show.Play(0.75f);
        hop.Rewind();
        show.Play(1);
        Assert.Equal((0, false), (frog.Position.Y, hop.IsOver));

        hop.Play().Complete();
        Assert.Equal((1, true), (frog.Position.Y, hop.IsOver));

        hop.Restart();
        Assert.Equal(60, show.PlayUntil(() => hop.IsOver));
        Assert.Equal((1, 3), (frog.Position.Y, diary.Count));
    }

    [Fact]
    public void A_destroyed_member_drops_out_and_a_call_may_kill_the_rest()
    {
        var fly = new StageObject("fly");
        var chase = new Sequence(frog).Then(fly.MoveXTo(9, 1).Finally(() => diary.Add("fly gone")));
        chase.Then(frog.MoveXTo(1, 1)).Call(chase.Kill).Call(Note).Then(frog.MoveXTo(5, 0)).Then(Note);
        fly.Destroy();

        show.Play(3);

        Assert.Equal((0, 1, true), (fly.Position.X, frog.Position.X, chase.IsOver));
        Assert.Equal(["fly gone"], diary);
    }

    void Note() => diary.Add($"{Clock.Frame}: {frog.Position.X:0.0} {frog.Position.Y:0.0}");
}
