namespace Corvanta.MapRoom;

/// <summary>Fades the image on its object.</summary>
public sealed class SceneFader(bool autoFadeOut = false, float duration = 1) : Component
{
    bool fadesByItself = autoFadeOut;

    Image Image => field ??= Object.Need<Image>();

    public Tween Fade(float to, float speed) => Image.FadeTo(to, speed);

    /// <summary>At once. Set to 1 before its first frame, it fades out by itself.</summary>
    public void SetColorAlpha(float value)
    {
        Image.Colour = Image.Colour with { A = value };
        fadesByItself = value == 1;
    }

    protected override void OnFirstFrame()
    {
        if (fadesByItself)
            Fade(0, duration);
    }
}
