using Corvanta.WorldScreens;

namespace Corvanta.Zadarid.Platform.OX;

/// <summary>Reports a place from its first frame to its last.</summary>
public sealed class AnalyticsWorldEvents : Component
{
    protected override void OnCreated() => WorldReports.Opened("worldscreen_started");

    protected override void OnDestroyed() => WorldReports.Opened("worldscreen_ended", ("duration", "0"));
}
