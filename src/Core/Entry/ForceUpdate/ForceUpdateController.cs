namespace Corvanta.Bootstrap.AppFlow.Controller;

/// <summary>Opens the scene that asks for the new version.</summary>
public sealed class ForceUpdateController : IAppFlowStateController
{
    public const string SceneName = "ForceUpdate";

    public void Enter(IAppFlowState? state) =>
        ModuleRegistry.Instance.GetModule<ISceneManager>().LoadSceneAsyncWithFadeIn(SceneName);
}
