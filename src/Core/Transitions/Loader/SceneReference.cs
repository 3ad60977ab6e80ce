namespace Corvanta.Core;

/// <summary>The name of a scene, which is checked before it is loaded.</summary>
public sealed record SceneReference(string SceneName = "")
{
    public static implicit operator SceneReference(string sceneName) => new(sceneName);

    /// <exception cref="SceneLoadException">The repertoire has no such scene.</exception>
    public void ValidateScene()
    {
        if (string.IsNullOrEmpty(SceneName))
            throw new SceneLoadException("No scene specified.");
        if (!Theatre.Current.Options.Repertoire.Contains(SceneName))
            throw new SceneLoadException($"Scene {SceneName} is not in the build settings");
    }

    public void LoadScene(LoadMode mode = LoadMode.Single)
    {
        ValidateScene();
        Scenes.Load(SceneName, mode);
    }

    public SceneLoad LoadSceneAsync(LoadMode mode = LoadMode.Single)
    {
        ValidateScene();
        return Scenes.LoadInBackground(SceneName, mode);
    }

    public sealed class SceneLoadException(string message) : Exception(message);
}
