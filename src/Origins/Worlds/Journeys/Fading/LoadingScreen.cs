namespace Corvanta.LoadingScreens;

/// <summary>Covers a change of scene with a sheet of paper that survives it.</summary>
public static class LoadingScreen
{
    const string None = "Empty";

    /// <summary>What the sheet opens, once it has closed.</summary>
    public static string LoadingSceneName
    {
        get => Theatre.Keep<State>().SceneName;
        set => Theatre.Keep<State>().SceneName = value;
    }

    internal static bool IsSceneNamed => LoadingSceneName != None;

    public static void LoadScene(string sceneName)
    {
        BuiltIn.Need<Template>("FadeInOut").Copy();
        LoadingSceneName = sceneName;
    }

    /// <summary>The sheet only closes, and opens again when somebody else has changed the scene.</summary>
    public static void LoadScene() => LoadScene(None);

    sealed class State
    {
        public string SceneName { get; set; } = None;
    }
}
