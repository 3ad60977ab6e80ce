namespace Corvanta.Zadarid.Platform.OX;

/// <summary>The last step of a scene: the next one takes its place.</summary>
public sealed class SwitchToNextSceneState(string scene) : FlowState
{
    public override void Execute() => Scenes.Load(scene);
}

/// <summary>The same, for a way with its own colour and delay.</summary>
public sealed class TransitToNextSceneState(LoadSceneWithCanvasFadingLoader way) : FlowState
{
    public override void Execute() => way.LoadScene();
}

/// <summary>Over when the clouds have closed. Those that are there already are enough.</summary>
public sealed class ShowCloudTransitionState : FlowState
{
    public override void Execute()
    {
        var clouds = CloudTransitionHandlerInUICanvas.cloudTransitionHandlerInUICanvas;
        if (clouds == null)
        {
            clouds = new StageObject("Clouds").Add(new CloudTransitionHandlerInUICanvas());
            clouds.Object.Survive();
            clouds.Close(CloudTransitionHandlerInUICanvas.Seconds);
        }
        ExitAfter(Wait.Until(() => clouds.IsClosed));
    }
}

public sealed class HideCloudTransitionState : InstantState
{
    protected override void Do() => CloudTransitionHandlerInUICanvas.cloudTransitionHandlerInUICanvas?.ClearCloud();
}

/// <summary>Parts the clouds as soon as its scene begins.</summary>
public sealed class ClearCloudTransition : Component
{
    protected override void OnFirstFrame() =>
        CloudTransitionHandlerInUICanvas.cloudTransitionHandlerInUICanvas?.ClearCloud();
}
