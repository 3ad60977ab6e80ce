namespace Corvanta.AnalyticsSystem.Zadarid;

/// <summary>Reports the map room's intro as if it were a video: it begins with this component's object, and ends with it.</summary>
public sealed class AnalyticsMapRoomIntroVideoEvents : Component
{
    protected override void OnCreated() => Report(hasEnded: false);

    protected override void OnDestroyed() => Report(hasEnded: true);

    static void Report(bool hasEnded) =>
        AnalyticsSystemManager.LogAnalyticsPropertiesVideoEvents?.Invoke("MapRoomTimeline", hasEnded, 0, null);
}
