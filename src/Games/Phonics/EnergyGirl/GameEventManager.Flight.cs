namespace Corvanta.Dovodizudud.EnergyGirl;

// The child's turn: from segment to segment, until the loop is closed.
public sealed partial class GameEventManager
{
    protected override void OnCreated()
    {
        Events.EnergyGirlReleased += CheckToAutoCompleteSegment;
        Events.SegmentComplete += HandleSegmentComplete;
        Events.OnCurriculumBallTapped += HandleTapOnCurriculumBall;
        InputController.OnObjectTapped += EndVisualHint;
    }

    protected override void OnDestroyed()
    {
        Events.EnergyGirlReleased -= CheckToAutoCompleteSegment;
        Events.SegmentComplete -= HandleSegmentComplete;
        Events.OnCurriculumBallTapped -= HandleTapOnCurriculumBall;
        InputController.OnObjectTapped -= EndVisualHint;
    }

    Story HandleFlight()
    {
        GameElements.InTransition = false;
        InputController.EnableInput();
        var (hints, luring) = (StartRoutine(GiveHints()), StartRoutine(LureOn()));
        yield return Wait.Until(() => GameElements.InTransition);
        hints.Stop();
        luring.Stop();
        EndVisualHint();
        yield return EnergyGirl.MoveOffTrack();
    }

    // While she rests, the lantern that is next cannot wait. That makes no sound, and is no hint.
    Story LureOn()
    {
        while (true)
        {
            yield return Wait.Seconds(1.8f);
            if (!EnergyGirl.IsFlying && InputController.InputAvailable)
                GameElements.CurriculumBalls[EnergyGirl.CurrentMoveSegment].Beckon();
        }
    }

    void HandleSegmentComplete()
    {
        Events.PreSegmentAdvancement?.Invoke();
        if (EnergyGirl.CurrentMoveSegment < GameElements.Set.Count - 1)
        {
            EnergyGirl.CurrentMoveSegment++;
            return;
        }
        GameElements.PathFill.Amount = 1;
        GameElements.InTransition = true;
        InputController.DisableInput();
    }

    void CheckToAutoCompleteSegment()
    {
        if (EnergyGirl.IsPastBound)
            StartRoutine(CompleteCurrentSegment());
    }

    Story CompleteCurrentSegment()
    {
        InputController.DisableInput();
        EnergyGirl.ShowFlying(true);
        yield return Tween.Of(this, () => EnergyGirl.TotalAmountMoved, Glide, EnergyGirl.SegmentEnd, 0.5f);
        EnergyGirl.ShowFlying(false);
        Events.SegmentComplete?.Invoke();
        if (!GameElements.InTransition)
            InputController.EnableInput();
    }

    void Glide(float degrees)
    {
        EnergyGirl.FlyTo(degrees);
        Events.EnergyGirlDragged?.Invoke();
    }

    void HandleTapOnCurriculumBall(CurriculumBall ball)
    {
        if (!EnergyGirl.Dragged)
            StartRoutine(ball.AnswerTap());
    }
}
