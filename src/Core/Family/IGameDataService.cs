namespace Corvanta.Services.GameData;

/// <summary>The playing child's records, one of each class, on the device and on the server.</summary>
public interface IGameDataService
{
    /// <summary>Always the same object, a new one at first. Change it in place and hand it to <see cref="Save"/>.</summary>
    TGameData GetGameData<TGameData>()
        where TGameData : class, new();

    void Save<TGameData>(TGameData gameData)
        where TGameData : class, new();
}
