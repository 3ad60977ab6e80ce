namespace Corvanta.LoadingScreens;

/// <summary>Behind a button that leads to one certain scene.</summary>
public sealed class ButtonBack : Component
{
#pragma warning disable CA1822 // Calls by name need somebody to call.
    [Operation]
    public void Play(string sceneName) => Scenes.Load(sceneName);
#pragma warning restore CA1822
}
