using Mirolune.GlobalConfig.Impl;

namespace Mirolune.GlobalConfig;

/// <summary>A record under an id other than its own.</summary>
public sealed record GlobalConfigOverrideData(string ID, GlobalConfig Config);

/// <summary>Holds the records from which a provider is made.</summary>
public class GlobalConfigOverrider : Component
{
    public GlobalConfig[] DefaultConfigs { get; init; } = [];

    public GlobalConfig[] Configs { get; init; } = [];

    public GlobalConfigOverrideData[] Overrides { get; init; } = [];

    public virtual IGlobalConfigProvider Instantiate() => new GlobalConfigProvider(DefaultConfigs, Configs, Overrides);
}
