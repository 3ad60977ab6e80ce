namespace Mirolune.AnalyticsSystem.Utilities;

/// <summary>Tells every so many seconds how long a video or a song has been running.</summary>
public sealed class EventProgressTracker(float reportInterval)
{
    // Nothing that the game shows lasts so long: whoever began it has left without a word.
    const float LongestShow = 600;

    readonly OrderedDictionary<string, EventProgressData> events = [];

    /// <summary>False if it is tracked already; its first start stays.</summary>
    public bool TrackEvent(string name, float currentTime, Action<float> callback)
    {
        if (events.TryGetValue(name, out var before) && before.IsForgotten(currentTime))
            events.Remove(name);
        return events.TryAdd(name, new(currentTime, callback) { ReportTime = currentTime + reportInterval });
    }

    public bool IsTracking(string name) => events.ContainsKey(name);

    public void StopTrackingEvent(string name) => events.Remove(name);

    /// <exception cref="ArgumentException">It is not tracked.</exception>
    public float GetElapsedTime(string name, float currentTime) =>
        events.TryGetValue(name, out var tracked)
            ? currentTime - tracked.StartTime
            : throw new ArgumentException($"No event with name {name} being tracked!");

    /// <summary>For every frame. After a long pause it catches up, one report a call.</summary>
    public void Update(float currentTime)
    {
        for (var i = 0; i < events.Count; i++)
        {
            var tracked = events.GetAt(i).Value;
            if (tracked.ReportTime >= currentTime || tracked.IsForgotten(currentTime))
                continue;
            tracked.ReportTime += reportInterval;
            tracked.Callback(currentTime - tracked.StartTime);
        }
    }

    sealed record EventProgressData(float StartTime, Action<float> Callback)
    {
        public float ReportTime { get; set; }

        public bool IsForgotten(float currentTime) => currentTime - StartTime > LongestShow;
    }
}
