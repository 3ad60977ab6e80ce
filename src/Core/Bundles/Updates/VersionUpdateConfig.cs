using Corvanta.Services.AwsConfigFetch;

namespace Corvanta.Bundles;

public enum UpdateKind
{
    None,
    Forced,
    Recommended,
}

/// <summary>The content host's configuration text, as the version check reads it.</summary>
public sealed class VersionUpdateConfig : AwsCorvantaConfig
{
    /// <summary>What the store's value, as in "2.3.0,1", asks of this version of the game.</summary>
    /// <exception cref="FormatException">It is not a version, a comma and a number.</exception>
    public UpdateKind UpdateFor(Version installed)
    {
        if (string.IsNullOrEmpty(LatestAndroidVersion))
            return UpdateKind.None;
        var parts = LatestAndroidVersion.Split(',', StringSplitOptions.TrimEntries);
        if (!Version.TryParse(parts[0], out var published))
            throw new FormatException("It names no version.");
        if (published <= installed)
            return UpdateKind.None;
        return int.TryParse(parts.ElementAtOrDefault(1), out var kind)
            ? (UpdateKind)kind
            : throw new FormatException("It names no kind of update.");
    }
}
