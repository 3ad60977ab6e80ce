/*
 * Builds the analytics reports of the library. Opened and Closed only choose the event name and
 * the extra entries; Send adds what is common to both and hands the whole to the analytics
 * delegate, if one is set.
 */
namespace Corvanta.Zadarid.StoryBooks;

/// <summary>What is reported of the library and its readers.</summary>
static class StoryReports
{
    public static void Opened(string name, ListedBook? book = null) => Send(name, book, []);

    public static void Closed(ListedBook book, bool isFinished) =>
        Send("story_ended", book, [("completed", isFinished ? 1 : 0), ("duration", DataSystem.GetActivityDuration())]);

    static void Send(string name, ListedBook? book, (string Name, object? Value)[] more)
    {
        var child = ModuleRegistry.Instance.GetModule<IUserDataService>().CurrentChild;
        var report = new Dictionary<string, object?>
        {
            ["name"] = name,
            ["world"] = GameConstantsTrainer.CURRENT_WORLD_NAME,
            ["current_platform"] = child?.CurrentPlatform,
            ["grade"] = AnalyticsSystemManager.GetGradeAccordingToOriginsBucket(),
            ["age"] = child?.age,
            ["ps_points"] = Progression.HasLoadedData ? Progression.CurrentPoints : 0,
        };
        // The name goes out without spaces and bars: "Red Fox|Den" is reported as "RedFoxDen".
        // Without a book, the entry is missing altogether.
        if (book != null)
            report["story"] = string.Concat(book.Name.Where(letter => letter is not (' ' or '|')));
        // Written last, so an extra entry would replace a common one of the same name.
        foreach (var (key, value) in more)
            report[key] = value;
        AnalyticsSystemManager.LogAnalyticsProperties?.Invoke(report);
    }
}
