namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The time of day that the cupboard's clock keeps, second by second.</summary>
public sealed class TimeData
{
    public event Action? NextSecond;
    public event Action? NextMinute;
    public event Action? NextHour;
    public event Action? NextDay;

    public TimeSpan CurrentTime { get; private set; }

    public void SetTime(TimeSpan time) => CurrentTime = time;

    public void Tick()
    {
        var before = CurrentTime;
        CurrentTime += TimeSpan.FromSeconds(1);
        NextSecond?.Invoke();
        if (CurrentTime.Minutes != before.Minutes)
            NextMinute?.Invoke();
        if (CurrentTime.Hours != before.Hours)
            NextHour?.Invoke();
        if (CurrentTime.Days != before.Days)
            NextDay?.Invoke();
    }
}
