namespace Corvanta.ProfileToGameFlow;

/// <summary>Shows the screen that asks the grown-up to hand the game to the child.</summary>
public sealed class MoveToKidsOnlyScreenCommand : IDelayedCommand
{
    /// <summary>In a game that has none, the child goes straight on and keeps its claim to see it.</summary>
    internal static Template? Screen =>
        ModuleRegistry
            .Instance.GetModule<IGlobalConfigProvider>()
            .GetConfig<TrainerConfigData>()
            ?.CanvasKidOnlyScreenPrefab;

    public void Execute()
    {
        if (Screen is not { } screen || Find.Named($"{screen.Name}(Clone)") != null)
            return;
        screen.Copy();
        AnalyticsSystemManager.LogAnalyticsPropertiesPlatform?.Invoke("kidsonlyscreen_visited");
    }
}
