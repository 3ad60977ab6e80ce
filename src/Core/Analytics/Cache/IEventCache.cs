namespace Mirolune.AnalyticsSystem;

/// <summary>Events and batches that the server has not taken yet, oldest first, with how often each was retried.</summary>
public interface IEventCache
{
    void Add(AnalyticsEvent analyticsEvent);

    /// <summary>Removes this very event, and no other of its name.</summary>
    void Remove(AnalyticsEvent analyticsEvent);

    List<AnalyticsEvent> GetEvents();

    /// <summary>Now, and not with the next of the saves that follow every change.</summary>
    Task SaveCacheToFile();

    Task LoadCacheFromFile();

    void AddBatchEvents(List<AnalyticsEvent> events);

    List<List<AnalyticsEvent>> GetBatchEvents();

    void UpdateRetryCount(AnalyticsEvent analyticsEvent, int retryCount);

    List<(AnalyticsEvent Event, int RetryCount)> GetEventsWithRetryCount();

    int GetRetryCount(AnalyticsEvent analyticsEvent);

    void UpdateBatchRetryCount(List<AnalyticsEvent> events, int retryCount);

    List<(List<AnalyticsEvent> Events, int RetryCount)> GetBatchEventsWithRetryCount();

    int GetBatchRetryCount(List<AnalyticsEvent> events);

    void RemoveBatchEvents(List<AnalyticsEvent> events);
}
