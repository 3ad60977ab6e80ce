namespace Mirolune.ApiManager;

/// <summary>What a call to the server answers. Its class tells success from failure.</summary>
public interface IServerApiResponse
{
    /// <summary>The body as it came.</summary>
    string Response { get; set; }

    bool Status { get; set; }

    string ErrorMessage { get; }
}
