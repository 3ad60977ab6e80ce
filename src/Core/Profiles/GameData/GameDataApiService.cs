using Mirolune.ProfileSystem.GameData.Api.Impl;
using Mirolune.ProfileSystem.GameDataService;
using Mirolune.ProfileSystem.Utils;

namespace Mirolune.ProfileSystem.ApiService;

/// <summary>Makes the two calls of game data, for all children.</summary>
public sealed class GameDataApiService(IEndPointDataResolver endPointDataResolver) : IGameDataApiService
{
    readonly Dictionary<string, string?> _dataId = [];

    public async Task<IServerApiResponse> FetchGameDataForChildId(string childId)
    {
        var query = $"?ProfileId={Uri.EscapeDataString(childId)}&{SessionWeb.Query.TrimStart('?')}";
        var api = new GetGameDataApi(endPointDataResolver.Address("GetGameDataKey") + query, new EmptyRequest());
        var response = await api.Execute<GetGameDataResponse>();
        if (response is GetGameDataResponse { Data: { } entry })
            _dataId[childId] = entry.DataId;
        return response;
    }

    public Task<IServerApiResponse> Save(string childId, string key, string value)
    {
        var request = new SaveGameDataRequest(_dataId.GetValueOrDefault(childId), childId, new(key, value));
        var address = endPointDataResolver.Address("SaveGameDataKey") + SessionWeb.Query;
        return new SaveGameDataApi(address, request).Execute<EmptyResponse>();
    }
}
