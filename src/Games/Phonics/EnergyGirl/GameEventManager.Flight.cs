namespace Corvanta.Dovodizudud.EnergyGirl;

// The child's turn: from segment to segment, until the loop is closed.
public sealed partial class GameEventManager
{
    protected override void OnCreated() => InputController.OnObjectTapped += EndVisualHint;

    protected override void OnDestroyed() => InputController.OnObjectTapped -= EndVisualHint;

    Story HandleFlight()
    {
        GameElements.InTransition = false;
        EnergyGirl.CurrentMoveSegment = LanternsFlown;
        if (LanternsFlown > 0)
            yield return Wait.For(EnergyGirl.Teleport(GameElements.Set.StartOf(LanternsFlown)));
        InputController.EnableInput();
        var (luring, calling) = (StartRoutine(LureOn()), StartRoutine(CallWhoHasLostHer()));
        yield return Ask(Wait.Until(() => GameElements.InTransition), CallOut, ShowHand);
        luring.Stop();
        calling.Stop();
        EndVisualHint();

        Beat ShowHand() =>
            Hand.Acts ? LeadOn()
            : EnergyGirl.SuccessfullyDragged ? HandleVisualHint()
            : HandleMechanicScaffolding();
    }

    // Once the child has had its time to think, the lantern that is next cannot wait. That makes no sound.
    Story LureOn()
    {
        yield return Wait.Seconds(TimeToThink);
        while (true)
        {
            yield return Wait.Seconds(1.8f);
            if (!EnergyGirl.IsFlying && InputController.InputAvailable)
                GameElements.CurriculumBalls[EnergyGirl.CurrentMoveSegment].Beckon();
        }
    }

    // Whoever pulls where she no longer is. Who hears it at every pull stops listening.
    Story CallWhoHasLostHer()
    {
        while (true)
        {
            yield return Wait.Until(() =>
                Input.Main is { HasLeft: true }
                && InputController.InputAvailable
                && EnergyGirl is { IsHeld: false, IsFlying: false }
                && visualHint is not { IsRunning: true }
            );
            CallOut();
            yield return Wait.Seconds(Patience.LongestSilence);
        }
    }

    void HandleSegmentComplete()
    {
        GameElements.HandlePreSegmentAdvancement();
        if (Hand.Acts || !Hand.IsShowing)
        {
            Advance();
            Note(Flying(EnergyGirl.CurrentMoveSegment));
        }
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
            StartRoutine(FlyOn());
        else if (EnergyGirl.IsAstray && InputController.InputAvailable)
            Miss();
    }

    // To the next lantern, or past all that are left.
    Story FlyOn()
    {
        InputController.DisableInput();
        EnergyGirl.ShowFlying(true);
        if (EnergyGirl.KnowsTheWay)
            CompleteWord();
        do
        {
            yield return CompleteCurrentSegment();
            HandleSegmentComplete();
        } while (EnergyGirl.KnowsTheWay && !GameElements.InTransition);
        EnergyGirl.ShowFlying(false);
        if (!GameElements.InTransition)
            InputController.EnableInput();
    }

    Tween CompleteCurrentSegment()
    {
        var end = EnergyGirl.SegmentEnd;
        var seconds = (end - EnergyGirl.TotalAmountMoved) / EnergyGirl.FlySpeed;
        return Tween.Of(this, () => EnergyGirl.TotalAmountMoved, EnergyGirl.Glide, end, seconds).Eased(Ease.Linear);
    }
}
