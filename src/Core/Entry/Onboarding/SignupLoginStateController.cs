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
}
