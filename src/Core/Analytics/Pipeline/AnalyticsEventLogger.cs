namespace Mirolune.AnalyticsSystem;

/// <summary>The front of a pipeline. Logging never waits and never fails, with or without a connection.</summary>
public interface IAnalyticsEventLogger
{
    /// <summary>Every answer to a single event, retries included.</summary>
    event Action<AnalyticsEvent, ServerResponse>? OnServerResponse;

    void LogEvent(AnalyticsEvent analyticsEvent);

    void LogBatchEvents(List<AnalyticsEvent> events);

    void LogEventAndReport(AnalyticsEvent analyticsEvent);
}

/// <summary>Which of the two servers hears of the events.</summary>
public enum AnalyticsEventLoggerMode
{
    Staging,
    Production,
}

/// <summary>Builds a pipeline from its settings.</summary>
public sealed class AnalyticsEventLogger : IAnalyticsEventLogger
{
    readonly AnalyticsSystem analyticsSystem;

    public AnalyticsEventLogger(AnalyticsSystemSettingsSO settings, AnalyticsEventLoggerMode mode)
    {
        var address = mode == AnalyticsEventLoggerMode.Staging ? settings.StagingBaseUrl : settings.ProductionBaseUrl;
        var reporter = new EventsReporter();
        if (settings.IsTimeBased)
            reporter.ReportEvery(settings.IntervalInSeconds);
        else
            reporter.ReportEvery(settings.BacklogEventsCount);
        analyticsSystem = new(new LocalStorageEventsRepository(), new WebEventsServer(address), reporter);
    }

    public event Action<AnalyticsEvent, ServerResponse>? OnServerResponse
    {
        add => analyticsSystem.OnServerResponse += value;
        remove => analyticsSystem.OnServerResponse -= value;
    }

    /// <summary>With the built-in settings of that path.</summary>
    public static AnalyticsEventLogger ForProduction(string settingsPath)
    {
        var settings = BuiltIn.Find<AnalyticsSystemSettingsSO>(settingsPath);
        if (settings == null)
            Log.Info("AnalyticsSystemSettings not found");
        Log.Info("Prod Environment");
        return new(settings ?? new(), AnalyticsEventLoggerMode.Production);
    }

    public void LogEvent(AnalyticsEvent analyticsEvent) => analyticsSystem.LogEvent(analyticsEvent);

    public void LogBatchEvents(List<AnalyticsEvent> events) => analyticsSystem.LogBatchEvents(events);

    public void LogEventAndReport(AnalyticsEvent analyticsEvent)
    {
        LogEvent(analyticsEvent);
        SendLogsToServer();
    }

    public void SendLogsToServer() => analyticsSystem.ReportToServerNow();
}
