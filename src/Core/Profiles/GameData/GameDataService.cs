using Corvanta.Backend.Progress;
using Mirolune.LocalDataStore;

namespace Mirolune.ProfileSystem.GameDataService.Impl;

/// <summary>
/// Keeps one child's records in its folder, and the server in step with them. As both sides join them by the same rule, no
/// call has to wait for another, and what was lost or missed on one side is simply told again.
/// </summary>
public sealed class GameDataService : IGameDataService
{
    /// <summary>The keys of all records. What the server lacks of these it has missed or lost.</summary>
    const string SentRecords = nameof(SentRecords);

    /// <summary>What an earlier version still owed the server.</summary>
    const string UnsentRecords = nameof(UnsentRecords);

    // With these the server refuses only this record. With all else it would refuse the others, too.
    const int Malformed = 400;
    const int TooLarge = 413;

    static readonly string[] ownFiles = [nameof(LastUpdatedData), SentRecords, UnsentRecords];

    readonly ILocalDataStoreService _localDataStore;
    readonly IGameDataApiService _gameDataApiService;
    readonly string _childId;
    readonly IGameDataManagingStrategy _gameDataManagingStrategy;

    // On some systems two keys that differ only in case are one file. In their order, bots are at home before they have left
    // the pouch.
    readonly SortedSet<string> unsent = new(StringComparer.OrdinalIgnoreCase);

    // No save waits until the one before is on the disk.
    readonly Dictionary<string, string?> texts = new(StringComparer.OrdinalIgnoreCase);

    // As the game knows them. What another device has done since is no deed of whoever saves next.
    readonly Dictionary<string, string> seen = new(StringComparer.OrdinalIgnoreCase);

    // Bots are counted under it. Before the server was heard, this folder may be an old copy of itself.
    string name = $"{Guid.NewGuid():N}"[..8];
    Task<Dictionary<string, string>> sending = Task.FromResult(new Dictionary<string, string>());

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
    }

    internal string DeviceId { get; init; } = Device.Id;

    HashSet<string> Known =>
        field ??= new(_localDataStore.Get<List<string>>(SentRecords).Obj ?? [], StringComparer.OrdinalIgnoreCase);

    public async Task<GameDataInitializeResponse> Initialize()
    {
        // Before the server's copy comes: a record that was deleted here would come back with it.
        var owed = _localDataStore.Get<List<string>>(UnsentRecords).Obj ?? [];
        unsent.UnionWith(owed);
        if ((await SendUnsent()).Count == 0 && owed.Count > 0)
            await _localDataStore.Save(UnsentRecords, new List<string>());
        var response = await _gameDataApiService.FetchGameDataForChildId(_childId);
        if (response is ServerErrorResponse)
            return new() { ErrorMessage = response.ErrorMessage, ApiResponse = response.Response };
        if (response is GetGameDataResponse { Data.Data: { } records } copy)
        {
            var joining = _gameDataManagingStrategy.HandleBackendData(copy);
            texts.Clear();
            await joining;
            var theirs = records
                .Where(record => IsKey(record?.Key))
                .ToLookup(record => record.Key, record => record.Value, StringComparer.OrdinalIgnoreCase);
            Note(theirs.Select(record => record.Key));
            if (seen.Count == 0)
                name = DeviceId;
            unsent.UnionWith(Known.Where(key => Text(key) is { } ours && !theirs[key].Contains(ours)));
            await SendUnsent();
        }
        return new() { Status = true, ApiResponse = response.Response };
    }

    public async Task<GameDataServiceResponse> Save<T>(string key, T value)
    {
        if (!IsKey(key))
            return new() { ErrorMessage = "The key is no name for a record" };
        var before = Text(key);
        var record = GeneralJson.Write(value);
        var text = texts[key] = Bots.AreIn(key) ? Count(key, before, record) : Joined.After(key, before, record);
        Note([key]);
        if (await _localDataStore.SaveText(key, text) is { Status: false } failure)
        {
            if (texts.GetValueOrDefault(key) == text)
                texts[key] = before;
            return new() { ErrorMessage = failure.ErrorMessage };
        }
        _gameDataManagingStrategy.HandleLocalSave(key, value);
        if (text != before)
            unsent.Add(key);
        return (await SendUnsent()).TryGetValue(key, out var refusal)
            ? new() { ErrorMessage = refusal }
            : new() { Status = true };
    }

    public async Task<GameDataServiceReadResponse<T>> GetAsync<T>(string key) =>
        Answer(await _localDataStore.GetAsync<T>(key));

    public GameDataServiceReadResponse<T> Get<T>(string key)
    {
        if (Bots.AreIn(key))
            seen[key] = Bots.Named(key, Text(key));
        return Answer(_localDataStore.Get<T>(key));
    }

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

    string? Text(string key) => texts.TryGetValue(key, out var known) ? known : texts[key] = _localDataStore.Text(key);

    // Others may have brought bots since the game has looked.
    string Count(string key, string? before, string record)
    {
        seen[key] = Bots.Saved(key, Seen(key), record, name, Seen(Bots.Pouch));
        return Bots.Of(Bots.Named(key, before), Joined.After(key, before, seen[key]));
    }

    string Seen(string key) => seen.TryGetValue(key, out var known) ? known : Bots.Named(key, Text(key));

    void Note(IEnumerable<string> keys)
    {
        var before = Known.Count;
        Known.UnionWith(keys);
        if (Known.Count != before)
            _localDataStore.Save(SentRecords, Known.Order()).Forget(this);
    }

    /// <summary>Answers why each record that is still unsent was not taken.</summary>
    Task<Dictionary<string, string>> SendUnsent() => sending.IsCompleted ? sending = Send() : sending;

    // What is saved meanwhile goes along, and does not pile up.
    async Task<Dictionary<string, string>> Send()
    {
        var refusals = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        ServerErrorResponse? silence = null;
        while (unsent.FirstOrDefault(key => !refusals.ContainsKey(key)) is { } key)
        {
            var text = Text(key);
            if (
                text != null
                && (silence ?? await _gameDataApiService.Save(_childId, key, text)) is ServerErrorResponse refusal
            )
            {
                refusals[key] = refusal.ErrorMessage;
                silence = refusal.ResponseCode is Malformed or TooLarge ? null : refusal;
            }
            else if (Text(key) == text)
                unsent.Remove(key);
        }
        return refusals;
    }
}
