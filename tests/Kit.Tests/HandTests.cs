using Corvanta.Look;

namespace Corvanta.Kit.Tests;

public sealed class HandTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly StageObject bell;
    readonly FUEHand hand;
    string heard = "";

    public HandTests()
    {
        show.Write("Game", () => { }, FUEHand.Template);
        show.Open("Game");
        bell = new StageObject("bell") { Position = new Vector3(2, 4, 0) };
        hand = FUEHand.Create();
        hand.callActionTapEvent += () => heard += "tap ";
        hand.callActionStartDragEvent += () => heard += "grip ";
        hand.callActionEndAnimationEvent += () => heard += "end ";
    }

    Actor Paper => hand.Object.GetInChildren<Actor>()!;

    public void Dispose() => show.Dispose();

    [Fact]
    public void A_tap_speaks_touches_its_target_with_the_stick_below_the_stage_and_leaves()
    {
        Assert.False(Paper.IsInView);
        var shown = hand.Tap(bell, () => heard += "touched ");
        show.PlayUntil(() => heard != "");
        Assert.True(Paper.HasPaperAt(new Vector2(2, 4)));
        Assert.True(Paper.Bounds.Min.Y < -5);
        Assert.Contains("fue-hand-tap", hand.audioSource.Clip!.Name);

        show.PlayUntil(() => shown.IsOver);
        Assert.Equal("tap touched end ", heard);
        Assert.False(Paper.IsInView);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_is_only_shown_to_be_tapped_gives_in_unless_it_has_an_answer_of_its_own(bool hasOwn)
    {
        var largest = 1f;
        var shown = hand.Tap(bell, hasOwn ? () => heard += "touched " : null);
        show.PlayUntil(() =>
        {
            largest = Math.Max(largest, bell.LocalScale.X);
            return shown.IsOver;
        });
        Assert.Equal(!hasOwn, largest > 1.05f);
        Assert.Equal(Vector3.One, bell.LocalScale);
    }

    [Fact]
    public void The_finger_stays_down_however_long_a_drag_takes()
    {
        var last = Vector2.Zero;
        var shown = hand.Drag(bell, new Vector2(-3, 0), seconds: 12, at => last = at);
        show.Play(12);
        Assert.Equal("grip ", heard);
        Assert.True(Paper.HasPaperAt(last));

        show.PlayUntil(() => shown.IsOver);
        Assert.Equal(0, Vector2.Distance(last, new Vector2(-3, 0)), 3);
        Assert.Equal("grip end ", heard);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_hand_that_is_sent_away_or_switched_off_lets_its_waiter_go_and_can_show_again(bool gently)
    {
        var moves = 0;
        var shown = hand.Trace(bell, [new(0, 0), new(0, 3), new(3, 3)], _ => moves++);
        show.PlayUntil(() => moves > 3);
        if (gently)
            hand.Hide();
        else
            hand.Object.IsOn = false;
        var before = moves;
        show.Play(0.5f);
        Assert.True(shown.IsOver);
        Assert.Equal(before, moves);
        Assert.False(Paper.IsInView);

        shown = hand.Tap(bell);
        show.PlayUntil(() => shown.IsOver);
        Assert.Equal("grip tap end ", heard);
    }
}
