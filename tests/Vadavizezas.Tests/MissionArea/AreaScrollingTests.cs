/*
 * Scrolls a mission area by finger, by itself and by a hint, and compares where its layers come to
 * rest. The outing owns the rehearsal, the finger, the scroller and the door. A test pulls or
 * flings, lets frames play, and reads the ground's position from outing.X. The ground can go from
 * -80 to 80, and 720 pixels of pull move it by 6.
 */
using Corvanta.MissionArea;

namespace Corvanta.Vadavizezas.Tests;

public sealed class AreaScrollingTests : IDisposable
{
    readonly Outing outing = new();

    Rehearsal Show => outing.Show;

    public void Dispose() => outing.Dispose();

    [Fact]
    public void The_ground_stays_under_a_resting_finger_and_the_other_depths_move_at_their_rates()
    {
        var start = outing.X;
        outing.Pull(-720);
        // The finger rests before it lets go. Without that the pull would end with speed and the
        // ground would glide on past -6.
        Show.Play(0.5f);
        outing.Finger.Release();
        Show.Play(1);

        Assert.Equal(-6, outing.X - start, 0.1f);
        // For 6 of the ground the foreground moves 10 and the background 2.
        Assert.Equal(-10, outing.Manager.foreLayer.Object.Position.X - start, 0.2f);
        Assert.Equal(-2, outing.Manager.backLayer.Object.Position.X - start, 0.1f);
    }

    [Fact]
    public void A_fling_glides_on_until_a_finger_catches_it()
    {
        // The same way as a slow pull but in ten frames, so that speed is left at the release.
        outing.Pull(-720, frames: 10);
        outing.Finger.Release();
        var letGo = outing.X;
        Show.Play(0.2f);
        Assert.True(outing.X < letGo - 3);

        outing.Finger.Press(new Vector2(960, 1000));
        Show.Play(0.3f);
        var caught = outing.X;
        Show.Play(0.3f);
        Assert.Equal(caught, outing.X, 0.01f);
    }

    /// <summary>
    /// 1200 pixels would carry the ground 10 further, from 79 to 89. Beyond the end at 80 it gives
    /// way by little more than 1.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void An_end_resists_tells_once_and_springs_back(int side)
    {
        var reached = new List<bool>();
        outing.Scroller.EndReached += reached.Add;
        outing.Scroller.MoveToPosition(79 * side);
        outing.Pull(1200 * side);
        Assert.InRange(outing.X * side, 80.1f, 81.01f);

        outing.Finger.Release();
        Show.Play(1.5f);
        Assert.Equal(80 * side, outing.X, 0.01f);
        // The end is told once, although the ground is held beyond it and then springs back. True
        // stands for the positive side.
        Assert.Equal([side > 0], reached);
    }

    [Fact]
    public void Nothing_moves_while_the_gate_is_closed_or_scrolling_is_off_or_refused()
    {
        var start = outing.X;
        // Each call shuts a different gate: all input, scrolling, the pause and the user's
        // permission.
        PullWhile(InputController.DisableInput, InputController.EnableInput);
        PullWhile(() => outing.Scroller.DisableScrolling(), outing.Scroller.EnableScrolling);
        PullWhile(() => outing.Scroller.Pause = true, () => outing.Scroller.Pause = false);
        PullWhile(() => BackgroundScroller.ShouldPerformUserScroll = () => false, () => { });
        Assert.Equal(start, outing.X);

        void PullWhile(Action begin, Action end)
        {
            begin();
            outing.Pull(-500);
            outing.Finger.Release();
            // The release is played through while the gate is still shut, so that no leftover
            // speed moves the ground once it opens.
            Show.Step();
            end();
        }
    }

    [Fact]
    public void Scrolls_by_themselves_end_on_their_target()
    {
        // 0.51 seconds are not a whole number of frames, so the last step has to land on the
        // target and not run past it.
        var timed = outing.Scroller.StartRoutine(outing.Scroller.ScrollToPositionInDuration(20, 0.51f));
        Show.PlayUntil(() => !timed.IsRunning);
        Assert.Equal(20, outing.X, 0.001f);

        var even = outing.Scroller.StartRoutine(outing.Scroller.ScrollToPosition(23.3f));
        Show.PlayUntil(() => !even.IsRunning);
        Assert.Equal(23.3f, outing.X, 0.002f);
    }

    [Fact]
    public void A_glide_makes_no_garbage()
    {
        outing.Pull(-720, frames: 10);
        outing.Finger.Release();
        // The first frames of the glide are left out, and only the five after them are measured.
        Show.Step(3);
        Assert.Equal(0, Garbage.Of(() => Show.Step(5)));
    }

    [Fact]
    public void A_hand_drags_towards_the_middle_when_the_child_has_long_been_idle()
    {
        var hint = new StageObject("Hint").Add(new ScaffoldingHandler(outing.Scroller, FUEHand.Create()));
        // The waiting time is read from the settings, so the steps below hold for another delay
        // too.
        var (start, patience) = (outing.X, outing.Scroller.VariableSettings.DelayBeforeScrollHint);
        hint.StartRoutine(hint.HandleScaffolding());
        Show.Play(patience - 2);
        // The tap begins the wait anew. One second less than the delay after it, the hint must
        // still be away, although far more time has passed since the start.
        outing.Finger.Tap(new Vector2(300, 1000));
        Show.Play(patience - 1);
        Assert.False(hint.ScaffoldingActive);

        Show.PlayUntil(() => hint.ScaffoldingActive, atMost: 2);
        Show.PlayUntil(() => !hint.ScaffoldingActive);
        // The hint really moves the ground, by 4, and leaves it there.
        Assert.Equal(start - 4, outing.X, 0.01f);
    }

    [Fact]
    public void The_fifth_pull_at_one_end_asks_for_help()
    {
        var (ends, asked) = (new ScreenBoundsEventDispatcher(), new List<bool>());
        ends.HelpWanted += asked.Add;
        ends.UpdateBoundDragCounts(left: false, right: true);
        // The fifth pull asks for help and sets the count of that side to zero, so the sixth makes
        // it 1. The other side keeps its own count of 1.
        for (var pull = 0; pull < 6; pull++)
            ends.UpdateBoundDragCounts(left: true, right: false);
        Assert.Equal([true], asked);
        Assert.Equal((1, 1), (ends.LeftBoundDragCount, ends.RightBoundDragCount));
    }

    [Fact]
    public void The_pretend_child_drags_to_what_is_sought()
    {
        outing.Show.Write("HomeRoom", () => new StageObject("End").Add(Cue.End()));
        // The door starts out of place, so the player has to scroll towards what is sought before
        // it can tap it.
        outing.Scroller.MoveToPosition(30);
        outing.Scroller.Sought = () => outing.Door;
        outing.Door.Interactable.Role = CueRole.Wanted;
        Show.LetPlay(Temper.Clever);
        Assert.True(Scenes.IsLoaded("HomeRoom"));
    }
}
