namespace Mirolune.DebugToolkit.Runtime.Bootstrap;

/// <summary>With <see cref="GameSettings.Debug"/>, wakes the developers' keys and makes the testers' objects.</summary>
public sealed class DebugToolsBootloader(params Template[] debugTools) : IDebugBootloader
{
    public bool IsAvailable() => GameSettings.Current.Debug;

    public Task<ExitCode> Load()
    {
        DevKeys.Enabled = true;
        foreach (var template in debugTools)
        {
            var copy = template.Copy();
            copy.Name = template.Name;
            copy.Survive();
        }
        return BootstrapExtensions.SuccessTask;
    }
}
