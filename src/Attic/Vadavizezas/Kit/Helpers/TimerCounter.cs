namespace Corvanta;

public enum CounterState
{
    RUN,
    STOP,
    PAUSE,
}

/// <summary>Counts down in fixed steps of game time.</summary>
public sealed class TimerCounter : Component
{
    Action? endTimer;
    Action<int>? endEverySeconds;
    Action<float>? updatingPercentage;
    float lastReported;

    public CounterState CurrentState { get; private set; } = CounterState.STOP;

    /// <summary>How fast it counts; each start puts it back to 1.</summary>
    public float step { get; set; } = 1;

    /// <summary>The seconds of the whole run.</summary>
    public float maxTimer { get; private set; }

    /// <summary>The seconds that are left.</summary>
    public float timer { get; private set; }

    public void StartTimer(float duration, Action? endFunc)
    {
        Log.Info($"StartTimer {duration}");
        Begin(duration, endFunc, null, null);
    }

    /// <summary>Tells the whole seconds that are left, once a second.</summary>
    public void StartTimerUpdateSeconds(float duration, Action? endFunc, Action<int>? endSecs) =>
        Begin(duration, endFunc, endSecs, null);

    /// <summary>Tells the share that has gone by, at every step.</summary>
    public void StartTimerUpdatePercentage(float duration, Action? endFunc, Action<float>? updatingFunc) =>
        Begin(duration, endFunc, null, updatingFunc);

    public void StopTimer()
    {
        Log.Info("StopTimer");
        (CurrentState, endTimer, endEverySeconds) = (CounterState.STOP, null, null);
    }

    public void PauseTimer()
    {
        if (CurrentState == CounterState.RUN)
            CurrentState = CounterState.PAUSE;
    }

    public void ContinueTimer()
    {
        if (CurrentState == CounterState.PAUSE)
            CurrentState = CounterState.RUN;
    }

    protected override void FixedStep()
    {
        if (CurrentState == CounterState.STOP)
            timer = lastReported = maxTimer;
        else if (CurrentState == CounterState.RUN)
            Count();
    }

    void Begin(float duration, Action? end, Action<int>? seconds, Action<float>? percentage)
    {
        CurrentState = CounterState.RUN;
        step = 1;
        maxTimer = duration;
        timer = duration;
        (endTimer, endEverySeconds, updatingPercentage) = (end, seconds, percentage);
    }

    void Count()
    {
        timer -= Clock.FixedDelta * step;
        updatingPercentage?.Invoke(1 - timer / maxTimer);
        if (Math.Abs(timer - lastReported) >= 1)
        {
            lastReported = timer;
            endEverySeconds?.Invoke((int)MathF.Round(timer));
        }
        if (timer >= 0)
            return;
        (CurrentState, timer) = (CounterState.STOP, maxTimer);
        endTimer?.Invoke();
    }
}
