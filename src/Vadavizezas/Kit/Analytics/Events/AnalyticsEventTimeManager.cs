using Mirolune.AnalyticsSystem.Utilities;

namespace Corvanta.Dovodizudud.AnalyticsSystem;

/// <summary>Timers by name, in game time.</summary>
public interface IAnalyticsEventTimeManager
{
    /// <summary>One that runs under this key is replaced.</summary>
    void CreateAndStartTrackerForEvent(string key);

    /// <summary>Its seconds; 0 if there is none.</summary>
    float GetAndStopTrackerForEvent(string key);
}

/// <inheritdoc cref="IAnalyticsEventTimeManager"/>
public sealed class AnalyticsEventTimeManager : IAnalyticsEventTimeManager
{
    readonly Dictionary<string, AnalyticsEventTimeTracker> trackers = [];

    public void CreateAndStartTrackerForEvent(string key) => (trackers[key] = new()).Start();

    public float GetAndStopTrackerForEvent(string key)
    {
        if (!trackers.Remove(key, out var tracker))
            return 0;
        tracker.Stop();
        return tracker.Time;
    }

    sealed class AnalyticsEventTimeTracker() : TimeTracker(() => Clock.Time);
}
