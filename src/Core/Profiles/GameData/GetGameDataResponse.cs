namespace Mirolune.ProfileSystem.GameDataService;

/// <summary>The server's copy of one child's game data.</summary>
public sealed class GetGameDataResponse : IServerApiResponse
{
    public GameDataResponseEntry? Data;

    public string Response { get; set; } = "";

    public bool Status
    {
        get => true;
        set { }
    }

    public string ErrorMessage => "";
}

/// <param name="UpdatedAtUtc">When any of the records last changed.</param>
public sealed record GameDataResponseEntry(string? DataId, List<DataEntry>? Data, DateTime UpdatedAtUtc);

/// <param name="Value">The record as JSON text.</param>
public sealed record DataEntry(string Key, string Value);
