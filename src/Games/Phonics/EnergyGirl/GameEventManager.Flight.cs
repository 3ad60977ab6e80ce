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
        var luring = StartRoutine(LureOn());
        yield return Ask(Wait.Until(() => GameElements.InTransition), HandleVisualHint, ShowHand);
        luring.Stop();
        EndVisualHint();
        yield return EnergyGirl.MoveOffTrack();

        Beat ShowHand() =>
            Hand.Acts ? LeadOn()
            : EnergyGirl.SuccessfullyDragged ? HandleVisualHint()
            : StartRoutine(HandleMechanicScaffolding());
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
        if (!Hand.IsShowing)
            Advance();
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
        else if (EnergyGirl.IsAstray && InputController.InputAvailable)
            Miss();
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
