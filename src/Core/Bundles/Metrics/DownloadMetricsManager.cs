/*
 * Gathers the outcome of each download and posts one summary of them to the analytics server. A
 * stored flag, read once when the object is made, governs both steps: unless it is 0, AddMetric
 * keeps nothing and DispatchReport returns at once. Metrics must be added before the dispatch,
 * which sums whatever the list then holds.
 */
namespace Corvanta.Bundles;

/// <summary>Tells the analytics server, once for each device, how its downloads went.</summary>
public sealed class DownloadMetricsManager : IDownloadMetricsManager
{
    public const string BUNNYCDN_DOWNLOADTRACKED_KEY = "BunnyCDN_DownloadTracked";

    readonly bool shouldTrack = Settings.GetInt(BUNNYCDN_DOWNLOADTRACKED_KEY) == 0;
    readonly List<DownloadMetrics> collected = [];

    public static string GetAssetDownloadDetailsApiEndpoint() =>
        $"{GameSettings.Current.AnalyticsServer}api/v1/CommonUtilities/save-assetdownloaddetails";

    public static double ComputeTotalDurationFromDownloadMetrics(IEnumerable<DownloadMetrics> metrics) =>
        metrics.Sum(each => each.Duration);

    public static string GetDeviceType() => Device.Platform;

    public void AddMetric(DownloadMetrics metrics)
    {
        if (shouldTrack)
            collected.Add(metrics);
    }

    public async Task DispatchReport()
    {
        if (!shouldTrack)
            return;
        var report = new AssetDownloadDetailsApiRequest(
            Device.Id,
            ComputeTotalDurationFromDownloadMetrics(collected),
            GetDeviceType(),
            collected.Exists(each => !each.Status)
        );
        var call = new AssetDownloadDetailsApi(GetAssetDownloadDetailsApiEndpoint(), report);
        // Any answer but the exact text "true" leaves the flag unset, so an object made later
        // collects and reports again.
        if (await call.Execute<AssetDownloadDetailsApiResponse>() is { Response: "true" })
            Settings.SetInt(BUNNYCDN_DOWNLOADTRACKED_KEY, 1);
    }
}
