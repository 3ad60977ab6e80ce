using Mirolune.ApiManager.Abs;
using Mirolune.ApiManager.Utilities;
using Mirolune.ProfileSystem.GameDataService;

namespace Mirolune.ProfileSystem.GameData.Api.Impl;

/// <summary>Fetches all of a child's records.</summary>
public sealed class GetGameDataApi(string endPoint, IServerApiRequest request)
    : ServerApi(endPoint, request, RequestType.Get, new JsonDataConverter())
{
    // A header has whole seconds, and the answer was on its way.
    static readonly TimeSpan least = TimeSpan.FromSeconds(30);

    protected override IServerApiResponse DeserializeSuccessResponse<T>(WebAnswer answer)
    {
        var response = base.DeserializeSuccessResponse<T>(answer);
        if (
            response is GetGameDataResponse copy
            && DateTimeOffset.TryParse(answer.Headers.GetValueOrDefault("Date"), out var there)
            && Clock.UtcNow - there.UtcDateTime is var ahead
            && ahead.Duration() > least
        )
            copy.ClockAhead = ahead;
        return response;
    }
}

/// <summary>Saves one record. Any accepted answer is a success.</summary>
public sealed class SaveGameDataApi(string endPoint, IServerApiRequest request)
    : ServerApi(endPoint, request, RequestType.Post, new JsonDataConverter())
{
    protected override IServerApiResponse DeserializeSuccessResponse<T>(WebAnswer answer) => new EmptyResponse();
}
