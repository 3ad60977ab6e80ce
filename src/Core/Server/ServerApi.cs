using System.Text.Json;

namespace Mirolune.ApiManager.Abs;

/// <inheritdoc cref="IServerApi"/>
public abstract class ServerApi(
    string endPoint,
    IServerApiRequest request,
    RequestType requestType,
    IDataConverter converter
) : IServerApi
{
    public string EndPoint { get; private set; } = endPoint;

    public void UpdateEndpoint(string endPoint) => EndPoint = endPoint;

    public virtual async Task<IServerApiResponse> Execute<T>()
        where T : class, IServerApiResponse
    {
        var call = new WebRequest(MethodOf(requestType), EndPoint)
        {
            Body = requestType == RequestType.Get ? null : converter.ConvertToUploadHandler(request),
        };
        foreach (var header in request.Headers)
            call.Headers[header.Key] = header.Value;
        var answer = await Web.Send(call);
        return answer.Error is { } error
            ? new ServerErrorResponse(error, answer.Status)
            : DeserializeSuccessResponse<T>(answer);
    }

    /// <summary>A body that is no such record is a failure like any other.</summary>
    protected virtual IServerApiResponse DeserializeSuccessResponse<T>(WebAnswer answer)
        where T : class, IServerApiResponse
    {
        try
        {
            var response = GeneralJson.Read<T>(answer.Text) ?? throw new JsonException();
            response.Response = answer.Text;
            return response;
        }
        catch (JsonException)
        {
            return new ServerErrorResponse("The answer cannot be read.", answer.Status);
        }
    }

    static HttpMethod MethodOf(RequestType requestType) =>
        requestType switch
        {
            RequestType.Get => HttpMethod.Get,
            RequestType.Post => HttpMethod.Post,
            RequestType.Put => HttpMethod.Put,
            _ => throw new ArgumentOutOfRangeException(nameof(requestType)),
        };
}
