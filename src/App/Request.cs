namespace Corvanta.App;

/// <summary>What the command line asks for.</summary>
sealed record Request
{
    public bool WantsHelp { get; init; }
    public bool WantsList { get; init; }
    public string? Scene { get; init; }
    public Temper? Child { get; init; }
    public string? Voice { get; init; }
    public string? Camera { get; init; }
    public int? Seed { get; init; }
    public DateTime? StartsAt { get; init; }
    public bool IsHeadless { get; init; }
    public float? Seconds { get; init; }
    public string? Shot { get; init; }
    public string? Strip { get; init; }
    public float From { get; init; }
    public string? Sound { get; init; }
    public bool Measures { get; init; }
    public string? DataFolder { get; init; }

    /// <summary>No family is playing: unless it names a folder, the run leaves nothing behind.</summary>
    public bool IsTrial => Scene != null || Child != null || IsHeadless;
}
