using Corvanta.Services.AwsConfigFetch;

namespace Corvanta.Bundles;

/// <summary>The content host's configuration text, as the version check reads it.</summary>
public sealed class VersionUpdateConfig : AwsCorvantaConfig;
