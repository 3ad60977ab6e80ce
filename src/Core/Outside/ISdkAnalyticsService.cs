namespace Corvanta.Core;

/// <summary>Events and properties for the outside analytics service. They are dropped while it is not ready.</summary>
public interface ISdkAnalyticsService
{
    void LogEvent(string name);

    void SetUserProperty(string name, string value);

    void LogEvent(string name, IReadOnlyDictionary<string, string> customProperties);
}
