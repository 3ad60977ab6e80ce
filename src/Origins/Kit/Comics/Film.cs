namespace Corvanta.Zadarid.LostCompass;

/// <summary>A longer story, which reports count as a film.</summary>
public abstract class Film(string name, params Sprite[] places) : PictureStory(name, places)
{
    readonly string name = name;

    /// <summary>In reports.</summary>
    protected virtual string Title => name;

    /// <summary>The place on the map of which it tells, if there is one.</summary>
    protected virtual string? World => null;

    protected override void Report(bool hasEnded) =>
        AnalyticsSystemManager.LogAnalyticsPropertiesVideoEvents?.Invoke(Title, hasEnded, 0, World);

    protected void EnterWorld()
    {
        Constants.LAUNCH_WORLD_SCREEN = true;
        LoadSceneWithCanvasFading.LoadNextSceneWithCanvasFade($"World{World}");
    }
}
