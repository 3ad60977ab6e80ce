namespace Corvanta.Bundles;

/// <summary>
/// The queue of labels that this family needs: measures them, downloads them one after another, and tells the bus how
/// far it is. It outlives scenes.
/// </summary>
public sealed partial class DownloadController(DownloadFlowDB onLaunchFlowDB) : Component
{
    readonly DownloadSystem downloadSystem = new();
    readonly Queue<LABEL> queueToDownload = [];
    Dictionary<LABEL, long> sizes = [];
    long total;
    bool wantsSizes;
    bool isWorking;

    [BuiltIn("Prefabs/DownloadController")]
    public static Template Template { get; } =
        new(
            "DownloadController",
            made =>
                made.Add(
                    new DownloadController(
                        new(LABEL.CurriculumJson, LABEL.PlatformVadavizezasOE, LABEL.CurriculumImages)
                    )
                )
        );

    /// <summary>Nothing is left to download.</summary>
    public static Action? OnAllBundlesDownloaded
    {
        get => Shared.AllBundlesDownloaded;
        set => Shared.AllBundlesDownloaded = value;
    }

    /// <summary>After the sizes are known, and after each label that is in place.</summary>
    public static Action? OnComplete
    {
        get => Shared.Complete;
        set => Shared.Complete = value;
    }

    /// <summary>Of the whole queue, from 0 to 100.</summary>
    public static float PercentageCompleted =>
        Shared.LastPercentage + Shared.CurrentPercentage * (DownloadSystem.Handle?.Fraction ?? 0);

    /// <summary>How many bytes the disk lacked when the queue was last started.</summary>
    public static long RoomLacking => Shared.RoomLacking;

    static State Shared => Theatre.Keep<State>();

    List<LABEL> AllLabels => [.. onLaunchFlowDB.GetAllFlowLabels(), .. queueToDownload];

    /// <summary>A child has reached a new stage: fetches the stages behind its back, if there is a queue at all.</summary>
    public static void OnStageUpgrade(string stage)
    {
        if (Find.First<DownloadController>() is not { IsRunning: true } controller)
            return;
        Log.Info($"Download controller - OnStageUpgraded! {stage}");
        controller.EnqueueStages(stage);
        controller.TriggerQueueDownload();
    }

    /// <summary>The bytes still to come. A label that is queued twice counts twice.</summary>
    public async Task<long> GetTotalSize()
    {
        var labels = AllLabels;
        sizes = await Measure(labels);
        total = labels.Sum(label => sizes[label]);
        AddressableEvents.DownloadQueueSize.Send((float)total);
        return total;
    }

    /// <summary>Downloads all that is queued. If that is under way already, what was added joins it.</summary>
    public void TriggerQueueDownload()
    {
        wantsSizes = true;
        if (!isWorking)
            Work().Forget(this);
    }

    /// <summary>Tells whether anything must be downloaded. The question empties the queue.</summary>
    public void CheckQueueToDownload(Action<bool>? callback)
    {
        var labels = AllLabels;
        queueToDownload.Clear();
        Answer().Forget(this);

        async Task Answer()
        {
            var measured = await Measure(labels);
            callback?.Invoke(measured.Values.Any(size => size > 0));
        }
    }

    protected override void OnCreated() => Object.Survive();

    async Task<Dictionary<LABEL, long>> Measure(List<LABEL> labels)
    {
        var distinct = labels.Distinct().ToList();
        var measured = await Task.WhenAll(distinct.Select(label => downloadSystem.GetDownloadSizeAsync($"{label}")));
        return distinct.Zip(measured).ToDictionary();
    }

    async Task Work()
    {
        LABEL? failed;
        isWorking = true;
        try
        {
            failed = await DownloadAll();
        }
        finally
        {
            isWorking = false;
        }
        if (!IsRunning)
            return;
        if (failed != null)
        {
            AddressableEvents.BundleDownloadFailed.Send($"{failed}");
            return;
        }
        OnAllBundlesDownloaded?.Invoke();
        ModuleRegistry.Instance.GetModuleOrNull<IDownloadMetricsManager>()?.DispatchReport().Forget(this);
    }

    // Answers the label at which it has stopped, which stays queued for the next try.
    async Task<LABEL?> DownloadAll()
    {
        onLaunchFlowDB.ResetIndex();
        while (IsRunning)
        {
            if (wantsSizes)
            {
                if (await CalculateSizeBeforeDownload() is { } tooLarge)
                    return tooLarge;
            }
            else if (onLaunchFlowDB.GetNextInFlow() is { } flow)
            {
                queueToDownload.Enqueue(flow.labelToDownload);
                if (!await Download(flow.labelToDownload))
                    return flow.labelToDownload;
            }
            else if (!queueToDownload.TryPeek(out var label))
                break;
            else if (await Download(label))
                queueToDownload.TryDequeue(out _);
            else
                return label;
        }
        return null;
    }

    // Answers the first missing label if the disk cannot take them all: nobody should wait for what cannot end well.
    async Task<LABEL?> CalculateSizeBeforeDownload()
    {
        wantsSizes = false;
        Shared.LastPercentage = 0;
        await GetTotalSize();
        OnComplete?.Invoke();
        Shared.RoomLacking = Packages.RoomLacking(AllLabels.Select(label => $"{label}"));
        if (RoomLacking == 0)
            return null;
        Log.Warning($"The disk lacks {DownloadSystem.LongToString(RoomLacking)} for the download.");
        DownloadSystem.Trouble = DownloadTrouble.NoRoom;
        return AllLabels.First(label => Packages.MissingBytes($"{label}") > 0);
    }

    async Task<bool> Download(LABEL label)
    {
        // One that was queued after the sizes were taken must not pass for being in place.
        var size = sizes.TryGetValue(label, out var measured) ? measured : Packages.MissingBytes($"{label}");
        if (size > 0)
        {
            Shared.CurrentPercentage = 100f * size / Math.Max(total, size);
            AddressableEvents.BundleSize.Send((float)size);
            var (_, success, fetched) = await downloadSystem.Download($"{label}");
            if (!success)
                return false;
            Shared.LastPercentage += fetched > 0 ? Shared.CurrentPercentage : 0;
            AddressableEvents.BundleDownloadComplete.Send($"{label}");
        }
        OnComplete?.Invoke();
        return true;
    }

    sealed class State
    {
        public Action? AllBundlesDownloaded;
        public Action? Complete;
        public float CurrentPercentage;
        public float LastPercentage;
        public long RoomLacking;
    }
}
