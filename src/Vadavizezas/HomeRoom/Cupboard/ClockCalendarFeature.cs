namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The cupboard in the room, whose doors open on a clock and a calendar.</summary>
public sealed class ClockCalendarFeature(SimpleClock clock, SimpleCalendar calendar, ZoomedInFeature zoomedIn)
    : HomeRoomFeature
{
    public const string Open = "Open";
    public const string OpenInstantly = "OpenInstantly";

    bool takesTaps;

    public void StartClockCalendar()
    {
        clock.SetTime(getTime: true);
        calendar.SetCalender();
    }

    public override void InitalizeFeature(bool instantly)
    {
        takesTaps = true;
        if (instantly)
        {
            Animator.Fire(OpenInstantly);
            base.InitalizeFeature(instantly);
        }
        else
            StartRoutine(Reveal());
    }

    public override void FeatureTapped()
    {
        if (takesTaps)
        {
            // A slow machine drops time, and Robin is to tell the right one.
            StartClockCalendar();
            zoomedIn.FeatureZoomIn();
        }
        base.FeatureTapped();
    }

    protected override void OnEnabled()
    {
        StartClockCalendar();
        base.OnEnabled();
    }

    Story Reveal()
    {
        HomeroomAudioDB.NAME.CupboardOpen.Play();
        yield return Animator.Fire(Open, until: 0.9f);
        base.InitalizeFeature(instantly: false);
    }
}
