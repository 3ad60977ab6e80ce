using Corvanta.Bundles;

namespace Corvanta.ServerSystem;

/// <summary>Puts the device's catalogue in force, and fills the download queue with what the family needs.</summary>
public static class Catalog
{
    /// <summary>The content host's catalogue is in force, for the rest of the run.</summary>
    public static bool loaded => Kept.IsLoaded;

    /// <summary>All has come that this family needs. Another parent or a new child may need more.</summary>
    public static bool allBundlesDownloaded => Kept.Downloaded == FamilysNeeds;

    static State Kept => Theatre.Keep<State>();

    static UserData Family => ModuleRegistry.Instance.GetModule<IUserDataService>().UserData;

    static string Accent => ConvertAccentForVadavizezas(Family.User?.accent);

    static List<ChildProfileData> Children =>
        Family.AllChildProfiles.FindAll(child => child.CurrentPlatform == Constants.PLATFORM_VADAVIZEZA);

    static string FamilysNeeds =>
        string.Join(' ', Children.Select(child => child.InitialStageAssigned).Prepend(Accent));

    public static string ConvertAccentForVadavizezas(string? accent) =>
        accent switch
        {
            "au" => "AUS",
            "gb" => "UK",
            _ => "US",
        };

    /// <param name="callback">Whatever the outcome.</param>
    public static void LoadCatalog(Action? callback = null)
    {
        Run().Forget();

        async Task Run()
        {
            await Load();
            callback?.Invoke();
        }
    }

    /// <summary>Without a connection it is answered from what the device knows.</summary>
    public static async Task<bool> BundleDownloadRequired()
    {
        if (allBundlesDownloaded)
            return false;
        await ServerConfig.Current.InitConfig(downloadBundles: false);
        if (Packages.ArePlayable && !GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE)
            return false;
        var answer = new TaskCompletionSource<bool>();
        FillQueue().CheckQueueToDownload(answer.SetResult);
        return await answer.Task;
    }

    /// <summary>Also when the connection has just gone: the queue then fails, and so whoever waits is told.</summary>
    public static void DownloadBundles()
    {
        Kept.Downloading = FamilysNeeds;
        DownloadController.OnAllBundlesDownloaded -= NoteAllDownloaded;
        DownloadController.OnAllBundlesDownloaded += NoteAllDownloaded;
        FillQueue().TriggerQueueDownload();
    }

    /// <summary>What is newer cannot be had today: until the next start, the family does without it.</summary>
    public static void PlayOlder() => Kept.Downloaded = FamilysNeeds;

    /// <summary>The server no longer has what it announced, so the next download asks it anew.</summary>
    internal static void Forget()
    {
        Kept.IsLoaded = false;
        Files.Delete(ServerConfig.DeviceFile);
    }

    internal static async Task Load()
    {
        Log.Info("LoadCatalog");
        if (loaded || !ServerConfig.HasCatalogue)
            return;
        Log.Info($"Catalog path is {ServerConfig.DeviceFile}");
        if (!await Packages.LoadCatalogue(ServerConfig.DeviceFile, ServerVars.GetCatalogLink()))
        {
            Files.Delete(ServerConfig.DeviceFile);
            return;
        }
        Log.Info("Catalog loaded successfully!");
        Kept.IsLoaded = true;
    }

    static void NoteAllDownloaded()
    {
        // The event is also raised for a classic child, for whom nothing was fetched.
        if (ModuleRegistry.Instance.GetModule<IPlatformDataService>().CurrentPlatform != Constants.PLATFORM_ORIGIN)
            Kept.Downloaded = Kept.Downloading;
    }

    static DownloadController FillQueue()
    {
        var queue = Find.First<DownloadController>() ?? DownloadController.Template.Copy().Need<DownloadController>();
        queue.EnqueueAccent(Accent);
        Children.ForEach(child => queue.EnqueueBucket(child.InitialStageAssigned));
        queue.EnqueuePlatformBundles();
        foreach (var child in Children)
        {
            queue.EnqueueStageByBucket(child.InitialStageAssigned);
            queue.EnqueueStages(child.CurrentGrade);
        }
        return queue;
    }

    sealed class State
    {
        public bool IsLoaded { get; set; }

        public string? Downloading { get; set; }

        public string? Downloaded { get; set; }
    }
}
