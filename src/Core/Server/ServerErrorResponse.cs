namespace Mirolune.ApiManager.Data;

/// <summary>A call has failed. This is an answer like any other, and is never thrown.</summary>
public sealed class ServerErrorResponse(string errorMessage, long responseCode) : IServerApiResponse
{
    public string Response { get; set; } = "";

    public bool Status { get; set; }

    public string ErrorMessage => errorMessage;

    /// <summary>The HTTP status: 0 if no whole answer came, 200 if the answer made no sense.</summary>
    public long ResponseCode => responseCode;
}
