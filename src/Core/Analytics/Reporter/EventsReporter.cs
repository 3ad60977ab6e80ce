namespace Mirolune.AnalyticsSystem;

/// <summary>Decides when stored events are due: every so many seconds, or once so many are waiting.</summary>
public interface IEventsReporter
{
    delegate int GetEventCount();

    void SetListener(Action? listener, GetEventCount? getEventCount);

    void ReportNow();

    void ReportEvery(float seconds);

    void ReportEvery(int eventCount);

    void StopReporting();

    /// <summary>It does nothing by itself: its owner calls this in every frame.</summary>
    void Update();
}

/// <inheritdoc cref="IEventsReporter"/>
public sealed class EventsReporter : IEventsReporter
{
    Action? listener;
    IEventsReporter.GetEventCount? getEventCount;
    bool isReporting;
    bool isTimeBased;
    DateTime lastTime;
    float targetSeconds;
    int targetEventCount;

    bool HasListeners => listener != null && getEventCount != null;

    public void SetListener(Action? listener, IEventsReporter.GetEventCount? getEventCount) =>
        (this.listener, this.getEventCount) = (listener, getEventCount);

    public void ReportNow()
    {
        if (HasListeners)
            listener!();
        else
            Log.Error("Can't run ReportNow(); Missing listener/s.");
        lastTime = Clock.Now;
    }

    public void ReportEvery(float seconds) =>
        (isReporting, isTimeBased, lastTime, targetSeconds) = (true, true, Clock.Now, seconds);

    public void ReportEvery(int eventCount) => (isReporting, isTimeBased, targetEventCount) = (true, false, eventCount);

    public void StopReporting() => isReporting = false;

    public void Update()
    {
        if (!isReporting)
            return;
        if (!isTimeBased && !HasListeners)
            Log.Error("Can't check events on backlog; Missing listener/s.");
        else if (
            isTimeBased ? (Clock.Now - lastTime).TotalSeconds >= targetSeconds : getEventCount!() >= targetEventCount
        )
            ReportNow();
    }
}

/// <summary>Calls its listener in every frame.</summary>
public sealed class AnalyticsSystemUpdater : Component
{
    Action? onUpdate;

    public void SetListener(Action? listener) => onUpdate = listener;

    protected override void Update() => onUpdate?.Invoke();
}
