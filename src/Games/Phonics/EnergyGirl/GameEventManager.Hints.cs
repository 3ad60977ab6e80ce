using Sounds = Corvanta.Dovodizudud.EnergyGirl.EnergyGirlAudioDB.Clips;

namespace Corvanta.Dovodizudud.EnergyGirl;

// She waves, and arrows show the way. A child who has never flown her is then shown how, by the hand.
public sealed partial class GameEventManager
{
    Routine? visualHint;
    Routine? demonstration;

    Routine CallOut()
    {
        Say(Sounds.Dialogue_HelpMeFly);
        return HandleVisualHint();
    }

    Routine HandleVisualHint() => visualHint = StartRoutine(PointTheWay());

    Story PointTheWay()
    {
        Sounds.SFX_TapOnMe.Play();
        EnergyGirl.Pulse();
        GameElements.ShowGuides();
        yield return EnergyGirl.SetTrigger("Wave");
        EnergyGirl.SetTrigger("Determined");
        yield return Wait.Seconds(2);
        EnergyGirl.SetTrigger("DeterminedEnd");
        GameElements.HideGuides();
    }

    void EndVisualHint()
    {
        if (visualHint is not { IsRunning: true })
            return;
        visualHint.Stop();
        GameElements.HideGuides();
        EnergyGirl.ShowFlying(EnergyGirl.IsFlying);
    }

    Routine HandleMechanicScaffolding() => demonstration = StartRoutine(FlyThereAndBack());

    // Whoever takes the string is not thrown back, but flies on from there.
    void EndDemonstration()
    {
        if (demonstration is not { IsRunning: true })
            return;
        demonstration.Stop();
        Hand.Hide();
    }

    Story FlyThereAndBack()
    {
        var start = EnergyGirl.TotalAmountMoved;
        var from = EnergyGirl.Place;
        var to = GameElements.PlaceAt(EnergyGirl.SegmentEnd);
        // The lantern speaks as soon as she flies.
        yield return Guide.Say(Moment.Help);
        Guide.IsHeldBack = true;
        try
        {
            yield return Hand.Drag(EnergyGirl, to, 1.5f, Lead);
        }
        finally
        {
            Guide.IsHeldBack = false;
        }
        EnergyGirl.ShowFlying(false);
        GameElements.CurriculumBalls[EnergyGirl.CurrentMoveSegment].Show(BallLook.Idle);
        yield return Wait.For(EnergyGirl.Teleport(start));

        // The hand knows only straight ways: it is bent onto the loop.
        void Lead(Vector2 fingertip)
        {
            if (!EnergyGirl.IsFlying)
                EnergyGirl.ShowFlying(true);
            EnergyGirl.Glide(
                float.Lerp(start, EnergyGirl.SegmentEnd, Vector2.Distance(from, fingertip) / Vector2.Distance(from, to))
            );
            Hand.Object.Position = EnergyGirl.Object.Position;
        }
    }

    // The hand holds the string as a child does.
    Beat LeadOn() =>
        Hand.Trace(
            EnergyGirl,
            [
                .. Enumerable
                    .Range(0, 8)
                    .Select(i =>
                        GameElements.PlaceAt(float.Lerp(EnergyGirl.TotalAmountMoved, EnergyGirl.SegmentEnd, i / 7f))
                    ),
            ],
            move: HandMoves.Drag
        );
}
