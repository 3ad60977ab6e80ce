using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;

namespace Corvanta.Attic.Tests;

/// <summary>What a scene of the opening may use, and none does at present.</summary>
public sealed class GuidanceTests : IDisposable
{
    readonly GameRehearsal game = new();
    readonly FirstAreaGuidance first;
    readonly OEMissionArea2 second;

    public GuidanceTests()
    {
        game.Open(OEDataUtility.OE_MISSIONAREA_1);
        // Nobody moves while the pouches wait.
        game.Show.PlayUntil(() =>
            TimelineStateMachine.Instance?.currentState == TimelineStateMachine.GameState.PouchSelection
        );
        game.Show.Play(1);
        var scroller = Bindings.BackgroundScroller;
        var hand = new OEScaffoldingHandController(Find.First<FUEHand>(includeInactive: true)!, scroller);
        first = scroller.Object.Add(
            new FirstAreaGuidance(Bindings, Find.First<Travellers>()!, scroller.Object.Add(hand))
        );
        second = scroller.Object.Add(
            new OEMissionArea2(Bindings, Find.First<MeadowWalk>()!, Find.First<OEMissionAreaBotTransitionController>()!)
        );
    }

    static OEMissionAreaBindings Bindings => Find.First<OEMissionAreaBindings>()!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_hills_are_dragged_for_a_child_who_does_not_and_slip_back()
    {
        var (scroller, robin) = (Bindings.BackgroundScroller, Bindings.Robin);
        var (hills, friend) = (scroller.Manager.BasePostion.X, robin.Object.Position.X);

        var inviting = first.StartRoutine(first.PlayerInteractionScrolling());
        game.Show.PlayUntil(() => hills - scroller.Manager.BasePostion.X > 4.9f);
        Assert.InRange(friend - robin.Object.Position.X, 4.8f, 5.1f);

        game.Show.PlayUntil(() => !inviting.IsRunning);
        Assert.Equal(hills, scroller.Manager.BasePostion.X, 0.01f);
        Assert.Equal(friend, robin.Object.Position.X, 0.01f);
    }

    [Fact]
    public void A_child_who_drags_need_not_wait()
    {
        var inviting = first.StartRoutine(first.PlayerInteractionScrolling());
        Drag();
        Assert.False(inviting.IsRunning);

        Find.First<ScatterbotEntries>()!.Hide(1);
        inviting = second.StartRoutine(second.PlayerInteractionScrolling());
        Drag();
        Drag();
        Assert.False(inviting.IsRunning);

        void Drag()
        {
            // Below the pouches.
            var finger = new Finger(game.Show);
            finger.Press(new Vector2(1700, 1100));
            finger.MoveTo(new Vector2(300, 1100), 40);
            finger.Release();
            game.Show.Play(1.5f);
        }
    }

    [Fact]
    public void Nobody_waits_for_ever_for_a_tap_or_a_drag()
    {
        var waiting = first.StartRoutine(first.WaitForBotTapInput());
        game.Show.PlayUntil(() => !waiting.IsRunning);

        Find.First<ScatterbotEntries>()!.Hide(1);
        game.Show.Play(0.1f);
        Assert.False(second.IsBot1Visible());
        waiting = second.StartRoutine(second.PlayerInteractionScrolling());
        game.Show.PlayUntil(() => !waiting.IsRunning);
        Assert.True(second.IsBot1Visible());
    }

    [Fact]
    public void Two_taps_on_a_bot_are_one_step()
    {
        var transition = Find.First<OEMissionAreaBotTransitionController>()!;
        var exploring = transition.Object.Add(new OEFreeExplorationController());
        var screen = transition.Object.Add(new OEMissionArea4_Screen5(exploring, transition));
        TimelineStateMachine.Instance!.SetCurrentState(TimelineStateMachine.GameState.Bot04Tappable);
        screen.StartRoutine(screen.RunWithoutBotCollection());

        transition.Figure.Touch.ForceTapByCode();
        transition.Figure.Touch.ForceTapByCode();

        Assert.Equal(
            (int)TimelineStateMachine.GameState.Bot04Tapped,
            OECheckpointController.Instance.GetSavedCheckpoint()
        );
    }

    [Fact]
    public void A_bot_peeps_out_and_is_back_where_it_was()
    {
        var animator = new StageObject("Bot").Put("Figure", new Animator(Dovodizudud.BotSystem.BotFigure.Searching));
        var bot = animator.Object.Parent!.Add(new OEBotAnimationController(animator, new()));
        var isBack = false;

        bot.PeepOut(2, () => isBack = true);
        game.Show.PlayUntil(() => bot.Object.Position.Y > 1.9f);
        Assert.True(bot.IsPeeping);
        game.Show.PlayUntil(() => isBack);

        Assert.Equal(0, bot.Object.Position.Y, 0.01f);
        Assert.False(bot.IsPeeping);
    }
}
