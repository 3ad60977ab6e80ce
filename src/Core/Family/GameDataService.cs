namespace Corvanta.Services.GameData;

/// <summary>Keeps each record in the profile library, under the name of its class.</summary>
public sealed class GameDataService : IGameDataService
{
    readonly IUserDataService userDataService;
    readonly Dictionary<(Type Record, string Child), object> _cachedDataRepository = [];

    public GameDataService(IUserDataService userDataService)
    {
        this.userDataService = userDataService;
        ProfileSystem.GameDataFetched += Forget;
    }

    string ChildId =>
        userDataService.CurrentChild?.profID ?? throw new InvalidOperationException("No child is playing.");

    public TGameData GetGameData<TGameData>()
        where TGameData : class, new()
    {
        var key = (typeof(TGameData), ChildId);
        if (!_cachedDataRepository.TryGetValue(key, out var record))
            _cachedDataRepository[key] = record =
                ProfileSystem.GetGameDataForKey<TGameData>(ChildId, typeof(TGameData).Name)?.Obj ?? new TGameData();
        return (TGameData)record;
    }

    public void Save<TGameData>(TGameData gameData)
        where TGameData : class, new()
    {
        _cachedDataRepository[(typeof(TGameData), ChildId)] = gameData;
        ProfileSystem.SaveGameDataForKey(ChildId, typeof(TGameData).Name, gameData).Forget(this);
    }

    // Saved once more, an old record would replace what another device has saved since.
    void Forget(string childId)
    {
        foreach (var key in _cachedDataRepository.Keys.Where(key => key.Child == childId).ToList())
            _cachedDataRepository.Remove(key);
    }
}
