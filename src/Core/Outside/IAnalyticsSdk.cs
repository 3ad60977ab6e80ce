namespace Corvanta.Core;

/// <summary>An outside service that counts milestones. The game reaches it through <see cref="ISdkAnalyticsService"/>.</summary>
public interface IAnalyticsSdk
{
    /// <summary>Answers what is missing; none if it is ready.</summary>
    Task<string?> CheckDependencies();

    void LogEvent(string name, IReadOnlyDictionary<string, string> parameters);

    void SetUserProperty(string name, string value);
}

sealed class AnalyticsStandIn : IAnalyticsSdk
{
    const string Name = "Analytics SDK";

    public Task<string?> CheckDependencies() => Task.FromResult<string?>(null);

    public void LogEvent(string name, IReadOnlyDictionary<string, string> parameters) =>
        Outside.Note(Name, $"event {name}", parameters.Keys);

    public void SetUserProperty(string name, string value) => Outside.Note(Name, $"user property {name}");
}
