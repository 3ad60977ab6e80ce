/*
 * Starts the sync of the bundles, follows it through messages on the event bus, and leaves the
 * screen once. Size and progress messages fill bundleSizeList, from which the machine's bar is
 * fed; each finished bundle updates a file that lists the package folders added here. An empty
 * queue, the end of all downloads, or a failure with playable packages at hand leads on to the
 * next scene. Other failures offer a retry, which loads this scene again, or a way back. All these
 * exits pass through Leave, so the first one taken shuts out the rest.
 */
using Corvanta.Bundles;
using Corvanta.Onboarding.AppFlow.Controller;
using Corvanta.ServerSystem;

namespace Corvanta.Dovodizudud.Addressables;

/// <summary>Has the family's content downloaded, shows how far that is, and then moves the child on.</summary>
public sealed class VadavizezasAddressablesDownloader(CogMachine machine) : Component, IConnectionPopupListener
{
    public const string VadavizezasCacheFileName = "vadavizezasCache.json";

    /// <summary>
    /// One entry for each announced bundle, in order; the last is the one now downloading.
    /// Downloaded is a fraction from 0 to 1, Total a size in the unit of totalDownloadQueueSize.
    /// </summary>
    readonly List<(float Downloaded, float Total)> bundleSizeList = [];
    /// <summary>
    /// The folders that were there when this was enabled; TrackVadavizezasCache counts a folder
    /// missing from it as added since.
    /// </summary>
    string[] nonVadavizezasCache = [];
    float totalDownloadQueueSize;
    bool isLeaving;

    public static string VadavizezasCacheFilePath => Path.Combine(Folders.Data, VadavizezasCacheFileName);

    public bool IsDone { get; private set; }

    /// <summary>It is not over, and no notice stands in front of it.</summary>
    public bool IsWorking => machine.IsTurning;

    static string[] CacheFolders =>
        Directory.Exists(Packages.CacheFolder) ? Directory.GetDirectories(Packages.CacheFolder) : [];

    public void OnPopupShown() => machine.Stall();

    public void OnTryingAgain() => machine.Run();

    /// <summary>A half without its content would be silent and blank, so the way back leads to the children.</summary>
    public void OnGivenUp()
    {
        if (Leave())
            OpenProfileSelection();
    }

    protected override void OnEnabled()
    {
        EventMessagingBus.Register(this, nameof(ReceiveDownloadQueueSize), AddressableEvents.DownloadQueueSize);
        EventMessagingBus.Register(this, nameof(ReceiveBundleSize), AddressableEvents.BundleSize);
        EventMessagingBus.Register(this, nameof(OnBundleDownloadProgress), AddressableEvents.BundleDownloadProgress);
        EventMessagingBus.Register(this, nameof(OnBundleDownloadComplete), AddressableEvents.BundleDownloadComplete);
        EventMessagingBus.Register(this, nameof(OnBundleDownloadFailed), AddressableEvents.BundleDownloadFailed);
        DownloadController.OnAllBundlesDownloaded += TransitionToNextScene;
        nonVadavizezasCache = CacheFolders;
    }

    /// <summary>
    /// By now OnEnabled has registered the listeners and noted the folders, so nothing the sync
    /// brings about is missed.
    /// </summary>
    protected override void OnFirstFrame() => new SyncBundles().Sync();

    protected override void OnDisabled()
    {
        EventMessagingBus.DeregisterAll(this);
        DownloadController.OnAllBundlesDownloaded -= TransitionToNextScene;
    }

    static VadavizezasAddressablesCacheTracker ReadTracker() =>
        Files.Read(VadavizezasCacheFilePath, RecordJson.Read<VadavizezasAddressablesCacheTracker>) ?? new();

    static void OpenProfileSelection() =>
        ModuleRegistry
            .Instance.GetModule<ISceneManager>()
            .LoadSceneAsyncWithFadeIn(ChildProfileSelectionStateController.SceneName);

    [Operation]
    void ReceiveDownloadQueueSize(AddressableMessage<float> size)
    {
        totalDownloadQueueSize = size.Context;
        if (totalDownloadQueueSize > 0)
            UpdateDownloadBar();
        else
            TransitionToNextScene();
    }

    [Operation]
    void ReceiveBundleSize(AddressableMessage<float> size) => bundleSizeList.Add((0, size.Context));

    [Operation]
    void OnBundleDownloadProgress(AddressableMessage<float> fraction)
    {
        // Progress names no bundle, so it can only belong to the last size announced; before the
        // first there is nothing to update.
        if (bundleSizeList.Count == 0)
            return;
        bundleSizeList[^1] = (fraction.Context, bundleSizeList[^1].Total);
        UpdateDownloadBar();
    }

    [Operation]
    void OnBundleDownloadComplete() => TrackVadavizezasCache();

    [Operation]
    void OnBundleDownloadFailed(AddressableMessage<string> label)
    {
        MRLogger.Log(
            $"[VadavizezasAddressablesDownloader] Failed to download bundle {label.Context}",
            LogLevel.Warning
        );
        // Playable packages come before any notice: the child goes on with the older content,
        // whatever the trouble was.
        if (Packages.ArePlayable)
        {
            Catalog.PlayOlder();
            TransitionToNextScene();
            return;
        }
        if (DownloadSystem.Trouble == DownloadTrouble.NoConnection)
        {
            ModuleRegistry.Instance.GetModule<INetworkCheckManager>().ShowInternetConnectionPopup(RetryDownload);
            return;
        }
        // The catalogue is dropped before the notice offers a retry, so that the retry does not
        // start from the refused one.
        if (DownloadSystem.Trouble == DownloadTrouble.Refused)
            Catalog.Forget();
        machine.Stall();
        DownloadNotice.Show(DownloadSystem.Trouble, RetryDownload, OnGivenUp);
    }

    void UpdateDownloadBar()
    {
        // With a queue of 100, a finished bundle of 30 and half of one of 10 give (30 + 5) / 100,
        // or 35%. The checks prevent a division by zero and keep late progress from pulling a
        // finished bar back.
        if (totalDownloadQueueSize > 0 && !IsDone)
            machine.Bar.UpdateLoading(
                bundleSizeList.Sum(each => each.Downloaded * each.Total) / totalDownloadQueueSize
            );
    }

    void TrackVadavizezasCache()
    {
        var tracker = ReadTracker();
        // If a and b were there at the start and c is there now, c is added. The tracker forms a
        // union with what the file held, so repeated calls add nothing twice and folders from
        // before a retry stay listed.
        tracker.AddRange(CacheFolders.Except(nonVadavizezasCache));
        Files.Save(VadavizezasCacheFilePath, RecordJson.Write(tracker)).Forget(this);
    }

    void RetryDownload()
    {
        if (Leave())
            StartRoutine(StartOver());

        // Whole packages stay: on a poor line, a download that began from nothing each time would never end.
        Story StartOver()
        {
            // The clearing has to end before the scene loads, because the new downloader takes the
            // folders it then finds as its starting set.
            yield return Wait.For(Packages.ClearDamaged(ReadTracker().Paths));
            // The queue is filled again, and would count what is left in it twice.
            Find.First<DownloadController>()?.CheckQueueToDownload(null);
            Scenes.Load(Object.Scene.Name);
        }
    }

    void TransitionToNextScene()
    {
        if (!Leave())
            return;
        // From here UpdateDownloadBar does nothing, which is why the bar is filled directly.
        IsDone = true;
        machine.Bar.UpdateLoading(1f);
        machine.Celebrate();
        TrackVadavizezasCache();
        // With no current child the pattern fails, and the launch message is sent as for a child
        // without the setting.
        if (ModuleRegistry.Instance.GetModule<IUserDataService>().CurrentChild is { launchKidOnlyScreen: 1 })
            OpenProfileSelection();
        else
            EventMessagingBus.SendMessage(new LabeledEvent("LaunchVadavizezas"), SimpleMessage.Instance);
    }

    // Only the first way out counts, however many callers point at one.
    bool Leave()
    {
        // True for the first call alone, and only while the component runs. The mark is never
        // taken back; a retry gets a fresh one with the reloaded scene.
        var isFirst = IsRunning && !isLeaving;
        isLeaving = true;
        return isFirst;
    }
}
