namespace Corvanta.AudioMixerService;

/// <summary>What the <see cref="AudioMixerManager"/> is told beforehand.</summary>
public static class AudioMixerData
{
    /// <summary>These mix their sound themselves.</summary>
    public static IReadOnlyList<string> DONT_LOAD_AUDIOMIXER_FOR_THESE_SCENES { get; } =
    [
        "DaderIraviResourceCheck",
        "Loading",
        "GameRevoVerMenu",
        "GameRevoVerVideo",
        "HeroPointsTimeline",
        "WorldToWorldLoading",
        "Vedud",
        "VedudMenu",
        "PellixIntroduction",
        "_Menu",
        "StoryBookLoading",
        "GameStoryBook",
        "ResourceCheckBeforeMapRoom",
        "VedudRedoGame",
        "LostCompassTitle",
        "LostCompass",
    ];
}
