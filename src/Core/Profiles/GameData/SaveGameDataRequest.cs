namespace Mirolune.ProfileSystem.GameDataService;

/// <summary>One record on its way to the server.</summary>
/// <param name="DataId">None until the child's game data has been fetched.</param>
public sealed record SaveGameDataRequest(string? DataId, string ProfileId, DataEntry Data) : IServerApiRequest;
