namespace Mirolune.ApiManager.Data;

/// <summary>What the answers to accepted calls have in common.</summary>
public abstract class ServerApiResponse : IServerApiResponse
{
    public string Response { get; set; } = "";

    /// <summary>Of a parsed answer, true only if its body says so: the class tells success, not this.</summary>
    public bool Status { get; set; }

    public string ErrorMessage => "";
}
