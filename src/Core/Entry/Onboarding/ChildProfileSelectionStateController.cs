namespace Corvanta.Onboarding.AppFlow.Controller;

/// <summary>Opens the scene in which a child is chosen.</summary>
public sealed class ChildProfileSelectionStateController : IAppFlowStateController
{
    public const string SceneName = "ChildProfileSelectionScn";

    public void Enter(IAppFlowState? state) =>
        ModuleRegistry.Instance.GetModule<ISceneManager>().LoadSceneAsyncWithFadeIn(SceneName);
}
