namespace Corvanta.Utilities.ProgressBar;

/// <summary>Fills a slider as a timeline, or a fixed time, goes by.</summary>
public sealed class ProgressBarController(ProgressBarData data) : Component
{
    readonly BarVignette? vignette = data.BarVignette is { } overlay
        ? new(overlay, data.BarVignetteAlphaValue, data.BarVignetteFadeTime)
        : null;

    IUpdateProgressBar? updater;

    [Operation]
    public void EnableVignette() => vignette?.Enable();

    [Operation]
    public void DisableVignette() => vignette?.Disable();

    [Operation]
    public void SwitchOffVignette() => vignette?.SwitchOff();

    protected override void OnFirstFrame() =>
        updater =
            data.ProgressTypeVar == ProgressType.ProgressBarOnTimeBased
                ? new ProgressBarThroughTime(data.floatValueDuration, data.loadingBar)
                : new ProgressBarThroughPlayableDirector(data.timelineDirector, data.loadingBar);

    protected override void Update() => updater?.UpdateProgressBar();
}
