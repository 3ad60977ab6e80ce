namespace Mirolune.ApiManager;

public enum RequestType
{
    Get,
    Post,
    Put,
}

/// <summary>One call to a server.</summary>
public interface IServerApi
{
    string EndPoint { get; }

    /// <summary>Answers a <see cref="ServerErrorResponse"/> if the call has failed.</summary>
    Task<IServerApiResponse> Execute<T>()
        where T : class, IServerApiResponse;

    void UpdateEndpoint(string endPoint);
}
