using Corvanta.Bootstrap;

namespace Corvanta.Core;

/// <summary>Tells whether the outside analytics service has been started.</summary>
public interface IAnalyticsSdkService
{
    bool IsInitialized { get; }
}

/// <summary>Starts the outside analytics and crash reports, and offers the <see cref="ISdkAnalyticsService"/>.</summary>
public sealed class AnalyticsSdkService : Component, IBootstrapLoadComponent, IAnalyticsSdkService
{
    readonly ISdkAnalyticsService sink;

    public AnalyticsSdkService() => sink = new SdkAnalyticsService(this);

    public bool IsInitialized { get; private set; }

    /// <summary>For trying out the crash reports.</summary>
    public static void Crash() => throw new InvalidOperationException("This is a test exception");

    /// <summary>Answers whether it is ready.</summary>
    public async Task<bool> Load()
    {
        if (await Outside.Analytics.CheckDependencies() is { } missing)
        {
            Log.Warning($"The dependencies of the analytics SDK are unresolved: {missing}");
            return false;
        }
        Outside.CrashReports.UncaughtIsFatal = true;
        return IsInitialized = true;
    }

    Task IBootstrapLoadComponent.Load() => Load();

    protected override void OnCreated()
    {
        Object.Survive();
        ModuleRegistry.Instance.RegisterModule(sink);
    }

    protected override void OnDestroyed() => ModuleRegistry.Instance.UnregisterModuleIfRegistered(sink);
}
