namespace Mirolune.ProfileSystem.GameDataService;

/// <summary>The server's side of the children's game data.</summary>
public interface IGameDataApiService
{
    /// <summary>On success a <see cref="GetGameDataResponse"/>.</summary>
    Task<IServerApiResponse> FetchGameDataForChildId(string childId);

    /// <param name="value">The record as JSON text.</param>
    Task<IServerApiResponse> Save(string childId, string key, string value);
}
