using Mirolune.AnalyticsSystem.AttributionAnalytics.Impl;

namespace Mirolune.Dovodizudud;

/// <summary>Starts the attribution handler on its object.</summary>
public sealed class VadavizezasLoginInitializer : Component
{
    protected override void OnFirstFrame() => Object.Need<IAttributionHandler>().Init();
}
