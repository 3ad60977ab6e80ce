using Corvanta.Dovodizudud.AnalyticsSystem;

namespace Corvanta.Dovodizudud.FrogChoir;

// The block calls for attention. A child who has never placed one is then shown how.
public sealed partial class FrogChoirManager
{
    Routine? hints;
    bool hasHinted;

    internal void StartTimerIdle()
    {
        StopIdleTimer();
        if (CurrentState == GameState.GAME_PLAY)
            hints = StartRoutine(PlayIdleScaffolding(waiting!));
    }

    internal void StopIdleTimer() => hints?.Stop();

    internal void ResetCounterIdle() => hasHinted = false;

    Story PlayIdleScaffolding(IceBlock block)
    {
        var tuning = VariableSettings;
        do
        {
            yield return Wait.For(
                Yearn(
                    block,
                    hasHinted ? tuning.ContinualVisualHintDelay_VisualHint : tuning.InitialVisualHintDelay_VisualHint
                )
            );
            hasHinted = true;
            Lesson.GameData.ApplyTutorialShown();
            conductor.Play("point");
            yield return Wait.For(block.ScaleUpAndDown());
        } while (hasPlacedOne);

        yield return Wait.For(Yearn(block, tuning.MechanicScaffoldingDelay_MechanicScaffolding));
        StartRoutine(MechanicScaffoldingFlow(block, Choir.Silhouettes[Choir.Placed]));
    }

    /// <summary>For so many seconds, the singer reaches for its place now and then, and the place stirs.</summary>
    Story Yearn(IceBlock block, float seconds)
    {
        var (end, place) = (Wait.Seconds(seconds), Choir.Silhouettes[Choir.Placed]);
        block.Seal.Watched = place;
        try
        {
            for (var pause = 0.4f; !end.IsOver; pause = 3)
            {
                yield return Wait.Any(end, Wait.Seconds(pause));
                if (end.IsOver)
                    break;
                place.Beckon();
                yield return Wait.Any(end, block.Seal.Actor.Play("reach"));
            }
        }
        finally
        {
            block.Seal.Watched = null;
        }
    }

    Story MechanicScaffoldingFlow(IceBlock block, Silhouette place)
    {
        CurrentState = GameState.SCAFFOLDING;
        var goal = place.Object.Position.AsVector2();
        place.HighlightColor();
        block.Seal.IsCarried = true;
        var showing = Hand.Drag(block, to: goal, seconds: 1, moved: block.CarryTo);
        yield return Wait.Until(() =>
            showing.IsOver || Vector2.Distance(block.Object.Position.AsVector2(), goal) < 0.01f
        );
        block.Seal.IsCarried = false;
        yield return Wait.For(block.Land());
        place.NormalColor();
        block.Seal.Actor.Play("glad");
        yield return Wait.All(
            showing,
            Wait.Seconds(VariableSettings.DelayBeforeIceBlockFades_MechanicScaffolding + 1.3f)
        );

        yield return block.Resize(0, 0.5f).Eased(Ease.InBack);
        if (GameType == GameTypes.ROBOT)
            block.Object.Position = new Vector3(block.Home, 0);
        yield return Wait.All(block.Resize(1, 0.5f), GameType == GameTypes.ROBOT ? Wait.Frame : SlideIn(block));
        SetState(GameState.GAME_PLAY);
    }
}
