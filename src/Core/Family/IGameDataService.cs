namespace Corvanta.Services.GameData;

/// <summary>The playing child's records, one of each class, on the device and on the server.</summary>
public interface IGameDataService
{
    /// <summary>
    /// The same object until the child's records are fetched anew; at first a new one. Change it in place and hand it to
    /// <see cref="Save"/> at once.
    /// </summary>
    TGameData GetGameData<TGameData>()
        where TGameData : class, new();

    void Save<TGameData>(TGameData gameData)
        where TGameData : class, new();
}
