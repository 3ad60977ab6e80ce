namespace Mirolune.AnalyticsSystem;

/// <summary>The one cache of all pipelines. Beyond <see cref="MostEvents"/> it lets go of the oldest.</summary>
public sealed partial class AnalyticsEventCache : IEventCache
{
    /// <summary>Some six hours of play without a connection, and about two megabytes.</summary>
    public const int MostEvents = 3000;

    int eventCount;
    bool hasOverflowed;

    internal List<Parcel> Parcels { get; } = [];

    public void Add(AnalyticsEvent analyticsEvent) => Put(new([analyticsEvent], isBatch: false));

    public void AddBatchEvents(List<AnalyticsEvent> events) => Put(new(events, isBatch: true));

    public void Remove(AnalyticsEvent analyticsEvent) => Drop(ParcelOf(analyticsEvent));

    public void RemoveBatchEvents(List<AnalyticsEvent> events) => Drop(ParcelOf(events));

    public List<AnalyticsEvent> GetEvents() => GetEventsWithRetryCount().ConvertAll(each => each.Event);

    public List<List<AnalyticsEvent>> GetBatchEvents() =>
        GetBatchEventsWithRetryCount().ConvertAll(each => each.Events);

    public List<(AnalyticsEvent Event, int RetryCount)> GetEventsWithRetryCount() =>
        [.. Parcels.Where(parcel => !parcel.IsBatch).Select(parcel => (parcel.First, parcel.RetryCount))];

    public List<(List<AnalyticsEvent> Events, int RetryCount)> GetBatchEventsWithRetryCount() =>
        [.. Parcels.Where(parcel => parcel.IsBatch).Select(parcel => (parcel.Events, parcel.RetryCount))];

    public int GetRetryCount(AnalyticsEvent analyticsEvent) => ParcelOf(analyticsEvent)?.RetryCount ?? 0;

    public int GetBatchRetryCount(List<AnalyticsEvent> events) => ParcelOf(events)?.RetryCount ?? 0;

    public void UpdateRetryCount(AnalyticsEvent analyticsEvent, int retryCount) =>
        SetRetryCount(ParcelOf(analyticsEvent), retryCount);

    public void UpdateBatchRetryCount(List<AnalyticsEvent> events, int retryCount) =>
        SetRetryCount(ParcelOf(events), retryCount);

    internal void Put(Parcel parcel)
    {
        if (parcel.Events.Count == 0)
            return;
        Parcels.Add(parcel);
        eventCount += parcel.Events.Count;
        NoteChange();
        MakeRoom();
    }

    internal void Drop(Parcel? parcel)
    {
        if (parcel == null || !Parcels.Remove(parcel))
            return;
        eventCount -= parcel.Events.Count;
        NoteChange();
    }

    /// <summary>Whoever has this id or address was deleted: no server takes what names it.</summary>
    internal async Task Forget(string who)
    {
        await Task.WhenAny(loading);
        Parcels
            .FindAll(parcel =>
                parcel.Events.Exists(each =>
                    who.Equals(each.ChildId) || who.Equals(each.Email, StringComparison.OrdinalIgnoreCase)
                )
            )
            .ForEach(Drop);
    }

    internal void SetRetryCount(Parcel? parcel, int retryCount)
    {
        parcel?.RetryCount = retryCount;
        NoteChange();
    }

    Parcel? ParcelOf(AnalyticsEvent single) => Parcels.Find(parcel => !parcel.IsBatch && parcel.First == single);

    Parcel? ParcelOf(List<AnalyticsEvent> batch) =>
        Parcels.Find(parcel => parcel.IsBatch && parcel.Events.SequenceEqual(batch));

    void MakeRoom()
    {
        if (eventCount > MostEvents && !hasOverflowed)
        {
            hasOverflowed = true;
            Log.Warning("Too many analytics events are waiting for the server: the oldest are let go.");
        }
        while (eventCount > MostEvents)
            Drop(Parcels[0]);
    }
}
