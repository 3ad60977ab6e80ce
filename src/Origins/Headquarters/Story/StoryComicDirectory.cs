using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.Origin.LostCompass.StoryComics;

/// <summary>Which scene tells the story of each story reward.</summary>
public static class StoryComicDirectory
{
    const int Stories = 8;
    const string Prefix = "StoryComic";

    public static IReadOnlyList<string> SceneNames { get; } =
    [.. Enumerable.Range(1, Stories).Select(level => $"{Prefix}{level}")];

    public static bool ContainsLevel(int level) => level is >= 1 and <= Stories;

    /// <exception cref="KeyNotFoundException">There is no such story.</exception>
    public static void LoadScene(int level)
    {
        if (!ContainsLevel(level))
            throw new KeyNotFoundException("This level is not supported!");
        LoadNextSceneWithCanvasFade(SceneNames[level - 1], BLUE);
    }
}
