namespace Corvanta.Bootstrap.Impl;

/// <summary>Registers the game's <see cref="IGlobalConfigProvider"/>, for good.</summary>
public sealed class OriginsGlobalConfigOverrider : GlobalConfigOverrider
{
    /// <summary>With every built-in <see cref="GlobalConfig"/> under its path.</summary>
    public static Template Template { get; } =
        new(
            "GlobalConfig",
            made =>
                made.Add(
                    new OriginsGlobalConfigOverrider
                    {
                        Overrides =
                        [
                            .. BuiltIn
                                .All<GlobalConfig>()
                                .Select(each => new GlobalConfigOverrideData(each.Path, each.Value)),
                        ],
                    }
                )
        );

    protected override void OnCreated()
    {
        ModuleRegistry.Instance.RegisterModule(Instantiate());
        Object.Survive();
    }
}
