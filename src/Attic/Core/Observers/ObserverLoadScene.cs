using Corvanta.Base;

namespace Corvanta.Core;

/// <summary>Takes the way to a scene.</summary>
public sealed class ObserverLoadScene(LoadSceneWithCanvasFadingLoader sceneLoader) : ObserverComponent<StageObject>
{
    public override void OnNext(StageObject value) => sceneLoader.LoadScene();
}
