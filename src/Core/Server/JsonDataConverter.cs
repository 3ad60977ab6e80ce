namespace Mirolune.ApiManager.Utilities;

/// <summary>Sends a request as JSON.</summary>
public sealed class JsonDataConverter : IDataConverter
{
    public string ContentType => "application/json";

    public WebBody ConvertToUploadHandler(IServerApiRequest request) => WebBody.Json(GeneralJson.Write(request));
}
