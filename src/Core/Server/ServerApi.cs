using System.Text.Json;

namespace Mirolune.ApiManager.Abs;

/// <summary>A call to the server. It always ends, and whatever the server does, it ends with an answer.</summary>
public abstract class ServerApi(
    string endPoint,
    IServerApiRequest apiRequest,
    RequestType requestType,
    IDataConverter dataConverter
) : IServerApi
{
    public string EndPoint { get; private set; } = endPoint;

    public void UpdateEndpoint(string endPoint) => EndPoint = endPoint;

    public virtual async Task<IServerApiResponse> Execute<T>()
        where T : class, IServerApiResponse
    {
        var answer = await SessionWeb.Send(ToWebRequest());
        if (answer.Error is { } error)
            return new ServerErrorResponse(error, answer.Status);
        try
        {
            return DeserializeSuccessResponse<T>(answer);
        }
        catch (JsonException)
        {
            return new ServerErrorResponse("The server's answer cannot be understood", answer.Status);
        }
    }

    /// <summary>Reads the body as a JSON object. A <see cref="JsonException"/> becomes the call's error answer.</summary>
    protected virtual IServerApiResponse DeserializeSuccessResponse<T>(WebAnswer answer)
        where T : class, IServerApiResponse
    {
        var response = GeneralJson.Read<T>(answer.Text) ?? throw new JsonException();
        response.Response = answer.Text;
        return response;
    }

    static HttpMethod MethodOf(RequestType requestType) =>
        requestType switch
        {
            RequestType.Get => HttpMethod.Get,
            RequestType.Post => HttpMethod.Post,
            RequestType.Put => HttpMethod.Put,
            _ => throw new ArgumentOutOfRangeException(nameof(requestType)),
        };

    WebRequest ToWebRequest()
    {
        var request = new WebRequest(MethodOf(requestType), EndPoint)
        {
            Body = requestType == RequestType.Get ? null : dataConverter.ConvertToUploadHandler(apiRequest),
            Headers = new(StringComparer.OrdinalIgnoreCase) { ["Content-Type"] = dataConverter.ContentType },
        };
        foreach (var header in apiRequest.Headers)
            request.Headers[header.Key] = header.Value;
        return request;
    }
}
