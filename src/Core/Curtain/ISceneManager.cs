namespace Corvanta.Managers.Scene;

/// <summary>Replaces all open scenes by another: the first screens' way.</summary>
public interface ISceneManager
{
    void LoadScene(string sceneName);

    /// <summary>The curtain closes, and opens on the new scene.</summary>
    void LoadSceneAsyncWithFadeIn(string sceneName);

    bool IsSceneLoaded(string sceneName);
}
