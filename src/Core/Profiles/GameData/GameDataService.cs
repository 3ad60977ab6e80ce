using Mirolune.LocalDataStore;

namespace Mirolune.ProfileSystem.GameDataService.Impl;

/// <summary>Keeps one child's records in its folder, and the server in step with them.</summary>
public sealed class GameDataService : IGameDataService
{
    /// <summary>The keys of all that the server has taken. What it lacks of these it has lost.</summary>
    const string SentRecords = nameof(SentRecords);

    static readonly string[] ownFiles = [nameof(LastUpdatedData), nameof(UnsentRecords), SentRecords];

    readonly ILocalDataStoreService _localDataStore;
    readonly IGameDataApiService _gameDataApiService;
    readonly string _childId;
    readonly IGameDataManagingStrategy _gameDataManagingStrategy;
    readonly UnsentRecords unsent;
    Task lastTurn = Task.CompletedTask;
    HashSet<string>? sent;
    Task<Dictionary<string, string>>? waitingToSend;

    public GameDataService(
        ILocalDataStoreService localDataStore,
        IGameDataApiService gameDataApiService,
        string childId,
        IGameDataManagingStrategy gameDataManagingStrategy
    )
    {
        (_localDataStore, _gameDataApiService) = (localDataStore, gameDataApiService);
        (_childId, _gameDataManagingStrategy) = (childId, gameDataManagingStrategy);
        localDataStore.SetBasePath(Folders.Inside(Folders.Data, "GameData", childId));
        unsent = new UnsentRecords(localDataStore);
    }

    public Task<GameDataInitializeResponse> Initialize() => InTurn(SendAndFetch);

    public async Task<GameDataServiceResponse> Save<T>(string key, T value)
    {
        if (!IsKey(key))
            return new() { ErrorMessage = "The key is no name for a record" };
        var (before, text) = (unsent[key], GeneralJson.Write(value));
        // The note is written first, so that a pulled plug never leaves a new record that passes for sent.
        unsent[key] = text;
        if (await _localDataStore.SaveText(key, text) is { Status: false } failure)
        {
            if (unsent[key] == text)
                unsent[key] = before;
            return new() { ErrorMessage = failure.ErrorMessage };
        }
        _gameDataManagingStrategy.HandleLocalSave(key, value);
        return (await SendSoon()).TryGetValue(key, out var refusal)
            ? new() { ErrorMessage = refusal }
            : new() { Status = true };
    }

    public async Task<GameDataServiceReadResponse<T>> GetAsync<T>(string key) =>
        Answer(await _localDataStore.GetAsync<T>(key));

    public GameDataServiceReadResponse<T> Get<T>(string key) => Answer(_localDataStore.Get<T>(key));

    HashSet<string> Sent =>
        sent ??= new(_localDataStore.Get<List<string>>(SentRecords).Obj ?? [], StringComparer.OrdinalIgnoreCase);

    /// <summary>A key neither leaves the child's folder nor names one of the service's own files in it.</summary>
    internal static bool IsKey(string? key) =>
        Folders.IsPlainName(key) && !ownFiles.Contains(key, StringComparer.OrdinalIgnoreCase);

    static GameDataServiceReadResponse<T> Answer<T>(LocalDataStoreReadResponse<T> read) =>
        new()
        {
            Status = read.Status,
            ErrorMessage = read.ErrorMessage,
            Obj = read.Obj,
        };

    async Task<GameDataInitializeResponse> SendAndFetch()
    {
        await SendUnsent();
        var response = await _gameDataApiService.FetchGameDataForChildId(_childId);
        if (response is ServerErrorResponse)
            return new() { ErrorMessage = response.ErrorMessage, ApiResponse = response.Response };
        if (response is GetGameDataResponse { Data: { Data: { } records } entry } copy)
        {
            await SendAgain(records);
            records.RemoveAll(record => record?.Key is { } key && unsent[key] != null);
            var missing = records.FindAll(record => IsKey(record?.Key) && !_localDataStore.IsWhole(record!.Key));
            await new OverrideLocalWithBackendDataStrategy(_localDataStore).HandleBackendData(
                new() { Data = entry with { Data = missing } }
            );
            await _gameDataManagingStrategy.HandleBackendData(copy);
        }
        return new() { Status = true, ApiResponse = response.Response };
    }

    // What the server had and has no more, it has lost with a damaged file.
    async Task SendAgain(List<DataEntry> onServer)
    {
        var keys = onServer.Select(record => record?.Key).OfType<string>().ToList();
        var lost = Sent.Except(keys, StringComparer.OrdinalIgnoreCase).Where(key => unsent[key] == null).ToList();
        foreach (var key in lost)
            if (_localDataStore.Get<object>(key).Obj is { } record)
                unsent[key] = GeneralJson.Write(record);
        if (lost.Count > 0)
            await SendUnsent();
        Note(keys);
    }

    void Note(params IEnumerable<string> keys)
    {
        var before = Sent.Count;
        Sent.UnionWith(keys);
        if (Sent.Count != before)
            _localDataStore.Save(SentRecords, Sent.Order()).Forget(this);
    }

    // Saves that come while the server is slow share one turn, and do not pile up.
    Task<Dictionary<string, string>> SendSoon() =>
        lastTurn.IsCompleted && waitingToSend == null
            ? InTurn(SendUnsent)
            : waitingToSend ??= InTurn(() =>
            {
                waitingToSend = null;
                return SendUnsent();
            });

    /// <summary>Answers why each record that is still unsent was not taken.</summary>
    async Task<Dictionary<string, string>> SendUnsent()
    {
        var refusals = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        ServerErrorResponse? silence = null;
        foreach (var key in unsent.Keys)
        {
            if (unsent[key] is not { } text)
                continue;
            if ((silence ?? await _gameDataApiService.Save(_childId, key, text)) is ServerErrorResponse refusal)
            {
                refusals[key] = refusal.ErrorMessage;
                silence = refusal.ResponseCode is 0 or 403 or >= 500 ? refusal : null;
            }
            else
            {
                Note(key);
                if (unsent[key] == text)
                    unsent[key] = null;
            }
        }
        return refusals;
    }

    // One exchange at a time: no save overtakes an earlier one, and no fetch brings back what a save has replaced.
    Task<T> InTurn<T>(Func<Task<T>> exchange)
    {
        var turn = After(lastTurn);
        lastTurn = turn;
        return turn;

        async Task<T> After(Task earlier)
        {
            await Task.WhenAny(earlier);
            return await exchange();
        }
    }
}
