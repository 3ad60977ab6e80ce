namespace Corvanta.Onboarding.AppFlow.Controller;

/// <summary>Leaves the scene as it is: its views hear of the state by themselves.</summary>
public sealed class OnboardingLoginStateController : IAppFlowStateController
{
    public void Enter(IAppFlowState? state) { }
}
