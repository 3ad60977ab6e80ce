namespace Mirolune.AnalyticsSystem;

/// <summary>Events that wait for the reporter, oldest first. Empty, it answers none.</summary>
public interface IEventsRepository
{
    int CountEvents { get; }

    void Queue(AnalyticsEvent analyticsEvent);

    AnalyticsEvent? Dequeue();

    AnalyticsEvent[]? DequeueAll();

    AnalyticsEvent? Peek();
}

/// <summary>A repository in memory.</summary>
public class EventsRepository : IEventsRepository
{
    public int CountEvents => EventsOnRuntime.Count;

    protected Queue<AnalyticsEvent> EventsOnRuntime { get; } = [];

    public void Queue(AnalyticsEvent analyticsEvent)
    {
        EventsOnRuntime.Enqueue(analyticsEvent);
        OnChanged();
    }

    public AnalyticsEvent? Dequeue()
    {
        EventsOnRuntime.TryDequeue(out var oldest);
        OnChanged();
        return oldest;
    }

    public AnalyticsEvent[]? DequeueAll()
    {
        var all = CountEvents > 0 ? EventsOnRuntime.ToArray() : null;
        EventsOnRuntime.Clear();
        OnChanged();
        return all;
    }

    public AnalyticsEvent? Peek() => EventsOnRuntime.FirstOrDefault();

    protected virtual void OnChanged() { }
}
