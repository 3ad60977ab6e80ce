namespace Mirolune.AnalyticsSystem.AttributionAnalytics.Impl;

/// <summary>The newer half's way to the attribution service.</summary>
public interface IAttributionHandler
{
    void Init();

    /// <summary>Values that are no table of texts are left out.</summary>
    void SendEvent(string eventName, object? values = null);
}

/// <inheritdoc cref="IAttributionHandler"/>
public sealed class AttributionHandler(bool isDebug = false) : Component, IAttributionHandler
{
    /// <inheritdoc cref="SendEvent"/>
    public static void LogEvent(string eventName, object? values = null) =>
        Outside.Attribution.SendEvent(
            eventName,
            values as IReadOnlyDictionary<string, string> ?? new Dictionary<string, string>()
        );

    public void Init()
    {
        Object.Survive();
        Outside.Attribution.Start(GameSettings.Current.AttributionKey, GameSettings.Current.PackageId, isDebug);
    }

    public void SendEvent(string eventName, object? values = null) => LogEvent(eventName, values);
}
