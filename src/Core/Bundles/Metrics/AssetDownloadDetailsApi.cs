using Mirolune.ApiManager.Abs;
using Mirolune.ApiManager.Utilities;

namespace Corvanta.Bundles;

/// <summary>The report on a device's downloads.</summary>
/// <param name="Duration">Of all of them together, in seconds.</param>
public sealed record AssetDownloadDetailsApiRequest(
    string DeviceId,
    double Duration,
    string DeviceType,
    bool DidAnyDownloadFailed
) : IServerApiRequest;

public sealed class AssetDownloadDetailsApiResponse : IServerApiResponse
{
    public string Response { get; set; } = "";

    public bool Status { get; set; }

    public string ErrorMessage => "";
}

/// <summary>Posts the report. Its answer is a bare word and no record.</summary>
public sealed class AssetDownloadDetailsApi(string endPoint, AssetDownloadDetailsApiRequest request)
    : ServerApi(endPoint, request, RequestType.Post, new JsonDataConverter())
{
    protected override IServerApiResponse DeserializeSuccessResponse<T>(WebAnswer answer) =>
        new AssetDownloadDetailsApiResponse { Response = answer.Text, Status = true };
}
