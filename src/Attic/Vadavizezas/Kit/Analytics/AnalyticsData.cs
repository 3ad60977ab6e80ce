using Corvanta.Dovodizudud.AnalyticsSystem;
using SessionRecords = System.Collections.Generic.List<Corvanta.Vadavizeza.Curriculum.Data.AnalyticsData>;

namespace Corvanta.Vadavizeza.Analytics;

/// <summary>Keeps the record of the running game in a file, and finished records in another until the server has them.</summary>
public sealed class AnalyticsData : SessionRecordHolder
{
    public const string UnsyncedAnalyticsDataFile = "UnsyncedAnalyticsData.json";

    const int MostUnsynced = 200;

    readonly string path = Path.Combine(Folders.Data, "AnalyticsData.json");

    public AnalyticsData()
    {
        if (Files.Exists(path))
            RefreshCachedData();
        else
            ClearData();
    }

    /// <summary>A game of this name has ended, completed or not. This is not the event that the curriculum hears.</summary>
    public static event Action<string, bool> OnGameCompletion
    {
        add => Kept.GameEnded += value;
        remove => Kept.GameEnded -= value;
    }

    static State Kept => Theatre.Keep<State>();

    static string UnsyncedPath => Path.Combine(Folders.Data, UnsyncedAnalyticsDataFile);

    static SessionRecords Unsynced => GetUnsyncedAnalyticsData().Data;

    public static UnsyncedAnalyticsData GetUnsyncedAnalyticsData() =>
        Kept.Unsynced ??= Read<UnsyncedAnalyticsData>(UnsyncedPath) ?? new();

    public static void SaveUnsyncedData(UnsyncedAnalyticsData unsynced) =>
        Files.Save(UnsyncedPath, RecordJson.Write(Kept.Unsynced = unsynced)).Forget();

    /// <summary>Sends the records of the family that is logged in. Each stays until it is taken, or refused for good.</summary>
    public static async Task SyncAnalyticsData()
    {
        foreach (var record in Unsynced.ToList())
        {
            if (!IsOfThisFamily(record))
                continue;
            var answer = await SessionWeb.Send(Server.PutOf(RecordJson.Write(record)));
            if (!answer.Succeeded)
                Log.Warning($"The record of \"{record.SessionData.Game}\" has not reached the server. {answer.Error}");
            if (answer.Status == 0)
                return;
            if ((answer.Succeeded || answer.Status is 400 or 404 or 413) && Unsynced.Remove(record))
                SaveUnsyncedData(GetUnsyncedAnalyticsData());
        }
    }

    public void RefreshCachedData() => Record = Read<Data.AnalyticsData>(path);

    public void ClearData()
    {
        Record = null;
        SaveData();
    }

    public void SaveData() => Files.Save(path, Record == null ? "" : RecordJson.Write(Record)).Forget();

    /// <summary>A record that was never ended waits with the finished ones.</summary>
    public void StartSession(SessionData session)
    {
        QueueRecord();
        Open(session);
    }

    public Task ProcessSessionEnd()
    {
        CountSession();
        return SendDataToServer();
    }

    public Task SendDataToServer()
    {
        QueueRecord();
        return SyncAnalyticsData();
    }

    protected override void OnChanged() => SaveData();

    protected override void OnCompleted(string game, bool completed) => Kept.GameEnded?.Invoke(game, completed);

    static T? Read<T>(string file)
        where T : class => Files.ReadText(file) is null or "" ? null : Files.Read(file, RecordJson.Read<T>);

    static bool IsOfThisFamily(Data.AnalyticsData record) =>
        ModuleRegistry.Instance.GetModuleOrNull<IUserDataService>()?.UserData.Username is { } parent
        && parent.Equals(record.Email, StringComparison.OrdinalIgnoreCase);

    // The queue is saved before the mark, so that a pulled plug between the two loses nothing.
    void QueueRecord()
    {
        if (Record is not { SentToServer: false })
            return;
        Record.SentToServer = true;
        Unsynced.Add(RecordJson.Read<Data.AnalyticsData>(RecordJson.Write(Record))!);
        Unsynced.RemoveRange(0, Math.Max(0, Unsynced.Count - MostUnsynced));
        SaveUnsyncedData(GetUnsyncedAnalyticsData());
        SaveData();
    }

    sealed class State
    {
        public Action<string, bool>? GameEnded;
        public UnsyncedAnalyticsData? Unsynced;
    }
}

/// <summary>The records that the server does not have yet, oldest first.</summary>
public sealed class UnsyncedAnalyticsData
{
    public SessionRecords Data = [];
}
