namespace Mirolune.ApiManager;

/// <summary>Turns a request into a body.</summary>
public interface IDataConverter
{
    string ContentType { get; }

    WebBody ConvertToUploadHandler(IServerApiRequest request);
}
