/*
 * Tries out the guidance parts by putting them on the stage itself and starting them by hand. The
 * constructor opens the first mission area and waits for the choice of a pouch, where nothing else
 * moves, so that each change of position comes from the part under test. Both tests note a
 * movement while it is going on and then check that everything is back at its start.
 */
using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;

namespace Corvanta.Game.Tests;

/// <summary>What a scene of the opening may use, and none does at present.</summary>
public sealed class GuidanceTests : IDisposable
{
    readonly GameRehearsal game = new();

    public GuidanceTests()
    {
        game.Open(OEDataUtility.OE_MISSIONAREA_1);
        // Nobody moves while the pouches wait.
        game.Show.PlayUntil(() =>
            TimelineStateMachine.Instance?.currentState == TimelineStateMachine.GameState.PouchSelection
        );
        game.Show.Play(1);
    }

    static OEMissionAreaBindings Bindings => Find.First<OEMissionAreaBindings>()!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_hills_are_dragged_for_a_child_who_does_not_and_slip_back()
    {
        var (scroller, robin) = (Bindings.BackgroundScroller, Bindings.Robin);
        // The hand is found even while it is inactive.
        var hand = scroller.Object.Add(
            new OEScaffoldingHandController(Find.First<FUEHand>(includeInactive: true)!, scroller)
        );
        var invitation = scroller.Object.Add(new ScrollInvitation(scroller, hand, new()));
        // Remembered before the routine starts, because both the way out and the way back are
        // measured from here.
        var (hills, friend) = (scroller.Manager.BasePostion.X, robin.Object.Position.X);

        var inviting = invitation.StartRoutine(invitation.PlayerInteractionScrolling(robin));
        game.Show.PlayUntil(() => hills - scroller.Manager.BasePostion.X > 4.9f);
        // The friend has to move along with the hills: once they are more than 4.9 to the left, it
        // must be 4.8 to 5.1 to the left as well.
        Assert.InRange(friend - robin.Object.Position.X, 4.8f, 5.1f);

        game.Show.PlayUntil(() => !inviting.IsRunning);
        Assert.Equal(hills, scroller.Manager.BasePostion.X, 0.01f);
        Assert.Equal(friend, robin.Object.Position.X, 0.01f);
    }

    [Fact]
    public void A_bot_peeps_out_and_is_back_where_it_was()
    {
        var animator = new StageObject("Bot").Put("Figure", new Animator(Dovodizudud.BotSystem.BotFigure.Searching));
        // The controller sits on the parent, "Bot", and not on the figure that carries the
        // animator. It is therefore the parent's height that rises and falls below.
        var bot = animator.Object.Parent!.Add(new OEBotAnimationController(animator, new()));
        var isBack = false;

        bot.PeepOut(2, () => isBack = true);
        game.Show.PlayUntil(() => bot.Object.Position.Y > 1.9f);
        Assert.True(bot.IsPeeping);
        // The callback has to come after the way down, since the position is checked as soon as it
        // has been called.
        game.Show.PlayUntil(() => isBack);

        Assert.Equal(0, bot.Object.Position.Y, 0.01f);
        Assert.False(bot.IsPeeping);
    }
}
