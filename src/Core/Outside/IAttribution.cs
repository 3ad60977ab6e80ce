namespace Corvanta.Core;

/// <summary>An outside service that knows which campaign an install came from.</summary>
public interface IAttribution
{
    /// <summary>May be called more than once.</summary>
    void Start(string appKey, string appId, bool debug = false);

    /// <summary>A JSON object with "media_source", "campaign" and "is_first_launch", as far as known; none on failure.</summary>
    Task<string?> GetConversionData();

    void SetCustomerUserId(string id);

    void SendEvent(string name, IReadOnlyDictionary<string, string> values);

    /// <summary>Writes to the service's own log.</summary>
    void Note(string tag, string? text);
}

sealed class AttributionStandIn : IAttribution
{
    const string Name = "Attribution";

    public void Start(string appKey, string appId, bool debug = false) => Outside.Note(Name, "started");

    // No campaign has brought anybody here.
    public Task<string?> GetConversionData() => Task.FromResult<string?>("{}");

    public void SetCustomerUserId(string id) => Outside.Note(Name, "customer named");

    public void SendEvent(string name, IReadOnlyDictionary<string, string> values) =>
        Outside.Note(Name, $"event {name}", values.Keys);

    public void Note(string tag, string? text) => Outside.Note(Name, $"{tag}: {text}");
}
