namespace Mirolune.ApiManager.Utilities;

/// <summary>Sends a request as a form. It cannot hold a list or another record.</summary>
public sealed class FormDataConverter : IDataConverter
{
    public string ContentType => "application/x-www-form-urlencoded";

    public WebBody ConvertToUploadHandler(IServerApiRequest request)
    {
        var members = GeneralJson.Read<OrderedDictionary<string, string?>>(GeneralJson.Write(request))!;
        return WebBody.Form(members.Select(member => (member.Key, member.Value ?? "")));
    }
}
