/*
 * Closes a PaperCover over the screen and opens it again, each at a pace set by the settings.
 */
namespace Corvanta.Core;

/// <summary>A <see cref="PaperCover"/> in the service of the <see cref="ISceneLoader"/>.</summary>
public sealed class FadingCanvasTransition(FadingCanvasSettings settings) : Component, ISceneTransitionVisual
{
    const float SecondsAtSpeedOne = 2 * PaperCover.Seconds;

    readonly PaperCover cover = new(settings.FadeColor);
    bool hasCovered;

    public FadingCanvasSettings Settings
    {
        get;
        // The cover holds its own colour, so it has to change along with the settings.
        set => (field, cover.Paper) = (value, value.FadeColor);
    } = settings;

    /// <summary>
    /// Speed 2 halves the time of speed 1. Below 0.1, zero and negatives included, 0.1 counts, so
    /// it is at most ten times as long.
    /// </summary>
    float Seconds => SecondsAtSpeedOne / Math.Max(Settings.AnimationSpeed, 0.1f);

    public Task FadeIn()
    {
        // Set before the cover has closed, so a FadeOut that comes midway does not snap it shut.
        hasCovered = true;
        return cover.Close(Seconds).AsTask();
    }

    public Task FadeOut()
    {
        if (!hasCovered)
            cover.Shut();
        return cover.Open(Seconds).AsTask();
    }

    protected override void OnCreated() => Object.Add(cover);
}
