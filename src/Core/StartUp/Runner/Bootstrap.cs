using Mirolune.Bootstrap.Runtime.Logging;

namespace Mirolune.Bootstrap.Runtime.Impl;

/// <summary>Runs two lists of steps when it is created, one step after the other, until one fails.</summary>
public sealed class Bootstrap(IBootloader[] startupLoaders, IBootloader[] buildLoaders) : Component
{
    /// <summary>The run, from the creation on. It outlives this component's scene.</summary>
    public Task<ExitCode> Run { get; private set; } = null!;

    protected override void OnCreated()
    {
        Run = RunBootstrap(GetBootloadersWithContext());
        Run.Forget(this);
    }

    (IBootloader[] Loaders, string Context)[] GetBootloadersWithContext() =>
        [(startupLoaders, "Startup"), (buildLoaders, "Build")];

    static async Task<ExitCode> RunBootstrap((IBootloader[] Loaders, string Context)[] contextualLoaders)
    {
        BootstrapLogger.Log("Bootstrap starting.");
        foreach (var (loaders, context) in contextualLoaders)
        {
            var code = await RunLoaders(loaders, context);
            if (code == ExitCode.Success)
                continue;
            BootstrapLogger.Log($"{context} bootloaders failed with exit code {code}.", code);
            return code;
        }
        BootstrapLogger.Log($"Bootstrap completed with exit code {ExitCode.Success}.");
        return ExitCode.Success;
    }

    static async Task<ExitCode> RunLoaders(IBootloader[] loaders, string context)
    {
        BootstrapLogger.Log($"Running {context} bootloaders.");
        foreach (var loader in loaders)
            if (await RunLoader(loader) is not ExitCode.Success and var code)
                return code;
        BootstrapLogger.Log($"{context} bootloaders completed.");
        return ExitCode.Success;
    }

    static async Task<ExitCode> RunLoader(IBootloader loader)
    {
        if (!IsDebugAndAvailable(loader))
            return ExitCode.Success;
        var name = loader.GetType().Name;
        BootstrapLogger.Log($"Running {name}.");
        var code = await loader.Load();
        BootstrapLogger.Log($"{name} completed with exit code {code}.", code);
        return code;
    }

    static bool IsDebugAndAvailable(IBootloader loader) => loader is not IDebugBootloader debug || debug.IsAvailable();
}
