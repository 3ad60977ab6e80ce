namespace Corvanta.Core;

/// <summary>Behind the button of the notice that a level's content has not come.</summary>
public static class LoadingFail
{
    /// <summary>Begins the open scene anew.</summary>
    public static void RestartLoading() =>
        LoadSceneWithCanvasFading.LoadNextSceneWithCanvasFade(Scenes.Active.Name, LoadSceneWithCanvasFading.BLUE);
}
