namespace Mirolune.ApiManager.Data;

public sealed class RequestHeader
{
    public string Key = "";
    public string Value = "";
}
