namespace Corvanta.Dovodizudud.EnergyGirl;

// The child's turn: from segment to segment, until the loop is closed.
public sealed partial class GameEventManager
{
    protected override void OnCreated() => InputController.OnObjectTapped += EndVisualHint;

    protected override void OnDestroyed() => InputController.OnObjectTapped -= EndVisualHint;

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
        GameElements.HandlePreSegmentAdvancement();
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
        yield return Tween.Of(this, () => EnergyGirl.TotalAmountMoved, EnergyGirl.Glide, EnergyGirl.SegmentEnd, 0.5f);
        EnergyGirl.ShowFlying(false);
        HandleSegmentComplete();
        if (!GameElements.InTransition)
            InputController.EnableInput();
    }
}
