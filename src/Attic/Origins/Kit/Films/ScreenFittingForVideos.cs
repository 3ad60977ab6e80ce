namespace Corvanta.Zadarid;

/// <summary>Fits the film on its object to the screen: whole or, if it tells a piece of the story, without bars above and below.</summary>
public sealed class ScreenFittingForVideos(bool isThisCutScene) : Component
{
    public void FitVideoForScreen()
    {
        var screen = Screen.Size / Screen.PixelsPerUnit;
        Object.Need<FilmPlayer>().Size = isThisCutScene ? screen with { X = float.MaxValue } : screen;
    }

    protected override void OnEnabled() => FitVideoForScreen();
}
