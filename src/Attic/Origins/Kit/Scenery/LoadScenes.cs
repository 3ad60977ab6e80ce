namespace Corvanta.Zadarid;

/// <summary>Opens scenes by their number, for buttons that know no names.</summary>
public sealed class LoadScenes(params IReadOnlyList<string> scenes) : Component
{
    [Operation]
    public void LoadSceneByIndex(int index) => Scenes.Load(scenes[index]);
}
