namespace Mirolune.AnalyticsSystem;

/// <summary>One pipeline. Whatever is logged goes into the cache first, from where the <see cref="Courier"/> posts it.</summary>
public sealed class AnalyticsSystem
{
    const string NotInitialised = "Analytics Systems isn't initialized correctly.";

    readonly Courier courier = Theatre.Keep<Courier>();
    readonly IEventsRepository repository;
    readonly IEventsServer? server;

    public AnalyticsSystem(IEventsRepository repository, IEventsServer? server, IEventsReporter reporter)
    {
        (this.repository, this.server) = (repository, server);
        reporter.SetListener(OnReporterReport, () => repository.CountEvents);
        if (server == null)
            Log.Error(NotInitialised);
        NetworkMonitor.OnNetworkAvailable += ProcessCachedEvents;
        ProcessCachedEvents();
    }

    /// <summary>Every answer to a single event, retries included.</summary>
    public event Action<AnalyticsEvent, ServerResponse>? OnServerResponse;

    /// <summary>How often what the server turns down is posted again.</summary>
    public int MaxRetries { get; set; } = 3;

    /// <summary>The same for all pipelines.</summary>
    public IEventCache Cache => courier.Cache;

    /// <summary>Once started, it cuts short the pause that follows a lost connection.</summary>
    public NetworkStateMonitor NetworkMonitor { get; } = new();

    public static TimeSpan CalculateBackoffDelay(int retryCount) => TimeSpan.FromSeconds(Math.Pow(2, retryCount));

    public void LogEvent(AnalyticsEvent analyticsEvent) => Hand([analyticsEvent], isBatch: false);

    /// <summary>One request for each child, since the server takes or refuses a batch whole.</summary>
    public void LogBatchEvents(List<AnalyticsEvent> events)
    {
        foreach (var batch in events.GroupBy(each => new { each.Email, each.ChildId }))
            Hand([.. batch], isBatch: true);
    }

    public void ProcessCachedEvents()
    {
        if (CheckSubsytems())
            courier.SetOut(this);
    }

    /// <summary>Events are posted as they come, so this only complains if there is no server.</summary>
    public void ReportToServerNow() => CanRun(nameof(ReportToServerNow));

    /// <summary>Posts all that the repository holds.</summary>
    public void OnReporterReport()
    {
        Log.Info("EventsReporter reports to the server.");
        if (CanRun(nameof(OnReporterReport)))
            Array.ForEach(repository.DequeueAll() ?? [], LogEvent);
    }

    public Task ForceSaveCache() => Cache.SaveCacheToFile();

    public bool CheckSubsytems() => server != null;

    internal Task<ServerResponse> Post(Parcel parcel)
    {
        var answer = new TaskCompletionSource<ServerResponse>();
        if (parcel.IsBatch)
            server!.LogBatchEvents(parcel.Events, answer.SetResult);
        else
            server!.LogEvent(parcel.First, (_, response) => answer.SetResult(response));
        return answer.Task;
    }

    internal void Report(Parcel parcel, ServerResponse response)
    {
        if (parcel.IsBatch)
            return;
        var outcome = response.StatusCode == 200 ? "event posted in server::" : "failed to post in server ::";
        Log.Info($"Analytics {outcome} {parcel.First.Name}");
        OnServerResponse?.Invoke(parcel.First, response);
    }

    void Hand(List<AnalyticsEvent> events, bool isBatch) =>
        courier.Take(new(events, isBatch) { Sender = CheckSubsytems() ? this : null });

    bool CanRun(string operation)
    {
        if (!CheckSubsytems())
            Log.Error($"Can't run {operation}(); {NotInitialised}");
        return CheckSubsytems();
    }
}
