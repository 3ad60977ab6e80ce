namespace Corvanta.Zadarid.LostCompass;

/// <summary>A longer story, which reports count as a film.</summary>
public abstract class Film(string name, params Sprite[] places) : PictureStory(name, places)
{
    readonly string name = name;
    double begun;

    protected override void Report(bool hasEnded)
    {
        if (!hasEnded)
            begun = Clock.Time;
        AnalyticsSystemManager.LogAnalyticsPropertiesVideoEvents?.Invoke(
            name,
            hasEnded,
            hasEnded ? (float)(Clock.Time - begun) : 0,
            null
        );
    }
}
