namespace Corvanta.ProgressionSystem.Impl;

/// <summary>Hears of each activity that a child has finished. It counts when the next <see cref="ProgressEventCheckHandler"/> looks.</summary>
public static class ActivityProgressRecorder
{
    public const string MINIGAME_CLASS_NAME = "minigames";
    public const string ARTAPPS_CLASS_NAME = "artapps";
    public const string BOOKS_CLASS_NAME = "books";
    public const string FACTOIDS_CLASS_NAME = "factoids";

    /// <param name="name">The game's scene.</param>
    public static void RecordMinigameCompletion(string name) => RecordActivity(MINIGAME_CLASS_NAME, name);

    /// <summary>What the child would get for playing this game once more.</summary>
    public static int PointsForMinigame(string name) => ProgressionSystem.PointsFor(MINIGAME_CLASS_NAME, name);

    public static void RecordArtAppCompletion(string techniqueName) =>
        RecordActivity(ARTAPPS_CLASS_NAME, techniqueName);

    /// <param name="bookName">The book's folder.</param>
    public static void RecordBookCompletion(string bookName) => RecordActivity(BOOKS_CLASS_NAME, bookName);

    public static void RecordFactoidCompletion(string factoidName) => RecordActivity(FACTOIDS_CLASS_NAME, factoidName);

    /// <summary>Nothing counts before the story has begun.</summary>
    public static void RecordActivity(string classification, string key)
    {
        if (!Progression.HasLoadedData || !Progression.IsStarted)
            return;
        Log.Info($"Progression System: Record activity: {classification}, {key}");
        Progression.RecordActivity(classification, key);
    }
}
