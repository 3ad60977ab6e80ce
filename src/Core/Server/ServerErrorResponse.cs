namespace Mirolune.ApiManager.Data;

/// <summary>The answer of a call that has failed.</summary>
public sealed class ServerErrorResponse(string errorMessage, long responseCode) : IServerApiResponse
{
    public string Response { get; set; } = "";

    public bool Status { get; set; }

    public string ErrorMessage => errorMessage;

    /// <summary>The HTTP status; 0 if no answer came.</summary>
    public long ResponseCode => responseCode;
}
