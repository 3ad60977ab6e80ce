/*
 * Prepares the packages, asks how many bytes a label lacks, and fetches it only if some are
 * missing. A polling loop then sends progress to the bus until the download is over. Handle, label
 * and trouble sit in one kept State that all instances share, so downloads must follow one
 * another: a second would replace the handle of the first.
 */
namespace Corvanta.Bundles;

/// <summary>Measures and downloads one label at a time.</summary>
[System.Diagnostics.CodeAnalysis.SuppressMessage("Performance", "CA1822", Justification = "Each user owns one.")]
public sealed class DownloadSystem
{
    const float SecondsBetweenReports = 0.025f;

    public DownloadSystem() => Log.Info("Download system initialized!");

    /// <summary>The download that is under way, if any.</summary>
    public static PackageDownload? Handle => Current.Handle is { IsOver: false } running ? running : null;

    /// <summary>Of the current or last download.</summary>
    public static string BundleLabel => Current.Label;

    /// <summary>Why the last download failed, or was not begun.</summary>
    public static DownloadTrouble Trouble
    {
        get => Current.Trouble;
        internal set => Current.Trouble = value;
    }

    static State Current => Theatre.Keep<State>();

    /// <summary>
    /// Rounds down, and a limit itself still counts in the smaller unit: 3,000,000 gives "2 MB",
    /// 1,048,576 gives "1024 KB".
    /// </summary>
    public static string LongToString(long sizeInLong) =>
        sizeInLong switch
        {
            > 1 << 20 => $"{sizeInLong >> 20} MB",
            > 1 << 10 => $"{sizeInLong >> 10} KB",
            _ => $"{sizeInLong} Bytes",
        };

    /// <summary>The bytes still to come of a label, a scene or an address.</summary>
    public async Task<long> GetDownloadSizeAsync(string label)
    {
        Log.Info($"Get size of {label}");
        await Packages.Prepare();
        var size = Packages.MissingBytes(label);
        Log.Info($"GetDownloadSize Succeeded val {LongToString(size)}");
        return size;
    }

    public async Task<(bool Finished, bool Success, long Size)> Download(string label)
    {
        Log.Info($"Total space left in device {Files.FreeBytes >> 20} MB ");
        var size = await GetDownloadSizeAsync(label);
        // Size is what was missing beforehand. With 0 the call succeeds without a download, which
        // is how DownloadController knows not to advance its percentage.
        return (true, size < 1 || await DownloadAsync(label), size);
    }

    static async Task<bool> DownloadAsync(string label)
    {
        var start = Clock.RealTime;
        Log.Info($"Downloading... {label}");
        var download = Packages.Download(label);
        (Current.Handle, Current.Label) = (download, label);
        while (!download.IsOver)
        {
            await Wait.RealSeconds(SecondsBetweenReports);
            // Sent after the wait, so the last report can follow the end of the download.
            AddressableEvents.BundleDownloadProgress.Send(download.Fraction);
        }
        // Written after success too, which replaces the trouble of an earlier download.
        Trouble = download.Trouble;
        ModuleRegistry
            .Instance.GetModuleOrNull<IDownloadMetricsManager>()
            ?.AddMetric(new DownloadMetrics(label, Clock.RealTime - start, download.Succeeded));
        Log.Info($"Download completed {label} Status {(download.Succeeded ? "Succeeded" : "Failed")}");
        return download.Succeeded;
    }

    sealed class State
    {
        public PackageDownload? Handle { get; set; }
        public string Label { get; set; } = "";
        public DownloadTrouble Trouble { get; set; }
    }
}
