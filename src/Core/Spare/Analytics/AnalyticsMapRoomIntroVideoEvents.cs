namespace Corvanta.AnalyticsSystem.Zadarid;

/// <summary>Reports the map room's intro as if it were a video.</summary>
public sealed class AnalyticsMapRoomIntroVideoEvents(TimelinePlayer? timeline = null) : Component
{
    protected override void OnCreated()
    {
        Report(hasEnded: false);
        timeline?.Stopped += OnStopped;
    }

    protected override void OnDestroyed() => timeline?.Stopped -= OnStopped;

    static void OnStopped() => Report(hasEnded: true);

    static void Report(bool hasEnded) =>
        AnalyticsSystemManager.LogAnalyticsPropertiesVideoEvents?.Invoke("MapRoomTimeline", hasEnded, 0, null);
}
