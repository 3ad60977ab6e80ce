namespace Mirolune.GlobalConfig.Impl;

/// <inheritdoc cref="IGlobalConfigProvider"/>
public sealed class GlobalConfigProvider : IGlobalConfigProvider
{
    readonly Dictionary<Type, Dictionary<string, GlobalConfig>> configs = [];

    /// <summary>Defaults win over other records, and overrides over both.</summary>
    public GlobalConfigProvider(
        GlobalConfig[] defaultConfigs,
        GlobalConfig[] nonDefaultConfigs,
        GlobalConfigOverrideData[] overrides
    )
    {
        foreach (var config in nonDefaultConfigs)
            RegisterConfig(config);
        foreach (var config in defaultConfigs)
            RegisterConfig(config, "");
        foreach (var (id, config) in overrides)
            RegisterConfig(config, id);
    }

    public T? GetConfig<T>(string id = "")
        where T : GlobalConfig => configs.TryGetValue(typeof(T), out var byId) ? (T)byId[id] : null;

    public void RegisterConfig(GlobalConfig config, string? id = null)
    {
        configs.TryAdd(config.GetType(), []);
        configs[config.GetType()][id ?? config.ID] = config;
    }
}
