using Mirolune.ApiManager.Abs;
using Mirolune.ApiManager.Utilities;
using Mirolune.ProfileSystem.GameDataService;

namespace Mirolune.ProfileSystem.GameData.Api.Impl;

/// <summary>Fetches all of a child's records.</summary>
public sealed class GetGameDataApi(string endPoint, IServerApiRequest request)
    : ServerApi(endPoint, request, RequestType.Get, new JsonDataConverter());

/// <summary>Saves one record. Any accepted answer is a success.</summary>
public sealed class SaveGameDataApi(string endPoint, IServerApiRequest request)
    : ServerApi(endPoint, request, RequestType.Post, new JsonDataConverter())
{
    protected override IServerApiResponse DeserializeSuccessResponse<T>(WebAnswer answer) => new EmptyResponse();
}
