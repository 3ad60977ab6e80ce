namespace Corvanta.Bundles;

/// <summary>
/// Opens and closes the newer half's scenes by name. A name has one callback at a time: a later call replaces that of
/// an earlier one that is still under way.
/// </summary>
public static class SceneManager
{
    /// <summary>Loads it while the show goes on, and opens it. None if there is no such scene.</summary>
    /// <param name="callback">When the scene has opened.</param>
    /// <param name="onFailure">When it never will: whoever has shut the input opens it again here.</param>
    public static SceneLoad? LoadScene(
        string sceneName,
        LoadMode mode = LoadMode.Single,
        Action? callback = null,
        Action? onFailure = null
    )
    {
        BundleAnalytics.OnLoadStart?.Invoke(sceneName);
        return LoadSceneAsync(sceneName, mode, callback, activateOnLoad: true, onFailure);
    }

    /// <summary>
    /// Like <see cref="LoadScene"/>. Without <paramref name="activateOnLoad"/> it gets as far as
    /// <see cref="SceneLoad.IsReady"/>, and opens at <see cref="SceneLoad.Activate"/>.
    /// </summary>
    public static SceneLoad? LoadSceneAsync(
        string sceneName,
        LoadMode mode,
        Action? callback,
        bool activateOnLoad,
        Action? onFailure = null
    )
    {
        Log.Info($"Find scene ref for {sceneName}");
        if (!SceneDB.Current.Contains(sceneName))
        {
            Log.Warning("Scene data is empty", sceneName);
            onFailure?.Invoke();
            return null;
        }
        var callbacks = Theatre.Keep<State>().LoadCallbacks;
        callbacks[sceneName] = callback;
        var load = Scenes.LoadInBackground(sceneName, mode, hold: !activateOnLoad);
        load.Ended += () =>
        {
            if (load.Failed)
            {
                onFailure?.Invoke();
                return;
            }
            Log.Info($"Scene Loaded {sceneName}");
            CallOnce(callbacks, sceneName);
            BundleAnalytics.OnLoadComplete?.Invoke(sceneName);
        };
        return load;
    }

    /// <summary>None, and no callback, if no such scene is open.</summary>
    public static SceneChange? UnloadScene(string sceneName, Action? callback = null)
    {
        Log.Info($"Scene unloading... {sceneName}");
        if (Scenes.Named(sceneName) is not { } scene)
            return null;
        Log.Info($"Scene unloading Found {sceneName}");
        var callbacks = Theatre.Keep<State>().UnloadCallbacks;
        callbacks[sceneName] = callback;
        var unload = Scenes.Unload(scene);
        unload.Ended += () => CallOnce(callbacks, sceneName);
        return unload;
    }

    static void CallOnce(Dictionary<string, Action?> callbacks, string sceneName)
    {
        if (callbacks.Remove(sceneName, out var callback))
            callback?.Invoke();
    }

    sealed class State
    {
        public Dictionary<string, Action?> LoadCallbacks { get; } = [];

        public Dictionary<string, Action?> UnloadCallbacks { get; } = [];
    }
}
