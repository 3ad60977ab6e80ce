using Corvanta.Services.VersionUpdate.Data;

namespace Corvanta.Services.VersionUpdate;

/// <summary>What the content host says about versions. Until it has been fetched, it says nothing.</summary>
public interface IAwsConfigService
{
    /// <summary>Never fails: without a sound download the last one is used.</summary>
    Task FetchConfig();

    /// <summary>None if no version is asked for.</summary>
    ForceUpdateConfig? GetVersionUpdateConfig();

    string? GetGameTablesVersion();
}
