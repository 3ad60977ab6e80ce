namespace Corvanta.Core;

/// <summary>The short pause on the way into the art app, and out of it.</summary>
[Scene("ArtAppLoading")]
[NeedsHandOver]
public sealed class ArtAppLoading : Storyboard
{
    const float PauseSeconds = 0.6f;

    protected override void Cast() => Object.Add(new Intermission());

    protected override Story Play()
    {
        AudioMixerHandler.instance.FadeAudio(FadeEffect.fadeOut, 0.1f);
        Log.Info(Constants.LAUNCH_WORLD_SCREEN ? "LAUNCH_WORLD_SCREEN from art app" : "Launch art app ");
        var nextScene = Constants.LAUNCH_WORLD_SCREEN ? Loading.SceneName : "_Menu";
        yield return Wait.RealSeconds(PauseSeconds);
        Intermission.GoOnTo(nextScene);
    }
}
