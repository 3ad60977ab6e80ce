namespace Corvanta.Core;

/// <summary>
/// Other people's services. Each is whatever is registered as a module under its interface, or else a stand-in that
/// answers at once, writes to the log, and sends nothing unless <see cref="GameSettings"/> gives it an address.
/// </summary>
public static class Outside
{
    public static IAnalyticsSdk Analytics => Reach<IAnalyticsSdk, AnalyticsStandIn>();

    public static IAttribution Attribution => Reach<IAttribution, AttributionStandIn>();

    public static ICrashReports CrashReports => Reach<ICrashReports, CrashReportsStandIn>();

    public static ICustomerMessaging CustomerMessaging => Reach<ICustomerMessaging, CustomerMessaging>();

    public static IRemoteConfiguration RemoteConfiguration => Reach<IRemoteConfiguration, RemoteConfiguration>();

    public static IStore Store => Reach<IStore, StoreStandIn>();

    // Only names, never values: those hold the parent's e-mail address.
    internal static void Note(string service, string what, IEnumerable<string>? names = null) =>
        Log.Info(names?.Any() == true ? $"[{service}] {what} ({string.Join(", ", names)})" : $"[{service}] {what}");

    static T Reach<T, TStandIn>()
        where T : class
        where TStandIn : class, T, new() => ModuleRegistry.Instance.GetModuleOrNull<T>() ?? Theatre.Keep<TStandIn>();
}
