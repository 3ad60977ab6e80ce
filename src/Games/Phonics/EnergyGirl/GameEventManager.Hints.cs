using Corvanta.Dovodizudud.AnalyticsSystem;
using static Corvanta.Dovodizudud.EnergyGirl.AudioClips;

namespace Corvanta.Dovodizudud.EnergyGirl;

// She waves and asks for help. A child who has never flown her is then shown how, by the hand.
public sealed partial class GameEventManager
{
    Routine? visualHint;

    Story GiveHints()
    {
        var isHandDue = false;
        var touch = Wait.Until(() => Input.PressBegan || EnergyGirl.IsUnderWay);
        while (true)
        {
            var silence = Wait.Seconds(
                isHandDue
                    ? settings.DelayBeforeMechanicScaffolding_MechanicScaffolding
                    : settings.DelayBeforeVisualHint_VisualHint
            );
            yield return Wait.Any(silence, touch);
            if (touch.IsOver || !InputController.InputAvailable)
            {
                isHandDue = false;
                yield return Wait.While(() => EnergyGirl.IsUnderWay || !InputController.InputAvailable);
            }
            else if (isHandDue)
            {
                isHandDue = false;
                yield return Wait.For(HandleMechanicScaffolding());
            }
            else
            {
                var hint = visualHint = StartRoutine(HandleVisualHint());
                yield return Wait.While(() => hint.IsRunning && !EnergyGirl.IsUnderWay);
                isHandDue = hint.IsOver && !EnergyGirl.SuccessfullyDragged;
                EndVisualHint();
            }
        }
    }

    Story HandleVisualHint()
    {
        AudioPlayer.Play(SFX_TapOnMe);
        EnergyGirl.Pulse();
        yield return EnergyGirl.SetTrigger("Wave");
        gameData!.ApplyTutorialShown();
        EnergyGirl.SetTrigger("Determined");
        yield return AudioPlayer.Play(Dialogue_HelpMeFly);
        EnergyGirl.SetTrigger("DeterminedEnd");
        GameElements.ShowGuides();
        yield return Wait.Seconds(2);
        GameElements.HideGuides();
        yield return Wait.Seconds(0.5f);
    }

    void EndVisualHint()
    {
        if (visualHint is not { IsRunning: true })
            return;
        visualHint.Stop();
        AudioPlayer.Stop(Dialogue_HelpMeFly);
        GameElements.HideGuides();
        EnergyGirl.ShowFlying(EnergyGirl.IsFlying);
    }

    Story HandleMechanicScaffolding()
    {
        var (start, from, to) = (
            EnergyGirl.TotalAmountMoved,
            EnergyGirl.Place,
            GameElements.PlaceAt(EnergyGirl.SegmentEnd)
        );
        gameData!.ApplyTutorialShown();
        InputController.DisableInput();
        yield return Hand.Drag(EnergyGirl, to, 1.5f, Lead);
        EnergyGirl.ShowFlying(false);
        GameElements.CurriculumBalls[EnergyGirl.CurrentMoveSegment].Show(BallLook.Idle);
        yield return Wait.For(EnergyGirl.Teleport(start));
        InputController.EnableInput();

        // The hand knows only straight ways: it is bent onto the loop.
        void Lead(Vector2 fingertip)
        {
            if (!EnergyGirl.IsFlying)
                EnergyGirl.ShowFlying(true);
            Glide(
                float.Lerp(start, EnergyGirl.SegmentEnd, Vector2.Distance(from, fingertip) / Vector2.Distance(from, to))
            );
            Hand.Object.Position = EnergyGirl.Object.Position;
        }
    }
}
