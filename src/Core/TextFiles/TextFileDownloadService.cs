/*
 * Fetches a URL with a GET request and hands over the body, either parsed from JSON into the
 * caller's type or as plain text. Both ways go through Download, whose successful answer is a
 * TextFileResponse with the raw body.
 */
using System.Text.Json;
using Mirolune.ApiManager.Utilities;

namespace Corvanta.Services.TextFileDownload;

/// <inheritdoc cref="ITextFileDownloadService"/>
public sealed class TextFileDownloadService : ITextFileDownloadService
{
    public async Task<IServerApiResponse> Fetch<TServerApiResponse>(string url)
        where TServerApiResponse : class, IServerApiResponse
    {
        var answer = await Download(url);
        // An error answer is returned as it is, but a body that reads as null throws.
        return answer is ServerErrorResponse
            ? answer
            : GeneralJson.Read<TServerApiResponse>(answer.Response) ?? throw new JsonException("It holds nothing.");
    }

    /// <summary>
    /// Null for any answer that is no TextFileResponse, so the details of an error are lost here.
    /// </summary>
    public async Task<string?> FetchText(string url) => (await Download(url) as TextFileResponse)?.Response;

    static Task<IServerApiResponse> Download(string url) =>
        new TextFileDownloaderApi(
            url,
            new EmptyRequest(),
            RequestType.Get,
            new JsonDataConverter()
        ).Execute<TextFileResponse>();
}
