using Corvanta.Onboarding.AppFlow.Controller;
using Corvanta.Onboarding.AppFlow.State;

namespace Corvanta.Bootstrap.AppFlow.Controller;

/// <summary>Chooses the first screen.</summary>
public sealed class AppEntryController : IAppFlowStateController
{
    public void Enter(IAppFlowState? state)
    {
        if (ModuleRegistry.Instance.GetModuleOrNull<IUserDataService>() is { IsLoggedIn: true } user)
        {
            user.LoadSessionInfo();
            MainFlow.SwitchTo(new ChildProfileSelectionState(), new ChildProfileSelectionStateController());
        }
        else
            MainFlow.SwitchTo(new SignupLoginState(), new SignupLoginStateController());
    }
}
