namespace Corvanta.Services.TextFileDownload;

/// <summary>Fetches single files from the content host.</summary>
public interface ITextFileDownloadService
{
    /// <summary>The file as a record of this class, or else a <see cref="ServerErrorResponse"/>.</summary>
    /// <exception cref="System.Text.Json.JsonException">The file has come, but is no such record.</exception>
    Task<IServerApiResponse> Fetch<TServerApiResponse>(string url)
        where TServerApiResponse : class, IServerApiResponse;

    /// <summary>None if the request has failed.</summary>
    Task<string?> FetchText(string url);
}
