using Corvanta.Onboarding.AppFlow.Controller;

namespace Corvanta.Core;

/// <summary>
/// Marks a scene that has nothing to show and only decides what comes next. The cover behind which it opened stays
/// closed until it is gone, so that the child sees one change and not two. If there was none, it brings its own.
/// </summary>
public sealed class Intermission : Component
{
    public static bool IsOn => Cover.Intermissions > 0;

    /// <summary>Opens the next scene. If that cannot be, the child must not stay in the dark: the profile selection comes.</summary>
    public static void GoOnTo(string sceneName) =>
        Bundles.SceneManager.LoadScene(sceneName, onFailure: WayOutOf(sceneName));

    /// <summary>The same for a scene that is to open no sooner than at <see cref="SceneLoad.Activate"/>.</summary>
    public static SceneLoad? Prepare(string sceneName)
    {
        var coming = Bundles.SceneManager.LoadSceneAsync(
            sceneName,
            LoadMode.Single,
            callback: null,
            activateOnLoad: false,
            onFailure: () =>
            {
                // Another scene that opens in its place drops it. Then nobody is in the dark.
                if (!Scenes.IsOpeningAnother)
                    WayOutOf(sceneName)?.Invoke();
            }
        );
        coming?.IsAwaited = true;
        return coming;
    }

    protected override void OnEnabled() => Cover.Intermissions++;

    protected override void OnFirstFrame()
    {
        if (!Find.All<Cover>().Exists(cover => cover.IsClosed))
            CoverForAWhile().Forget();
    }

    protected override void OnDisabled() => Cover.Intermissions--;

    static Action? WayOutOf(string sceneName) =>
        sceneName == ChildProfileSelectionStateController.SceneName
            ? null
            : () => GoOnTo(ChildProfileSelectionStateController.SceneName);

    static async Task CoverForAWhile()
    {
        var cover = new StageObject("Cover").Add(new PaperCover(LoadSceneWithCanvasFading.BLUE));
        cover.Object.Survive();
        cover.Shut();
        await cover.Open(PaperCover.Seconds);
        cover.Object.Destroy();
    }
}
