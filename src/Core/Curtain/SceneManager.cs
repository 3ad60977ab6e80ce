/*
 * Loads scenes by name, either at once or in the background behind the curtain. The faded path
 * keeps its latest load in a field, and a routine closes the curtain, activates the held scene and
 * only then opens the curtain again.
 */
using Corvanta.Look.Screens;

namespace Corvanta.Managers.Scene.Impl;

/// <inheritdoc cref="ISceneManager"/>
public sealed class SceneManager : ModuleComponent<ISceneManager>, ISceneManager
{
    SceneLoad? coming;

    public static Template Template { get; } =
        new("SceneManager", made => made.Add(new SceneManager()), CurtainParts.Sheet);

    /// <summary>Seconds of game time in which the curtain opens.</summary>
    public float FadeDuration { get; init; } = 1;

    public void LoadScene(string sceneName) => Scenes.Load(sceneName);

    public void LoadSceneAsyncWithFadeIn(string sceneName)
    {
        // A repeated call for a scene still on its way is ignored, while another name drops that
        // load and takes over.
        if (coming is { IsOver: false } && coming.SceneName == sceneName)
            return;
        coming?.Drop();
        coming = Scenes.LoadInBackground(sceneName, hold: true);
        // The earlier routine must stop here, or it would go on to activate the load just dropped.
        StopAllRoutines();
        StartRoutine(Change(coming));
    }

    public bool IsSceneLoaded(string sceneName) => Scenes.IsLoaded(sceneName);

    Story Change(SceneLoad load)
    {
        yield return FrontCurtain.Instance.Close();
        yield return load.Activate();
        FrontCurtain.Instance.Open(FadeDuration);
    }
}
