using Mirolune.ApiManager.Abs;

namespace Corvanta.Services.TextFileDownload;

/// <summary>A call whose answer is its body as it came.</summary>
public sealed class TextFileDownloaderApi(
    string url,
    IServerApiRequest request,
    RequestType type,
    IDataConverter converter
) : ServerApi(url, request, type, converter)
{
    protected override IServerApiResponse DeserializeSuccessResponse<T>(WebAnswer answer) =>
        new TextFileResponse { Response = answer.Text };
}
