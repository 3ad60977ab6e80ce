namespace Mirolune.ApiManager.Data;

/// <summary>A header that a request adds to its call.</summary>
public sealed class RequestHeader
{
    public string Key = "";
    public string Value = "";
}
