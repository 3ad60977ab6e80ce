namespace Corvanta.Services.AwsConfigFetch;

public enum UpdateKind
{
    Unsaid,
    Forced,
    Recommended,
}

/// <summary>What a store offers, written as "2.3.0,1": a version of the game, and what it asks of older ones.</summary>
public sealed record PublishedVersion(Version Number, UpdateKind Kind)
{
    public bool IsNewer => Number > new Version(Device.AppVersion);

    /// <summary>None if the text begins with no version.</summary>
    public static PublishedVersion? Read(string? text)
    {
        var parts = text?.Split(',', StringSplitOptions.TrimEntries) ?? [];
        _ = int.TryParse(parts.ElementAtOrDefault(1), out var kind);
        return Version.TryParse(parts.FirstOrDefault(), out var number) ? new(number, (UpdateKind)kind) : null;
    }
}
