namespace Corvanta.Services.Analytics;

/// <summary>Reports what happens on the grown-ups' screens and in the classic half, under the family that is logged in.</summary>
public interface IAnalyticsService
{
    void InitLogger();

    /// <summary>The entry "name" names the event; the others are its properties.</summary>
    /// <exception cref="KeyNotFoundException">There is no name.</exception>
    void LogEvent(Dictionary<string, object?> properties);

    void SendAnalyticsEvent(string eventName);
}

/// <summary>The classic half's manager, which hears of every event that the service has sent.</summary>
public interface IAnalyticsSystemManager
{
    void ClearPsPointData(string eventName);
}
