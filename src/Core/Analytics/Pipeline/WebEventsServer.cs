namespace Mirolune.AnalyticsSystem;

/// <summary>The game's own analytics server. It takes what names a family only with that family's session.</summary>
public sealed class WebEventsServer(string baseAddress) : EventsServer(baseAddress)
{
    const string OneEvent = "/api/v1/analytics/create-analytics";
    const string ManyEvents = "/api/v1/Analytics/create-analytics-list";

    /// <summary>This server keeps no such list: nothing is asked and nobody is called.</summary>
    public override void GetAvailableEvents(string existingCopyHash, Action<ServerResponse> callback) { }

    public override void LogEvent(AnalyticsEvent analyticsEvent, Action<AnalyticsEvent, ServerResponse> callback) =>
        Post(OneEvent, [analyticsEvent], response => callback(analyticsEvent, response)).Forget();

    public override void LogEvents(AnalyticsEvent[] events, Action<AnalyticsEvent, ServerResponse> callback) =>
        Array.ForEach(events, each => LogEvent(each, callback));

    public override void LogBatchEvents(List<AnalyticsEvent> events, Action<ServerResponse> callback) =>
        Post(ManyEvents, events, callback).Forget();

    async Task Post(string path, List<AnalyticsEvent> events, Action<ServerResponse> callback)
    {
        var session = events.Exists(each => each.NamesSomebody) ? $"?session_id={Courier.Login?.SessionId}" : "";
        var receipt = events.FirstOrDefault()?.Id ?? Guid.NewGuid();
        callback(await HttpPost(path + session, () => EventJson.Body(events, path == ManyEvents, session), receipt));
    }
}
