namespace Mirolune.AnalyticsSystem;

/// <summary>The analytics server. Every outcome, good or bad, comes through the callback, on the game thread.</summary>
public interface IEventsServer
{
    void GetAvailableEvents(Action<ServerResponse> callback);

    void LogEvent(AnalyticsEvent analyticsEvent, Action<AnalyticsEvent, ServerResponse> callback);

    /// <summary>A request for each.</summary>
    void LogEvents(AnalyticsEvent[] events, Action<AnalyticsEvent, ServerResponse> callback);

    /// <summary>One request for all.</summary>
    void LogBatchEvents(List<AnalyticsEvent> events, Action<ServerResponse> callback);
}

/// <summary>A server that is reached by posting JSON.</summary>
public abstract class EventsServer(string baseAddress) : IEventsServer
{
    /// <summary>The header by which the server knows a request that it has served before.</summary>
    public const string ReceiptHeader = "Idempotency-Key";

    public void GetAvailableEvents(Action<ServerResponse> callback) => GetAvailableEvents("", callback);

    public abstract void GetAvailableEvents(string existingCopyHash, Action<ServerResponse> callback);

    public abstract void LogEvent(AnalyticsEvent analyticsEvent, Action<AnalyticsEvent, ServerResponse> callback);

    public abstract void LogEvents(AnalyticsEvent[] events, Action<AnalyticsEvent, ServerResponse> callback);

    public abstract void LogBatchEvents(List<AnalyticsEvent> events, Action<ServerResponse> callback);

    /// <param name="body">Made by a worker.</param>
    protected async Task<ServerResponse> HttpPost(string path, Func<byte[]> body, Guid receipt)
    {
        var answer = await SessionWeb.Send(
            new(HttpMethod.Post, baseAddress + path)
            {
                Body = WebBody.Raw(await Workers.Run(body), "application/json"),
                Headers = { ["x-api-key"] = GameSettings.Current.AnalyticsKey, [ReceiptHeader] = $"{receipt}" },
            }
        );
        return new(answer.Status, answer.Error ?? answer.Text);
    }
}
