namespace Mirolune.ProfileSystem.GameDataService;

/// <summary>One child's records, each under a key, on the device and on the server.</summary>
public interface IGameDataService
{
    /// <summary>Joins both sides' copies, and leaves the outcome on both.</summary>
    Task<GameDataInitializeResponse> Initialize();

    /// <summary>Succeeds if both have it. What only the device has is sent with the next save or initialisation.</summary>
    Task<GameDataServiceResponse> Save<T>(string key, T value);

    /// <inheritdoc cref="Get"/>
    Task<GameDataServiceReadResponse<T>> GetAsync<T>(string key);

    /// <summary>From the device only.</summary>
    GameDataServiceReadResponse<T> Get<T>(string key);
}
