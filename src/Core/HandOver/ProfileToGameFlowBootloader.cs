using Corvanta.Bootstrap.Impl;
using Corvanta.ServerSystem;
using Zadarid.Managers.GameTable;

namespace Corvanta.ProfileToGameFlow;

/// <summary>Makes the long-lived objects that take a child to its half and from scene to scene.</summary>
public sealed class ProfileToGameFlowBootloader : IBootloader
{
    static readonly Template profileToGameFlow = new("ProfileToGameFlow", made => made.Add(new ProfileToGameFlow()));

    static readonly Template globalModules = new(
        "GameModules",
        made =>
        {
            made.Add(new SceneLoader());
            made.Add(new SceneHistory());
            made.Add(new TransitionStrategyRepository());
            made.Add(new NetworkManager());
            made.Add(new Countdown());
            made.Add(new BackendHandler(made.Add(new ProfileHandlingBackendMethods())));
        },
        PaperCover.Needs
    );

    // Each of these joins by announcing a [BuiltIn] template of its name.
    static readonly string[] companions = ["AnalyticsSystemManager", "ClassicHalf", "AudioMixerHandler"];

    public async Task<ExitCode> Load()
    {
        profileToGameFlow.Copy();
        await globalModules.CopyWhenReady();
        OriginsGlobalConfigOverrider.Template.Copy();
        foreach (var name in companions)
            BuiltIn.Find<Template>(name)?.Copy();
        InstantiateModules();
        return ExitCode.Success;
    }

    public static void InstantiateModules() =>
        ModuleRegistry.Instance.RegisterModule<IGameTableManager>(new GameTableManager());
}
