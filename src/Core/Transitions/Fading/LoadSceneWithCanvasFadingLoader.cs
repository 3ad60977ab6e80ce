namespace Corvanta.Core;

/// <summary>A way to a scene, with its colour and delay, for a screen to hold. It lets a running transition end first.</summary>
public class LoadSceneWithCanvasFadingLoader(SceneReference scene, Rgba? fadeColor = null, float delay = 0)
{
    public string SceneName => scene.SceneName;

    public static bool IsSceneChangeInProgress() => ModuleRegistry.Instance.GetModule<ISceneLoader>().IsInTransition;

    /// <summary>Without a transition, the action runs inside this call.</summary>
    public static async Task WaitUntilSceneChangedFinished(Action action)
    {
        while (IsSceneChangeInProgress())
            await Wait.Frame;
        action();
    }

    public virtual void LoadScene()
    {
        Log.Info($"Loading scene: {SceneName}");
        if (LoadSceneWithCanvasFading.Claim(SceneName))
            WaitUntilSceneChangedFinished(Change).Forget(this);
    }

    void Change() => LoadSceneWithCanvasFading.Change(SceneName, fadeColor ?? Rgba.White, delay).Forget(this);
}
