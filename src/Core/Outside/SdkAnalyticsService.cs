namespace Corvanta.Core;

/// <summary>Hands on to <see cref="Outside.Analytics"/> once that has been started.</summary>
public sealed class SdkAnalyticsService(IAnalyticsSdkService sdk) : ISdkAnalyticsService
{
    public void LogEvent(string name)
    {
        if (!sdk.IsInitialized)
            return;
        LogEvent(name, new Dictionary<string, string>());
        Log.Info("Test mage : logged event : " + name);
    }

    public void SetUserProperty(string name, string value)
    {
        if (sdk.IsInitialized)
            Outside.Analytics.SetUserProperty(name, value);
    }

    public void LogEvent(string name, IReadOnlyDictionary<string, string> customProperties)
    {
        if (sdk.IsInitialized)
            Outside.Analytics.LogEvent(name, customProperties);
    }
}
