namespace Mirolune.AnalyticsSystem;

/// <summary>Where a pipeline posts, and when its reporter is due. Addresses end without a slash.</summary>
public sealed class AnalyticsSystemSettingsSO
{
    public string StagingBaseUrl
    {
        get => field ?? ProductionBaseUrl;
        init;
    }

    public string ProductionBaseUrl
    {
        get => field ?? GameSettings.Current.AnalyticsServer.TrimEnd('/');
        init;
    }

    public bool IsTimeBased { get; private set; } = true;

    public float IntervalInSeconds { get; private set; } = 5;

    public int BacklogEventsCount { get; private set; } = 5;

    public void SetIsTimeBased(bool isTimeBased) => IsTimeBased = isTimeBased;

    public void SetIntervalInSeconds(float seconds) => IntervalInSeconds = seconds;

    public void SetBacklogEventsCount(int count) => BacklogEventsCount = count;
}
