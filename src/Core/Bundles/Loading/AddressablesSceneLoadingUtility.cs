/*
 * Sends a scene one of two ways, depending on whether SceneDB lists it under the preload label.
 * Listed scenes load in the background and are remembered by name; others go to the caller's
 * fallback. Unloading consults only that memory, so what the fallback opened is also left to the
 * caller to close.
 */
using Corvanta.Bundles;

namespace Corvanta.AddressablesImplementation;

/// <summary>Opens and closes the scenes of the label "preload", and leaves all others to the caller's own way.</summary>
public static class AddressablesSceneLoadingUtility
{
    static Dictionary<string, Scene> LoadedScenes => Theatre.Keep<State>().LoadedScenes;

    public static Story TryLoadSceneViaAddressables(
        string sceneName,
        Func<Story>? fallback,
        Action? onSuccess,
        Action? onError,
        LoadMode mode = LoadMode.Single
    )
    {
        Log.Info($"Checking a hit for scene name: {sceneName}");
        if (!SceneDB.Current.GetScensByLabel(AddressablesDependencyPreloader.PRELOAD_LABEL).Contains(sceneName))
        {
            if (fallback != null)
                yield return Wait.For(fallback());
            // Comes once the fallback's story has ended, or at once if there is no fallback.
            onSuccess?.Invoke();
            yield break;
        }
        Log.Info("We have a hit! Loading scene...");
        var load = Scenes.LoadInBackground(sceneName, mode, hold: true);
        // Attached before Activate, so that the scene is remembered even if this story ends when
        // it opens.
        load.Ended += () =>
        {
            if (load.Scene != null)
                LoadedScenes[sceneName] = load.Scene;
        };
        // The answer comes before the scene opens, which may be the end of whoever plays this story.
        yield return Wait.Until(() => load.IsReady || load.IsOver);
        load.Activate();
        (load.Failed ? onError : onSuccess)?.Invoke();
    }

    public static Story TryUnloadSceneViaAddressables(string sceneName, Action? onTriggerFallback, Action? onError)
    {
        Log.Info($"Checking scene name for unloading: {sceneName}");
        // A remembered scene that is no longer loaded also goes to the fallback.
        if (LoadedScenes.GetValueOrDefault(sceneName) is not { IsLoaded: true } scene)
        {
            Log.Info($"Not found in addressables! Unloading {sceneName} the other way!");
            onTriggerFallback?.Invoke();
            yield break;
        }
        Log.Info($"We have found it! Unloading {sceneName}");
        var unload = Scenes.Unload(scene);
        yield return unload;
        // After a failure the entry stays, so a later call can try again.
        if (unload.Failed)
            onError?.Invoke();
        else
            LoadedScenes.Remove(sceneName);
    }

    sealed class State
    {
        public Dictionary<string, Scene> LoadedScenes { get; } = [];
    }
}
