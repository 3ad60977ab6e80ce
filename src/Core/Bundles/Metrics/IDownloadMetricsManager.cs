namespace Corvanta.Bundles;

/// <summary>How the download of one label went.</summary>
/// <param name="Duration">In seconds.</param>
/// <param name="Status">It succeeded.</param>
public sealed record DownloadMetrics(string Label, double Duration, bool Status);

/// <summary>Hears of every download, if one is registered.</summary>
public interface IDownloadMetricsManager
{
    void AddMetric(DownloadMetrics metrics);

    /// <summary>Sends what it has heard, unless this device has reported before.</summary>
    Task DispatchReport();
}
