namespace Corvanta.Core;

/// <inheritdoc cref="ISceneHistory"/>
public sealed class SceneHistory : ModuleComponent<ISceneHistory>, ISceneHistory
{
    readonly List<string> _sceneHistory = new(32);

    public string GetCurrentSceneName() => _sceneHistory[^1];

    public string GetLastSceneName() => _sceneHistory[^2];

    public string[] GetHistoryStack() => [.. _sceneHistory];

    protected override void OnFirstFrame()
    {
        _sceneHistory.Add(Scenes.Active.Name);
        Scenes.Loaded += Note;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Scenes.Loaded -= Note;
    }

    // What only lies over a scene, such as the pause menu, is no place in which a child has been.
    void Note(Scene scene)
    {
        if (scene == Scenes.Active)
            _sceneHistory.Add(Constants.PREVIOUS_GAME_SCENE = scene.Name);
    }
}
