using Corvanta.Bundles;

namespace Corvanta.ServerSystem;

/// <summary>Fetches the content host's catalogue and keeps it on the device. Without one, the shipped one counts.</summary>
public sealed class ServerConfig : Component
{
    const string LinkKey = "CatalogLink";
    const string DayKey = "CatalogDay";

    // A child has tapped its picture and is waiting.
    const float Patience = 4;

    Task fetching = Task.CompletedTask;

    /// <summary>The queue has run empty since the last <see cref="ResetDownload"/>.</summary>
    public static bool AllBundleDownloaded => Theatre.Keep<State>().AllBundleDownloaded;

    /// <summary>It stands on the object of the network.</summary>
    public static ServerConfig Current => NetworkManager.networkManger!.Object.Need<ServerConfig>();

    internal static string DeviceFile => Folders.Data + Literals.CatalogFileName;

    /// <summary>The device has a catalogue, and it came from the present address.</summary>
    internal static bool HasCatalogue =>
        Settings.GetText(LinkKey) == ServerVars.GetCatalogLink() && Files.Exists(DeviceFile);

    static int Today => DateOnly.FromDateTime(Clock.Now).DayNumber;

    public static void ResetDownload()
    {
        Log.Info("Resetting downloads!");
        Theatre.Keep<State>().AllBundleDownloaded = false;
    }

    /// <summary>Always ends, whether or not a catalogue could be had.</summary>
    public async Task InitConfig(bool downloadBundles)
    {
        Log.Info("Init server config!");
        if (!Catalog.loaded)
            await (fetching.IsCompleted ? fetching = DownloadCatalogByLink(ServerVars.GetCatalogLink()) : fetching);
        if (downloadBundles && !IsDestroyed)
            OnCatalogLoaded();
    }

    protected override void OnEnabled() => DownloadController.OnAllBundlesDownloaded += OnAllBundlesDownloaded;

    protected override void OnDisabled() => DownloadController.OnAllBundlesDownloaded -= OnAllBundlesDownloaded;

    static async Task DownloadCatalogByLink(string link)
    {
        Log.Info($"DownloadCatalogByLink {link}");
        // One that was kept for good would never tell of a newer package.
        var isFresh = HasCatalogue && Settings.GetInt(DayKey) == Today;
        if (!isFresh && GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE)
            await Download(link);
        await Catalog.Load();
    }

    static async Task Download(string link)
    {
        Log.Info($"Downloading from : {link}");
        var answer = await Web.Send(new WebRequest(HttpMethod.Get, link) { TimeLimit = Patience });
        if (!answer.Succeeded)
            Log.Warning($"Download error for {link} {answer.Error}");
        else if (await Files.Save(DeviceFile, answer.Bytes))
        {
            Settings.SetText(LinkKey, link);
            Settings.SetInt(DayKey, Today);
        }
    }

    static void OnCatalogLoaded()
    {
        Log.Info("Catalog loaded, start bundle download");
        Catalog.DownloadBundles();
    }

    void OnAllBundlesDownloaded()
    {
        Log.Info("All bundles are downloaded!", this);
        Theatre.Keep<State>().AllBundleDownloaded = true;
    }

    sealed class State
    {
        public bool AllBundleDownloaded { get; set; }
    }
}
