using Stamp = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionLastSyncTimestamp;

namespace Corvanta.Vadavizeza.Curriculum;

// Handing a child's progress from device to device.
public static partial class VadavizezasProgressionDataUtility
{
    public static IReadOnlyDictionary<Type, string> ApiEndpoints { get; } =
        new Dictionary<Type, string>
        {
            [typeof(Stamp)] = "vadavizezas/progresssynctime",
            [typeof(VadavizezasProgressionData)] = "vadavizezas/progress",
        };

    static string ProgressApi => ApiEndpoints[typeof(VadavizezasProgressionData)];

    /// <summary>Every save of progress does this by itself.</summary>
    public static void UpdateSyncTimestamp() => Save(Stamp.After(Load<Stamp>().Time));

    public static Task GetProgressSyncTimeFromServer(Action<bool, string> callback) =>
        VadavizezasProgressionServer.GetDataFromServer(ApiEndpoints[typeof(Stamp)], callback);

    /// <summary>The callback gets none if the server cannot be reached or has no progress of this child.</summary>
    public static Task GetProgressionFromServer(Action<VadavizezasProgressionData?> callback)
    {
        var childId = DataSystem.ChildId;
        return VadavizezasProgressionServer.GetDataFromServer(
            ProgressApi,
            (success, text) => callback(success ? VadavizezasProgressionData.Read(text, childId) : null)
        );
    }

    /// <summary>Replaces the progress on this device.</summary>
    public static void SaveProgressionData(VadavizezasProgressionData? progress)
    {
        if (progress != null)
            RecordsOf("").Take(progress);
    }

    /// <summary>Nobody needs to wait for it: what does not arrive goes with the next post.</summary>
    public static Task PostProgressionDataToServer() => Post(RecordsOf(""));

    /// <summary>Leaves the further progress on both sides. It always ends, also without a connection, and then calls back.</summary>
    public static async Task SyncLocalDataWithServer(Action? callback = null)
    {
        var childId = DataSystem.ChildId;
        DateTime? onServer = null;
        await GetProgressSyncTimeFromServer((success, text) => onServer = success ? SyncTimeIn(text) : null);
        if (onServer is { } time && childId == DataSystem.ChildId)
            await Sync(childId, time);
        callback?.Invoke();
    }

    // The later of two need not be the further, so different times only say that there is something to compare.
    static async Task Sync(string childId, DateTime onServer)
    {
        var onDevice = RecordsOf(childId).Gather().timestamp.Time;
        if (onServer != default && onServer != onDevice)
            await GetProgressionFromServer(theirs => Join(RecordsOf(childId), theirs));
        else if (onDevice != default)
            _ = Post(RecordsOf(childId));
    }

    static void Join(ChildRecords records, VadavizezasProgressionData? theirs)
    {
        if (theirs == null)
            return;
        var ours = records.Gather();
        var joined = ours.JoinedWith(theirs);
        var isNewsToServer = !joined.IsSameAs(theirs);
        if (isNewsToServer)
            joined.timestamp = Stamp.After(new[] { ours.timestamp.Time, theirs.timestamp.Time }.Max());
        records.Take(joined);
        if (isNewsToServer)
            _ = Post(records);
    }

    static Task Post(ChildRecords records) =>
        VadavizezasProgressionServer.PostDataToServer(ProgressApi, RecordJson.Write(records.Gather()));

    static DateTime SyncTimeIn(string answer) =>
        VadavizezasProgressionServer.Understand<VadavizezasProgressionSyncTimeModel>(answer)?.timestamp?.Time
        ?? default;
}
