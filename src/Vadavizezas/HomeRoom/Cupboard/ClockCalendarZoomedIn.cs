using static Corvanta.Dovodizudud.Homeroom.HomeroomAudioDB.NAME;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The cupboard from near. A tap on the clock or the calendar has Robin explain it; left alone for long, it closes.</summary>
public sealed partial class ClockCalendarZoomedIn(HomeRoomBindings room, TimeData timeData) : CloseUp(room)
{
    public const string ZoomIn = "ZoomIn";
    public const string ZoomOut = "ZoomOut";

    const float Chosen = 1.15f;
    const float Seconds = 0.2f;

    TeachingTime time;

    public required SortingGroup clockGroup { get; init; }
    public required SortingGroup calendarGroup { get; init; }
    public required SpriteRenderer hourHand { get; init; }
    public required SpriteRenderer minuteHand { get; init; }
    public required ClockFaceHandler clockFace { get; init; }
    public required SimpleCalendar calendar { get; init; }
    public required Look.Actor robin { get; init; }

    public void SetClock(TimeSpan now)
    {
        time = TeachingTime.Of(now);
        hourHand.Object.LocalAngle = -30 * (time.Hour + time.Minutes / 12f);
        minuteHand.Object.LocalAngle = -30 * time.Minutes;
    }

    public void ClockTapped() => StartRoutine(Explain(clockGroup, calendarGroup, ClockInteraction()));

    public void CalendarTapped() => StartRoutine(Explain(calendarGroup, clockGroup, CalendarInteraction()));

    protected override void Open()
    {
        SFX_CabinetOpen.Play();
        Animator!.Fire(ZoomIn);
        SetClock(timeData.CurrentTime);
        calendar.SetCalender(InternetDateTime.LastFetched);
        StartRoutine(ShowZoomedInCupboard());
    }

    protected override void Close() => Animator!.Fire(ZoomOut);

    protected override void TidyUp()
    {
        foreach (var group in (SortingGroup[])[clockGroup, calendarGroup])
        {
            Tweens.Of(group.Object).Kill();
            (group.Object.LocalScale, group.Colour) = (Vector3.One, Rgba.White);
        }
    }

    Story ShowZoomedInCupboard()
    {
        InputController.DisableInput();
        yield return Wait.Seconds(0.5f);
        InputController.EnableInput();
        robin.Play("wave");
        Room.Voice.NormalTalkingEnumSync(PellixRobinAudioDB.NAME.RobinCupboardHint);
        yield return Wait.For(
            Object.TimeoutPair(
                () => !Room.Voice.IsTalking,
                Tuning.VisualHintFeatureTimeout,
                VisualHint1,
                () => Object.TimeoutSingle(() => true, Patience.Untouched, VisualHint2)
            )
        );
    }

    Story Explain(SortingGroup chosen, SortingGroup other, Story explanation)
    {
        InputController.DisableInput();
        chosen.ScaleTo(Chosen, Seconds);
        other.ScaleTo(1, Seconds);
        other.TintTo(Rgba.Lerp(Rgba.White, Tuning.FeatureFaded, 0.7f), Seconds);
        robin.Play("point");
        yield return Wait.For(explanation);
        robin.Play("hop");
        other.TintTo(Rgba.White, Seconds);
        chosen.ScaleTo(1, Seconds);
        InputController.EnableInput();
    }

    Story VisualHint1()
    {
        foreach (var thing in (SortingGroup[])[clockGroup, calendarGroup])
        {
            if (!InputController.InputAvailable)
                yield break;
            TapOnMeOnce.Play();
            yield return thing.ScaleTo(Chosen, Seconds).ThereAndBack();
            yield return Wait.Seconds(thing == clockGroup ? Tuning.VisualHintDelay : 0);
        }
    }

    Story VisualHint2()
    {
        FeatureZoomOut();
        yield break;
    }
}
