namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Which hands a <see cref="SimpleClock"/> shows, and so which of them are heard.</summary>
public sealed record ClockSettings
{
    public enum StepTypes
    {
        SMOOTH,
        STEP,
    }

    public bool ShowHourHand { get; init; } = true;
    public bool ShowMinuteHand { get; init; } = true;
    public bool ShowSecondHand { get; init; } = true;
    public StepTypes SecondStepType { get; init; }
}

/// <summary>A clock that shows the real time. It sets itself when it appears, and when the window is looked at again.</summary>
public sealed class SimpleClock(ClockSettings settings, TimeData currentTimeData) : Component
{
    readonly SoundSource ticking = new() { Group = Mixer.Effects, Volume = 0.2f };
    readonly SoundSource chime = new() { Group = Mixer.Effects, Volume = 0.5f };
    Tween? tick;

    public static SoundTable Sounds { get; } = SoundTable.Named(nameof(ClockSettings));

    public required StageObject hourHand { get; init; }
    public required StageObject minuteHand { get; init; }
    public required StageObject secondHand { get; init; }

    public void SetTime(bool getTime)
    {
        if (getTime)
            currentTimeData.SetTime(InternetDateTime.Fetch(Clock.Time).TimeOfDay);
        SetClock(currentTimeData.CurrentTime);
    }

    public void SetClock(TimeSpan time)
    {
        Tweens.Of(secondHand).Kill();
        secondHand.LocalAngle = -6 * time.Seconds;
        SetSlowHands(time);
        tick?.Kill();
        tick = Tween.Rest(this, 1).Then(Tick);
    }

    protected override void OnCreated()
    {
        hourHand.IsOn = settings.ShowHourHand;
        minuteHand.IsOn = settings.ShowMinuteHand;
        secondHand.IsOn = settings.ShowSecondHand;
        Object.Add(ticking);
        Object.Add(chime);
        currentTimeData.NextSecond += () => Sound(ticking, "_tickSFX", secondHand);
        currentTimeData.NextMinute += () => Sound(chime, "_minuteSFX", minuteHand);
        currentTimeData.NextHour += () => Sound(chime, "_hourSFX", hourHand);
    }

    protected override void OnEnabled() => Input.FocusChanged += SetAnew;

    protected override void OnDisabled()
    {
        Input.FocusChanged -= SetAnew;
        tick?.Kill();
    }

    static void Sound(SoundSource source, string name, StageObject hand)
    {
        if (hand.IsOn)
            source.Play(Sounds[name]);
    }

    void SetAnew(bool hasFocus)
    {
        if (hasFocus)
            SetTime(getTime: true);
    }

    void Tick()
    {
        tick = Tween.Rest(this, 1).Then(Tick);
        currentTimeData.Tick();
        SetSlowHands(currentTimeData.CurrentTime);
        var steps = settings.SecondStepType == ClockSettings.StepTypes.STEP;
        secondHand
            .TurnTo(-6 * currentTimeData.CurrentTime.Seconds, steps ? 0.2f : 1)
            .Eased(steps ? Ease.OutCubic : Ease.Linear);
    }

    void SetSlowHands(TimeSpan time)
    {
        minuteHand.LocalAngle = -6 * (time.Minutes + time.Seconds / 60f);
        hourHand.LocalAngle = -30 * (time.Hours + time.Minutes / 60f);
    }
}
