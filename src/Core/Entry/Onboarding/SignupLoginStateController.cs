using Corvanta.Onboarding.AppFlow.State;
using Corvanta.Onboarding.Scripts.Appflow.Events;

namespace Corvanta.Onboarding.AppFlow.Controller;

/// <summary>Opens the scene for signing up and logging in, unless it is open.</summary>
public sealed class SignupLoginStateController : IAppFlowStateController
{
    public const string SceneName = "SignupLoginScn";

    public void Enter(IAppFlowState? state)
    {
        var scenes = ModuleRegistry.Instance.GetModule<ISceneManager>();
        if (!scenes.IsSceneLoaded(SceneName))
            scenes.LoadSceneAsyncWithFadeIn(SceneName);
    }

    public void OnEventReceived(IAppFlowEvent? flowEvent)
    {
        if (flowEvent is LoginButtonClickedEvent)
            MainFlow.SwitchTo(new OnboardingLoginState(), new OnboardingLoginStateController());
    }
}
