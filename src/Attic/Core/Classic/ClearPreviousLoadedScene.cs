namespace Corvanta.Core;

/// <summary>Notes its scene as the one to come back to, and gives back what the scene before has left.</summary>
public sealed class ClearPreviousLoadedScene : Component
{
    /// <summary>A scene's needs go with it. This is for pictures that were loaded by address and then forgotten.</summary>
    public static void UnloadUnusedAssets() => GC.Collect();

    protected override void OnFirstFrame()
    {
        Constants.PREVIOUS_GAME_SCENE = Scenes.Active.Name;
        UnloadUnusedAssets();
    }
}
