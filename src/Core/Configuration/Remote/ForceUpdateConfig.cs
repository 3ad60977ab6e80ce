namespace Corvanta.Services.VersionUpdate.Data;

/// <summary>The oldest version that may still play, and the one that is running.</summary>
public sealed record ForceUpdateConfig(Version ForceUpdateVersion, Version CurrentAppVersion);
