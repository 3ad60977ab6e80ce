using Corvanta.Onboarding.AppFlow.Controller;

namespace Corvanta.Core;

/// <summary>The pause between two large classic scenes, in which the first one's memory is given back and the second one loads.</summary>
[Scene(SceneName)]
[NeedsStartedGame]
public sealed class Loading : Storyboard
{
    public const string SceneName = "Loading";

    const float PauseSeconds = 2;

    // The scenes that act on these flags clear them.
    static string NextScene =>
        Constants.LAUNCH_PELLIX_INTRODUCTION ? "PellixIntroduction"
        : Constants.LAUNCH_WORLD_SCREEN ? "World" + GameConstantsTrainer.COUNTRY_ORDER[Constants.CURRENT_SELECTED_WORLD]
        : Constants.CURRENT_GAME_SCENE is "" ? ChildProfileSelectionStateController.SceneName
        : Constants.CURRENT_GAME_SCENE;

    protected override void Cast() => Object.Add(new Intermission());

    protected override Story Play()
    {
        AudioMixerHandler.instance.FadeAudio(FadeEffect.fadeOut, 0.1f);
        return PrepareAndLoadNextScene();
    }

    static Story PrepareAndLoadNextScene()
    {
        var next = NextScene;
        Log.Info($"CURRENT_GAME_SCENE :: {next}");
        GC.Collect();
        var coming = Intermission.Prepare(next);
        yield return Wait.RealSeconds(PauseSeconds);
        coming?.Activate();
    }
}
