namespace Corvanta.Bootstrap.Impl;

/// <summary>Makes the object of the modules that need no service, and gives them their first frame.</summary>
public sealed class GlobalModulesBootloader(Template globalModules) : IBootloader
{
    public async Task<ExitCode> Load()
    {
        globalModules.Copy();
        await Wait.Frame;
        return ExitCode.Success;
    }
}
