using Corvanta.Bootstrap.AppFlow.Controller;
using Corvanta.Bootstrap.AppFlow.State;

namespace Corvanta.Bootstrap.Impl;

/// <summary>Sets the app flow going. The first screen comes later, when its controller has chosen one.</summary>
public sealed class AppFlowBootloader : IBootloader
{
    public Task<ExitCode> Load()
    {
        MainFlow.SwitchTo(new AppEntryState(), new AppEntryController());
        return BootstrapExtensions.SuccessTask;
    }
}
